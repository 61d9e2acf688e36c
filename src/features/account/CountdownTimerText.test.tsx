import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { CountdownTimerText } from './CountdownTimerText'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the countdown includes the time that the app spends in the background', async () => {
  const finish = jest.fn()
  await render(
    <CountdownTimerText second={60} onTimerFinished={finish}>
      {time => <Text>{time}</Text>}
    </CountdownTimerText>,
  )
  const wait = (away: number) => {
    jest.setSystemTime(Date.now() + away)
    return act(async () => jest.advanceTimersByTime(1000))
  }
  await wait(0)
  expect(screen.getByText('01:00')).toBeTruthy()
  await wait(30_000)
  expect(screen.getByText('00:29')).toBeTruthy()
  expect(finish).not.toHaveBeenCalled()
  await wait(30_000)
  expect(finish).toHaveBeenCalledTimes(1)
})
