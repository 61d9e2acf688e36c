import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { setString } from '@/core/data/store'
import { WebView } from '@/platform/webView'
import { settings } from '@/settings'
import { fakeFetch } from '@/testing/fakeFetch'
import InternalWebViewPage from './InternalWebViewPage'

const mockView = { goBack: jest.fn() }
jest.mock('@/platform/webView', () => ({
  WebView({ ref }: { ref: object }) {
    require('react').useImperativeHandle(ref, () => mockView)
    return null
  },
}))

const mockOpenPath = jest.fn()
jest.mock('@/navigation/useOpenPath', () => ({ useOpenPath: () => mockOpenPath }))

const ownSite = `https://${settings.OWN_WEB_HOST}`
const dispatch = jest.fn()

async function open(url: string) {
  const route = { params: { query: `url=${encodeURIComponent(url)}` } }
  const navigation = { goBack() {}, dispatch, isFocused: () => true }
  render(<InternalWebViewPage route={route} navigation={navigation} />, {
    wrapper: NavigationContainer,
  })
  // The page first reads the stored token.
  await act(async () => {})
}
const view = () => screen.UNSAFE_queryByType(WebView)

beforeEach(() => jest.clearAllMocks())

test.each([
  [`${ownSite}/page/x`, 'loaded'],
  [`${ownSite}\\@a.test/page/x`, 'loaded'],
  ['https://a.test/page/x', 'shown elsewhere'],
  [`https://${settings.OWN_WEB_HOST}@a.test/page/x`, 'shown elsewhere'],
  [`https://a.test/?u=${ownSite}/page/x`, 'shown elsewhere'],
  ['javascript:alert(1)//https://a.test/', 'refused'],
  ['data:text/html,<script>alert(1)</script>', 'refused'],
  ['file:///data/data/app/files/mmkv', 'refused'],
  ['content://contacts/people', 'refused'],
])('%s is %s', async (url, outcome) => {
  await open(url)
  expect(view() !== null).toBe(outcome === 'loaded')
  expect(screen.queryByText('Maaf, halaman tidak ditemukan') !== null).toBe(outcome === 'refused')
  const navigationActions = dispatch.mock.calls.map(([{ type, payload }]) => [type, payload])
  const query = `url=${encodeURIComponent(url)}`
  expect(navigationActions).toEqual(
    outcome === 'shown elsewhere'
      ? [['REPLACE', { name: 'ExternalBrowser', params: { query } }]]
      : [],
  )
})

test.each(['page/x', 'event/pameran?kursi=2', 'subscription?paket=1'])(
  '%s stays on the site, and a path with a native screen opens there',
  async page => {
    await open(`${ownSite}/${page}`)
    const { onNavigation } = view()?.props ?? {}
    onNavigation({ url: `${ownSite}/${page}`, loading: false })
    expect(mockOpenPath).not.toHaveBeenCalled()
    expect(mockView.goBack).not.toHaveBeenCalled()
    onNavigation({ url: `${ownSite}/dewi/homepage-baru`, loading: false })
    expect(mockOpenPath.mock.calls).toEqual([['/dewi/homepage-baru']])
    expect(mockView.goBack).toHaveBeenCalledTimes(1)
  },
)

test('the back button returns to the page’s previous one before it closes the screen', async () => {
  await open(`${ownSite}/subscription`)
  const { onNavigation } = view()?.props ?? {}
  onNavigation({ url: `${ownSite}/subscription/paket`, loading: false, canGoBack: true })
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(mockView.goBack).toHaveBeenCalledTimes(1)
  onNavigation({ url: `${ownSite}/subscription`, loading: false, canGoBack: false })
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(mockView.goBack).toHaveBeenCalledTimes(1)
})

test('a page that redirects to another site is replaced by the external browser', async () => {
  await open(`${ownSite}/page/x`)
  expect(view()?.props.allowsNavigation('https://a.test/form', false)).toBe(false)
  const query = `url=${encodeURIComponent('https://a.test/form')}`
  expect(dispatch.mock.lastCall?.[0].payload).toEqual({
    name: 'ExternalBrowser',
    params: { query },
  })
  expect(mockOpenPath).not.toHaveBeenCalled()
})

test('a link to another site opens in the external browser, and never in this page', async () => {
  await open(`${ownSite}/page/x`)
  const { allowsNavigation, onNavigation } = view()?.props ?? {}
  expect(allowsNavigation(`${ownSite}/page/y`, true)).toBe(true)
  expect(allowsNavigation('https://a.test/page/x', true)).toBe(false)
  const target = encodeURIComponent('https://a.test/page/x')
  expect(mockOpenPath.mock.calls).toEqual([[`/browser?url=${target}`]])

  onNavigation({ url: `${ownSite}/page/y`, loading: false })
  expect(mockView.goBack).not.toHaveBeenCalled()
  onNavigation({ url: 'https://a.test/page/x', loading: false })
  expect(mockView.goBack).toHaveBeenCalledTimes(1)
})

test('an expired token is refreshed before the page loads', async () => {
  const newSession = {
    access_token: 'new',
    refresh_token: 'r2',
    expires_at: '2099-01-01T00:00:00Z',
  }
  fakeFetch(() => ({ body: newSession }))
  const session = { access_token: 'old', refresh_token: 'r1', expires_at: '2026-01-01T00:00:00Z' }
  for (const [key, value] of Object.entries(session)) setString(key, value)
  await open(`${ownSite}/event/pameran`)
  await waitFor(() => expect(view()?.props.source.headers).toEqual({ Authorization: 'Bearer new' }))
})
