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

/** The days of a period, as Jakarta counts them, without repeating what both have in common. */
export function periodLabel({ from, to }: Period): string {
  const write = (date: Date | string, pattern: string) =>
    formatDate(date, pattern, { withoutDistance: true })
  const start = new JakartaDate(from)
  const end = new JakartaDate(to)
  if (differenceInCalendarDays(end, start) < 1) return `Periode ${write(from, 'd MMM yyyy')}`
  const pattern =
    differenceInCalendarYears(end, start) > 0
      ? 'd MMM yyyy'
      : differenceInCalendarMonths(end, start) > 0
        ? 'd MMM'
        : 'd'
  return `Periode ${write(from, pattern)} - ${write(to, 'd MMM yyyy')}`
}
