/*
 * Tests the date and duration helpers against a clock frozen at one moment, so that relative times
 * are predictable. Expected texts are in Indonesian and use Jakarta's time, seven hours ahead of
 * UTC.
 */
import { customLocale, idDistanceLocale } from './customLocale'
import { deltaDate } from './deltaDate'
import {
  type FormatDateOptions,
  formatDate,
  formatDateTime,
  formatDateTimeUTC,
  formatDayDateTimeAMPM,
} from './formatDate'
import { formatShortDate } from './formatShortDate'
import { formatTime } from './formatTime'
import { JakartaDate } from './JakartaDate'

/**
 * Noon in Jakarta, so a few hours either way stay on the same day there.
 */
const now = new Date('2024-08-17T05:00:00Z')
const second = 1000
const minute = 60 * second
const hour = 60 * minute

// Set again for each test and undone afterwards, since the helpers read the current time
// themselves.
beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

// Distances are relative to `now`, negative for the past. Minutes are rounded, so 90 seconds are
// "2 menit". The last distance shown is "24 jam"; at exactly 24 hours the date takes over. The
// "lalu" option ignores the direction, as the case 3 hours ahead shows.
test.each<[number, FormatDateOptions, string]>([
  [-30 * second, {}, 'beberapa detik'],
  [-61 * second, {}, 'semenit'],
  [-90 * second, {}, '2 menit'],
  [-5 * minute, { withTimeZoneSuffix: true }, '5 menit'],
  [-5 * minute, { withAfterwardsCopyIfLessThanOneDay: true }, '5 menit lalu'],
  [-89 * minute, {}, 'sejam'],
  [3 * hour, { withAfterwardsCopyIfLessThanOneDay: true }, '3 jam lalu'],
  [3 * hour, { withoutSuffix: false }, 'dalam waktu 3 jam'],
  [-2 * hour, { withoutSuffix: false }, '2 jam yang lalu'],
  [-24 * hour + 20 * minute, {}, '24 jam'],
  [-24 * hour, {}, '16 Agustus 2024'],
  [-2 * hour, { withoutDistance: true, withTimeZoneSuffix: true }, '17 Agustus 2024 WIB'],
])('formatDate %d ms from now with %j is "%s"', (distance, options, text) => {
  expect(formatDate(now.getTime() + distance, undefined, options)).toBe(text)
})

test('shows the time in Jakarta', () => {
  // Already 0:30 on 1 January in Jakarta, so day, month and year all differ from UTC.
  const newYear = '2023-12-31T17:30:05Z'
  expect(formatDateTime(newYear)).toBe('1 Januari 2024 0:30')
  expect(formatDateTimeUTC(new Date(newYear))).toBe('2024-01-01T00:30:05+07:00')
  expect(formatDayDateTimeAMPM(newYear)).toMatch(/^Senin, 1 Januari 2024, 12:30:05 /)
  expect(formatDate('1990-05-12', 'dd MMM yyyy')).toBe('12 Mei 1990')
})

test('a missing or unreadable date is an empty text', () => {
  for (const date of [null, undefined, '', 'besok', Number.NaN, new Date('x')]) {
    expect(formatDate(date)).toBe('')
    expect(formatShortDate(date)).toBe('')
  }
})

test('formatShortDate leaves out the direction only by default or with withoutSuffix', () => {
  const anHourAgo = now.getTime() - hour
  expect(formatShortDate(anHourAgo)).toBe('sejam')
  expect(formatShortDate(anHourAgo, undefined, { withoutDistance: false })).toBe('sejam yang lalu')
  expect(formatShortDate(new Date(2020, 0, 9))).toBe('09/01/2020')
})

test('the getters and setters of a JakartaDate use the time zone of Jakarta', () => {
  const date = new JakartaDate('2024-02-28T16:59:00Z')
  // 23:59 on 28 February in Jakarta becomes midnight on the 29th, and the next line moves on to 1
  // March, a Friday. Both steps cross a boundary that UTC reaches at another moment.
  date.setMinutes(date.getMinutes() + 1)
  date.setDate(date.getDate() + 1)
  expect(date.toISOString()).toBe('2024-02-29T17:00:00.000Z')
  expect([date.getMonth(), date.getDate(), date.getHours(), date.getDay()]).toEqual([2, 1, 0, 5])
})

// Fractions of a second are cut off, and the hours start again after a day: 25 hours give
// 01:00:00.
test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [65, '01:05'],
  [3725, '01:02:05'],
  [25 * 3600, '01:00:00'],
])('formatTime(%d) is %s', (seconds, text) => expect(formatTime(seconds)).toBe(text))

test('deltaDate counts whole units', () => {
  // 71 hours and 59 minutes ago, which must count as 71 hours and 2 days, without rounding up.
  const past = new Date(now.getTime() - 72 * hour + minute)
  expect(deltaDate(now, past, { unit: 'hours' })).toBe(71)
  expect(deltaDate(now, past)).toBe(2)
  // Null as the second date stands for the current time.
  expect(deltaDate(past, null, { unit: 'minutes' })).toBe(-72 * 60 + 1)
  expect(deltaDate(undefined)).toBeNaN()
  expect(deltaDate(now, 'besok')).toBeNaN()
})

test('customLocale has different words for relative times', () => {
  expect(idDistanceLocale('xSeconds', 1)).toBe('1 detik')
  expect(idDistanceLocale('aboutXWeeks', 2)).toBe('')
  expect(customLocale.options?.weekStartsOn).toBe(1)
})
