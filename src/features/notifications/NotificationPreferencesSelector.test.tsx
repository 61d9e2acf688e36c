import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AlertContext } from '@/shell/alerts/first'
import { emptyAlert } from '@/shell/alerts/useBanner'
import { NotificationPreferencesSelector } from './NotificationPreferencesSelector'

const data = [
  { id: '1', name: 'News', isActive: true },
  { id: '2', name: 'Bola', isActive: false },
  { id: '3', name: 'Mom', isActive: false },
]
const switchOf = (name: string) => screen.getByLabelText(`form-input-switch-${name}`)
const move = (name: string, value: boolean) => fireEvent(switchOf(name), 'valueChange', value)
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('quick taps are saved with one request, and a failed save restores the last saved state', async () => {
  const save = jest.fn().mockResolvedValueOnce({}).mockRejectedValueOnce(new Error('down'))
  render(<NotificationPreferencesSelector data={data} setUserNotificationPreferences={save} />)
  move('News', false)
  await pass(400)
  move('Bola', true)
  await pass(499)
  expect(save).not.toHaveBeenCalled()
  await pass(1)
  expect(save.mock.calls[0][0].variables.notificationPreferencesInput).toEqual([
    { id: '1', isActive: false },
    { id: '2', isActive: true },
    { id: '3', isActive: false },
  ])

  move('Mom', true)
  await pass(500)
  expect(data.map(({ name }) => switchOf(name).props.on)).toEqual([false, true, false])
})

test('a later choice is saved after the request for the earlier one, without an error if that has failed', async () => {
  let failFirst = () => {}
  const save = jest.fn().mockReturnValueOnce(
    new Promise<void>((_, reject) => {
      failFirst = reject
    }),
  )
  const triggerAlert = jest.fn()
  render(
    <AlertContext value={{ ...emptyAlert, triggerAlert }}>
      <NotificationPreferencesSelector data={data} setUserNotificationPreferences={save} />
    </AlertContext>,
  )
  move('Bola', true)
  await pass(500)
  move('Mom', true)
  await pass(500)
  expect(save).toHaveBeenCalledTimes(1)
  failFirst()
  await pass(0)
  expect(save.mock.calls[1][0].variables.notificationPreferencesInput).toEqual(
    data.map(({ id }) => ({ id, isActive: true })),
  )
  expect(triggerAlert).not.toHaveBeenCalled()

  save.mockRejectedValueOnce(new Error('down'))
  move('Mom', false)
  await pass(500)
  expect(triggerAlert).toHaveBeenCalledTimes(1)
  expect(switchOf('Mom').props.on).toBe(true)
})

test.each([
  ['is saved with the next one', 'Mom', [true, true, true]],
  ['is undone if its save fails', undefined, [true, false, false]],
])(
  'a choice whose page closes and opens again during the save %s',
  async (_name, next, expected) => {
    let failFirst = () => {}
    const save = jest.fn().mockReturnValueOnce(
      new Promise<void>((_, reject) => {
        failFirst = reject
      }),
    )
    const list = (
      <NotificationPreferencesSelector data={data} setUserNotificationPreferences={save} />
    )
    const { unmount } = render(list)
    move('Bola', true)
    await pass(500)
    unmount()
    render(list)
    expect(switchOf('Bola').props.on).toBe(true)
    if (next) move(next, true)
    await pass(500)
    failFirst()
    await pass(0)
    expect(data.map(({ name }) => switchOf(name).props.on)).toEqual(expected)
    const { notificationPreferencesInput: sent } = save.mock.lastCall[0].variables
    expect(sent.map(({ isActive }: { isActive: boolean }) => isActive)).toEqual([
      true,
      true,
      Boolean(next),
    ])
  },
)

test('each of two quick taps that arrive together counts once', () => {
  const onChange = jest.fn()
  render(<NotificationPreferencesSelector data={data} onChange={onChange} />)
  const pressRow = () => fireEvent.press(screen.getByText('Bola'))
  act(() => {
    pressRow()
    pressRow()
  })
  act(() => {
    pressRow()
    // Also on, because the switch doesn't show the first tap yet.
    move('Bola', true)
  })
  expect(onChange.mock.calls.map(([{ value }]) => value)).toEqual([true, false, true])
})
