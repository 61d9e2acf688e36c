import {
  differenceInCalendarDays,
  differenceInCalendarMonths,
  differenceInCalendarYears,
  format,
  isValid,
} from 'date-fns'
import { customLocale, formatDate } from '@/uikit'

type DateValue = Date | number | string

/**
 * "Periode" with the first and the last day, or with a single day if they are the same. The first day has its month and
 * year only if they differ from those of the last. Undefined if one of the dates is invalid.
 */
export function getPeriod(start: DateValue, end: DateValue) {
  const [first, last] = [new Date(start), new Date(end)]
  if (!isValid(first) || !isValid(last)) return
  const day = (date: Date, pattern: string) => format(date, pattern, { locale: customLocale })
  const until = (pattern: string) => `Periode ${day(first, pattern)}-${day(last, 'd MMM yyyy')}`
  if (differenceInCalendarYears(last, first) > 0) return until('d MMM yyyy')
  if (differenceInCalendarMonths(last, first) > 0) return until('d MMM')
  if (differenceInCalendarDays(last, first) > 0) return until('d')
  return `Periode ${day(first, 'd MMM yyyy')}`
}

/** Today's date in Jakarta. */
export const getCurrentDate = (pattern = 'ddMMyyyy') =>
  formatDate(new Date(), pattern, { withoutDistance: true })
