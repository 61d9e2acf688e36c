import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import InAppBrowser from './InAppBrowser'
import InternalWebViewPage from './InternalWebViewPage'

const mockReload = jest.fn()
jest.mock('react-native-webview', () => ({
  // As the library draws it after a failure.
  WebView({ ref, renderError }: { ref: object; renderError: () => object }) {
    require('react').useImperativeHandle(ref, () => ({ reload: mockReload }))
    return renderError()
  },
}))

test.each([
  ['foreign', InAppBrowser],
  ['own', InternalWebViewPage],
])('a %s page that fails to load says so and can be loaded again', async (_name, Page) => {
  const route = { params: { query: `url=${encodeURIComponent('https://a.test/page/x')}` } }
  await render(<Page route={route} navigation={{ goBack() {} }} />, {
    wrapper: NavigationContainer,
  })
  // The own page waits for the stored token.
  await act(async () => {})
  await fireEvent.press(screen.getByText('Gagal memuat halaman'))
  expect(mockReload).toHaveBeenCalledTimes(1)
  mockReload.mockClear()
})
