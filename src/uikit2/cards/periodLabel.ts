import {
  differenceInCalendarDays,
  differenceInCalendarMonths,
  differenceInCalendarYears,
} from 'date-fns'
import { JakartaDate } from '@/uikit/core/utils/JakartaDate'
import { formatDate } from '../utils/formatDate'

export interface Period {
  from: Date | string
  to: Date | string
}

/**
 * The first and last day of a period, in Jakarta's time zone. The first day's month and year are left out if they are
 * the same as the last day's. If both are the same day, only one date is shown.
 */
export function periodLabel({ from, to }: Period): string {
  const format = (date: Date | string, pattern: string) =>
    formatDate(date, pattern, { withoutDistance: true })
  const start = new JakartaDate(from)
  const end = new JakartaDate(to)
  if (differenceInCalendarDays(end, start) < 1) return `Periode ${format(from, 'd MMM yyyy')}`
  const pattern =
    differenceInCalendarYears(end, start) > 0
      ? 'd MMM yyyy'
      : differenceInCalendarMonths(end, start) > 0
        ? 'd MMM'
        : 'd'
  return `Periode ${format(from, pattern)} - ${format(to, 'd MMM yyyy')}`
}
