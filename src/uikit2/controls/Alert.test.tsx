/*
 * Checks that `onClose` runs once per closing, whether by button or by timer, and not at all after
 * an early unmount.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Alert } from './Alert'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('closes once, by hand or by its timer', () => {
  const onClose = jest.fn()
  render(
    <Alert closeTimer={5000} onClose={onClose}>
      Tersimpan
    </Alert>,
  )
  act(() => jest.advanceTimersByTime(2000))
  fireEvent.press(screen.getByTestId('alert-close-button'))
  expect(screen.queryByText('Tersimpan')).toBeNull()
  // Goes past the 5000 ms mark, where a timer left over from the alert closed by hand would call
  // `onClose` a second time.
  act(() => jest.advanceTimersByTime(5000))
  expect(onClose).toHaveBeenCalledTimes(1)
})

it('closes by its timer, unless it has unmounted before', () => {
  const onClose = jest.fn()
  const alert = <Alert closeTimer={5000} hideCloseIcon onClose={onClose} variant="warn" />
  const { unmount } = render(alert)
  act(() => jest.advanceTimersByTime(5000))
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(screen.queryByTestId('warning-alert')).toBeNull()
  unmount()

  // The count below stays at the 1 from the first alert, as unmounting clears the timer.
  render(alert).unmount()
  act(() => jest.advanceTimersByTime(5000))
  expect(onClose).toHaveBeenCalledTimes(1)
})
