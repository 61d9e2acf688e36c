/*
 * Pins down the texts of the number helpers, mainly at the limits where the notation changes.
 */
import { formatCount } from './formatCount'
import { formatMoney } from './formatMoney'
import { getBadgeCount } from './getBadgeCount'
import { thousandSeparator } from './thousandSeparator'

test.each([
  [0, '0'],
  [undefined, '0'],
  [9_999, '9999'],
  [10_000, '10rb'],
  [15_960, '16rb'],
  [999_999, '1000rb'],
  [1_500_000, '1jt'],
  [2_960_000, '3jt'],
  [-15_000, '-15rb'],
  [-5, '-5'],
])('formatCount(%p) is %s', (count, text) => expect(formatCount(count)).toBe(text))

// The step to "jt" comes at 999,999 here, one earlier than in `formatCount`. Negative counts are
// below 10,000 and so are never shortened.
test.each([
  [0, '0'],
  [9_999, '9999'],
  [999_998, '1000rb'],
  [999_999, '1jt'],
  [-50_000, '-50000'],
])('getBadgeCount(%p) is %s', (count, text) => expect(getBadgeCount(count)).toBe(text))

// Covers rounding, swapped separators, unreadable input, and more decimals than `toFixed` accepts.
test.each<[Parameters<typeof formatMoney>, string]>([
  [[1234567.891], '1.234.568'],
  [[-1234.5, 2], '-1.234,50'],
  [['1234.5', 2, '.', ','], '1,234.50'],
  [[1234.5, 'dua'], '1.234,50'],
  [['gratis'], '0'],
  [[999], '999'],
  [[1, 101], ''],
])('formatMoney(%j) is %s', (given, text) => expect(formatMoney(...given)).toBe(text))

test.each([
  [999, '999'],
  [1_234_567, '1.234.567'],
  [-123_456, '-123.456'],
])('thousandSeparator(%d) is %s', (number, text) => expect(thousandSeparator(number)).toBe(text))
