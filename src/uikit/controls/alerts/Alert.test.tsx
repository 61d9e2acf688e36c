import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Alert } from './Alert'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('closes once: by its button, or else by its timer', () => {
  const close = jest.fn()
  render(
    <Alert onClose={close} closeTimer={5000}>
      Tersimpan
    </Alert>,
  )
  act(() => jest.advanceTimersByTime(4000))
  fireEvent.press(screen.getByLabelText('Tutup'))
  act(() => jest.advanceTimersByTime(4000))
  expect(close).toHaveBeenCalledTimes(1)
  expect(screen.toJSON()).toBeNull()

  render(
    <Alert onClose={close} closeTimer={2000} hideCloseIcon>
      Terhapus
    </Alert>,
  )
  act(() => jest.advanceTimersByTime(2000))
  expect(close).toHaveBeenCalledTimes(2)
})

test('only a banner without close button can be pressed', () => {
  const order: string[] = []
  const banner = (hideCloseIcon: boolean) => (
    <Alert
      hideCloseIcon={hideCloseIcon}
      onClick={() => order.push('click')}
      onClose={() => order.push('close')}
    >
      Cerita baru
    </Alert>
  )
  render(banner(false))
  fireEvent.press(screen.getByText('Cerita baru'))
  expect(order).toEqual([])
  screen.rerender(banner(true))
  fireEvent.press(screen.getByText('Cerita baru'))
  expect(order).toEqual(['click', 'close'])
})
