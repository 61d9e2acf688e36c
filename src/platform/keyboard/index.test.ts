import { DeviceEventEmitter as mockEmitter } from 'react-native'
import { appState } from '../appState'

jest.mock('react-native-keyboard-controller', () => ({ KeyboardEvents: mockEmitter }))
const { onKeyboardClose } = jest.requireActual<typeof import('.')>('./index')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['is reported at once if the reader closes it', ['keyboardDidHide', 'keyboardWillHide'], 1, 1],
  ['is reported soon if they close it in a split screen', ['keyboardDidHide'], 0, 1],
  ['isn’t reported if another one opens', ['keyboardDidHide', 'keyboardDidShow'], 0, 0],
])('a keyboard that has gone %s', (_name, events, callsAtOnce, calls) => {
  const listener = jest.fn()
  const stop = onKeyboardClose(listener)
  for (const event of events) mockEmitter.emit(event)
  expect(listener).toHaveBeenCalledTimes(callsAtOnce)
  jest.runAllTimers()
  expect(listener).toHaveBeenCalledTimes(calls)
  stop()
})

test.each([
  ['isn’t reported if it opens again at their return', true, 0],
  ['is reported if it stays closed, as after a dialog', false, 1],
])('a keyboard that closes because the reader leaves the window %s', (_name, opensAgain, calls) => {
  const onFocus = jest.spyOn(appState, 'onFocus')
  const { listener, stop } = listenOutsideWindow()
  mockEmitter.emit('keyboardDidHide')
  mockEmitter.emit('keyboardWillHide')
  jest.runAllTimers()
  expect(listener).not.toHaveBeenCalled()
  onFocus.mock.lastCall?.[0]()
  if (opensAgain) mockEmitter.emit('keyboardDidShow')
  jest.runAllTimers()
  expect(listener).toHaveBeenCalledTimes(calls)
  stop()
})

test('a keyboard that the reader closes in a sheet, which has its own window, is reported at once', () => {
  const { listener, stop } = listenOutsideWindow()
  mockEmitter.emit('keyboardWillShow')
  mockEmitter.emit('keyboardWillHide')
  expect(listener).toHaveBeenCalledTimes(1)
  stop()
})

/** Calls `onKeyboardClose`, and then the window loses the focus. */
function listenOutsideWindow() {
  const onBlur = jest.spyOn(appState, 'onBlur')
  const listener = jest.fn()
  const stop = onKeyboardClose(listener)
  onBlur.mock.lastCall?.[0]()
  return { listener, stop }
}
