import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { WebView } from '@/platform/webView'
import InternalWebViewPage from './InternalWebViewPage'

jest.mock('@/platform/webView', () => ({ WebView: () => null }))

test.each([
  ['https://a.test/page/x', true],
  ['javascript:alert(1)//https://a.test/', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['file:///data/data/app/files/mmkv', false],
  ['content://contacts/people', false],
])('%s is loaded: %p', async (url, isLoaded) => {
  const route = { params: { query: `url=${encodeURIComponent(url)}` } }
  render(<InternalWebViewPage route={route} navigation={{ goBack() {} }} />, {
    wrapper: NavigationContainer,
  })
  // The page waits for the stored token.
  await act(async () => {})
  expect(screen.UNSAFE_queryByType(WebView) !== null).toBe(isLoaded)
  expect(screen.queryByText('Maaf, halaman tidak ditemukan') === null).toBe(isLoaded)
})
