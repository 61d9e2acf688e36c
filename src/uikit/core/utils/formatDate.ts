import { format, formatDistanceStrict, isValid, parseISO } from 'date-fns'
import { customLocale } from './customLocale'
import { JakartaDate } from './JakartaDate'

export type DateValue = Date | number | string

export interface FormatDateOptions {
  /** False adds words for the direction: "dalam waktu 3 jam", "3 jam yang lalu". */
  withoutSuffix?: boolean
  /** Always formats the date itself, even if it is less than a day from now. */
  withoutDistance?: boolean
  withTimeZoneSuffix?: boolean
  withAfterwardsCopyIfLessThanOneDay?: boolean
}

const day = 24 * 60 * 60 * 1000

/**
 * A relative time such as "3 jam" if the date is less than a day from now, otherwise the date in Jakarta's time zone. A
 * missing or invalid date gives an empty text.
 */
export function formatDate(
  date: DateValue | null | undefined,
  pattern?: string,
  options: FormatDateOptions = {},
): string {
  const moment = inJakarta(date)
  if (!isValid(moment)) return ''
  if (!options.withoutDistance && isWithinADay(moment)) {
    const distance = distanceFromNow(moment, options.withoutSuffix === false)
    return options.withAfterwardsCopyIfLessThanOneDay ? `${distance} lalu` : distance
  }
  const text = format(moment, pattern || 'd MMMM yyyy', { locale: customLocale })
  return options.withTimeZoneSuffix ? `${text} WIB` : text
}

export function formatDateTime(date: DateValue | null | undefined, pattern?: string): string {
  return formatDate(date, pattern || 'd MMMM yyyy H:mm', { withoutDistance: true })
}

export function formatDateTimeUTC(date: DateValue | null | undefined, pattern?: string): string {
  return formatDate(date, pattern || "yyyy-MM-dd'T'HH:mm:ssxxx", { withoutDistance: true })
}

export function formatDayDateTimeAMPM(
  date: DateValue | null | undefined,
  pattern?: string,
): string {
  return formatDate(date, pattern || 'EEEE, d MMMM yyyy, h:mm:ss a', { withoutDistance: true })
}

export function isWithinADay(date: Date): boolean {
  return Math.abs(date.getTime() - Date.now()) < day
}

export function distanceFromNow(date: Date, addSuffix: boolean): string {
  return formatDistanceStrict(date, Date.now(), { locale: customLocale, addSuffix })
}

/** A text without a time zone is parsed as a time in Jakarta, not in the phone's time zone. */
function inJakarta(date: DateValue | null | undefined): Date {
  if (typeof date === 'string') return parseISO(date, { in: value => new JakartaDate(value) })
  return new JakartaDate(date ?? Number.NaN)
}
