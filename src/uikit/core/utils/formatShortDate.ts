import { format, isValid, parseISO, toDate } from 'date-fns'
import { customLocale } from './customLocale'
import { type DateValue, distanceFromNow, isWithinADay } from './formatDate'

interface ShortDateOptions {
  /** Leaves out the direction ("yang lalu"). This is the default only if `options` is missing. */
  withoutSuffix?: boolean
  withoutDistance?: boolean
}

/** Like `formatDate`, but in the phone's own time zone, and with the default pattern "dd/MM/yyyy". */
export function formatShortDate(
  date: DateValue | null | undefined,
  pattern?: string,
  options: ShortDateOptions = { withoutSuffix: true },
): string {
  const moment = typeof date === 'string' ? parseISO(date) : toDate(date ?? Number.NaN)
  if (!isValid(moment)) return ''
  if (!options.withoutDistance && isWithinADay(moment)) {
    return distanceFromNow(moment, !options.withoutSuffix)
  }
  return format(moment, pattern || 'dd/MM/yyyy', { locale: customLocale })
}
