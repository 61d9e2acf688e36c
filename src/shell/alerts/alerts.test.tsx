import { act, fireEvent, render } from '@testing-library/react-native'
import type { ComponentType, ReactNode } from 'react'
import { AccessibilityInfo, Text } from 'react-native'
import * as first from './first'
import * as second from './second'
import type { Alert } from './useBanner'

let alert: Alert

const Screen = ({ useAlert }: { useAlert: () => Alert }) => {
  alert = useAlert()
  return <Text>Layar</Text>
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

describe.each<[string, ComponentType<{ children: ReactNode }>, () => Alert]>([
  ['first', first.AlertProvider, first.useAlert],
  ['second', second.AlertBannerProvider, second.useAlert],
])('the %s kit', (_, Provider, useAlert) => {
  const start = () =>
    render(
      <Provider>
        <Screen useAlert={useAlert} />
      </Provider>,
    )
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

  test('each banner has its own timer, and replaces the previous one', () => {
    const screen = start()
    const onClose = jest.fn()
    act(() => alert.triggerAlert({ message: 'Satu', onClose }))
    pass(4000)
    act(() => alert.triggerAlert({ message: 'Dua', variant: 'danger' }))
    pass(4000)
    expect(screen.queryByText('Satu')).toBeNull()
    expect(screen.getByText('Dua')).toBeTruthy()
    expect(alert.variant).toBe('danger')
    pass(1000)
    expect(screen.queryByText('Dua')).toBeNull()
    expect(onClose).not.toHaveBeenCalled()
    expect(alert).toMatchObject({ variant: 'info', position: 'sticky', message: '' })
  })

  test("a phone's screen reader reads each banner once", () => {
    const read = jest.mocked(AccessibilityInfo.announceForAccessibility)
    read.mockClear()
    start()
    act(() => alert.triggerAlert({ message: 'Satu' }))
    act(() => alert.triggerAlert({ message: 'Dua' }))
    pass(5000)
    expect(read.mock.calls).toEqual([['Satu'], ['Dua']])
  })

  test('a banner closes when its `until` settles, and the next one stays', async () => {
    const screen = start()
    const endings: (() => void)[] = []
    const trigger = (message: string) =>
      act(() => {
        const until = new Promise<void>(resolve => void endings.push(resolve))
        alert.triggerAlert({ message, until })
      })
    trigger('Satu')
    trigger('Dua')
    await act(async () => endings[0]())
    expect(screen.getByText('Dua')).toBeTruthy()
    await act(async () => endings[1]())
    expect(screen.queryByText('Dua')).toBeNull()
  })

  test('if a banner ends just after the next one was triggered, the next one stays', () => {
    const screen = start()
    act(() => alert.triggerAlert({ message: 'Satu' }))
    act(() => {
      alert.triggerAlert({ message: 'Dua' })
      jest.advanceTimersByTime(5000)
    })
    expect(screen.getByText('Dua')).toBeTruthy()
  })

  test('a fixed banner stays', () => {
    const screen = start()
    act(() => alert.triggerAlert({ message: 'Terputus', position: 'fixed' }))
    pass(60000)
    expect(screen.getByText('Terputus')).toBeTruthy()
  })
})

test('a fixed banner of the first kit can be tapped', () => {
  const calls: string[] = []
  const screen = render(
    <first.AlertProvider>
      <Screen useAlert={first.useAlert} />
    </first.AlertProvider>,
  )
  act(() =>
    alert.triggerAlert({
      message: 'Buka',
      position: 'fixed',
      onClick: () => calls.push('click'),
      onClose: () => calls.push('close'),
    }),
  )
  fireEvent.press(screen.getByText('Buka'))
  expect(calls).toEqual(['click', 'close'])
  expect(screen.queryByText('Buka')).toBeNull()
})
