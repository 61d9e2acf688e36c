import { act, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { WebView } from '@/platform/webView'
import InAppBrowser from './InAppBrowser'

const mockView = { goBack: jest.fn() }
jest.mock('@/platform/webView', () => ({
  WebView({ ref }: { ref: object }) {
    require('react').useImperativeHandle(ref, () => mockView)
    return null
  },
}))

test('the back button goes back within the page, but not while another screen covers it', () => {
  const isFocused = jest.fn(() => true)
  const route = { params: { query: 'url=https://a.test/' } }
  render(<InAppBrowser route={route} navigation={{ goBack() {}, dispatch() {}, isFocused }} />)
  const view = screen.UNSAFE_getByType(WebView)
  act(() => view.props.onNavigation({ canGoBack: true, url: 'https://a.test/2' }))
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(mockView.goBack).toHaveBeenCalledTimes(1)
  isFocused.mockReturnValue(false)
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(mockView.goBack).toHaveBeenCalledTimes(1)
})
