import SystemShare from 'react-native-share'
import { share } from '.'

jest.unmock('.')
jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: {},
  default: { open: jest.fn(), shareSingle: jest.fn() },
}))

test('two quick taps open the share sheet or an app once, and a later tap opens it again', async () => {
  jest.useFakeTimers()
  const openSheet = jest.mocked(SystemShare.open).mockReturnValue(new Promise(() => {}))
  const openApp = jest.mocked(SystemShare.shareSingle)
  openApp.mockResolvedValue({ success: true, message: 'com.whatsapp' })
  void share.open({ message: 'a' })
  expect(await share.open({ message: 'a' })).toEqual({ isShared: false })
  expect(openSheet).toHaveBeenCalledTimes(1)

  jest.advanceTimersByTime(1000)
  const tap = () => share.openIn('whatsapp', { message: 'a' })
  expect([await tap(), await tap()]).toMatchObject([{ isShared: true }, { isShared: false }])
  expect(openApp).toHaveBeenCalledTimes(1)
})
