import type { StartupTime } from './types'

const { startupTime } = jest.requireActual<{ startupTime: StartupTime }>('.')
jest.mock('../crashlytics', () => ({}))

const HOUR = 3_600_000

test.each([
  ['is the time when the app started, not the phone', HOUR - 1500, 10 * HOUR - 1500],
  ["is 0 if React Native hasn't stored it", undefined, 0],
])('`startedAt` %s', (_name, startTime, startedAt) => {
  jest.spyOn(Date, 'now').mockReturnValue(10 * HOUR)
  jest.spyOn(performance, 'now').mockReturnValue(HOUR)
  Object.assign(performance, { rnStartupTiming: { startTime } })
  expect(startupTime.startedAt()).toBe(startedAt)
})
