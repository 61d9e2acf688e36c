import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { settings } from '@/settings'
import InAppBrowser from './InAppBrowser'
import InternalWebViewPage from './InternalWebViewPage'

const mockReload = jest.fn()
jest.mock('react-native-webview', () => ({
  // The library renders `renderError` after a failure.
  WebView({ ref, renderError }: { ref: object; renderError: () => object }) {
    require('react').useImperativeHandle(ref, () => ({ reload: mockReload }))
    return renderError()
  },
}))

test.each([
  ['foreign', InAppBrowser, 'a.test'],
  ['own', InternalWebViewPage, settings.OWN_WEB_HOST],
])(
  'a %s page that fails to load shows an error, whose button reloads it',
  async (_name, Page, host) => {
    const route = { params: { query: `url=${encodeURIComponent(`https://${host}/page/x`)}` } }
    const navigation = { goBack() {}, dispatch() {}, isFocused: () => true }
    await render(<Page route={route} navigation={navigation} />, {
      wrapper: NavigationContainer,
    })
    // `InternalWebViewPage` first reads the stored token.
    await act(async () => {})
    await fireEvent.press(screen.getByText('Gagal memuat halaman'))
    expect(mockReload).toHaveBeenCalledTimes(1)
    mockReload.mockClear()
  },
)
