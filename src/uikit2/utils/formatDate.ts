import {
  type FormatDateOptions,
  formatDate as formatCalendarDate,
  isWithinADay,
} from '@/uikit/core/utils/formatDate'

export type { FormatDateOptions }

/**
 * Like the `formatDate` of `uikit`, but after the relative time of a future date `withAfterwardsCopyIfLessThanOneDay`
 * adds "lagi" (from now) instead of "lalu" (ago).
 */
export function formatDate(
  date: Date | string,
  pattern?: string,
  { withAfterwardsCopyIfLessThanOneDay, ...options }: FormatDateOptions = {},
): string {
  const text = formatCalendarDate(date, pattern, options)
  const moment = new Date(date)
  const isPhrase = !options.withoutDistance && isWithinADay(moment)
  if (!isPhrase || !withAfterwardsCopyIfLessThanOneDay) return text
  return `${text} ${moment.getTime() > Date.now() ? 'lagi' : 'lalu'}`
}
