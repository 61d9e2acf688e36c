/*
 * Checks the Indonesian texts of `formatDate` against a clock frozen at 10:00 UTC, which is 17:00
 * in Jakarta, so that the relative times don't depend on when the tests run.
 */
import { type FormatDateOptions, formatDate } from './formatDate'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-01-05T10:00:00Z') })
})
afterEach(() => jest.useRealTimers())

const withCopy = { withAfterwardsCopyIfLessThanOneDay: true }

// Within a day of the frozen time the result is a phrase, unless `withoutDistance` is set. Further
// away it is a calendar date in Jakarta time: 20:00 UTC on 3 January is 03:00 on the 4th there,
// hence "4 Januari".
it.each<[string, string | undefined, FormatDateOptions | undefined, string]>([
  ['2024-01-05T09:59:40Z', undefined, withCopy, 'beberapa detik lalu'],
  ['2024-01-05T10:45:00Z', undefined, withCopy, '45 menit lagi'],
  ['2024-01-05T09:00:00Z', undefined, undefined, 'sejam'],
  ['2024-01-05T08:00:00Z', undefined, { withTimeZoneSuffix: true }, '2 jam'],
  ['2024-01-05T08:00:00Z', undefined, { withoutSuffix: false }, '2 jam yang lalu'],
  ['2024-01-05T12:00:00Z', undefined, { withoutSuffix: false }, 'dalam waktu 2 jam'],
  ['2024-01-05T09:59:00Z', 'd MMM yyyy HH:mm', { withoutDistance: true }, '5 Jan 2024 16:59'],
  ['2024-01-03T20:00:00Z', undefined, undefined, '4 Januari 2024'],
  ['2024-01-03T20:00:00Z', '', { withTimeZoneSuffix: true }, '4 Januari 2024 WIB'],
  ['2024-01-08T00:30:00Z', 'd MMMM yyyy HH:mm', undefined, '8 Januari 2024 07:30'],
  ['bukan tanggal', undefined, undefined, ''],
])('formats %s with the pattern %sand %j', (date, pattern, options, expected) => {
  expect(formatDate(date, pattern, options)).toBe(expected)
})
