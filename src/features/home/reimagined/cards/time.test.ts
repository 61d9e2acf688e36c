import { getTimePastByHours } from '@/shell/sharedUtils/getTimePastByHours'
import { getTimeDuration } from './getTimeDuration'

test.each([
  [0, '00:00'],
  [5, '00:05'],
  [59.9, '00:59'],
  [65, '01:05'],
  [3725, '1:02:05'],
  [86400, '00:00'],
])('%d seconds are formatted as %s', (seconds, text) => {
  expect(getTimeDuration(seconds)).toBe(text)
})

test('a day ago is 24 hours ago, even if daylight saving time has changed', () => {
  jest.useFakeTimers({ now: new Date('2026-03-29T12:00:00Z') })
  expect(getTimePastByHours(24)).toEqual(new Date('2026-03-28T12:00:00Z'))
  jest.useRealTimers()
})
