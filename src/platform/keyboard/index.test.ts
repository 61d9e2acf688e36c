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

test('a keyboard that was open when the reader left the app isn’t reported at their return', () => {
  const onChange = jest.spyOn(appState, 'onChange')
  const listener = jest.fn()
  const stop = onKeyboardClose(listener)
  onChange.mock.lastCall?.[0]('background')
  mockEmitter.emit('keyboardDidHide')
  // Timers don't run in the background, so they run out after the app is active again.
  onChange.mock.lastCall?.[0]('active')
  jest.runAllTimers()
  expect(listener).not.toHaveBeenCalled()
  stop()
})
