import { differenceInDays, format, formatDistanceStrict, isValid } from 'date-fns'
import { customLocale } from './customLocale'
import { toJakartaTime } from './toJakartaTime'

export interface FormatDateOptions {
  /** Always the calendar form, also within a day from now. */
  withoutDistance?: boolean
  withTimeZoneSuffix?: boolean
  withAfterwardsCopyIfLessThanOneDay?: boolean
  withoutSuffix?: boolean
}

/**
 * A moment less than a day away as a phrase ("3 jam"), any other as Jakarta's calendar shows it.
 * A date that can't be read gives an empty text.
 */
export function formatDate(
  date: Date | string,
  pattern?: string,
  options: FormatDateOptions = {},
): string {
  const moment = new Date(date)
  if (!isValid(moment)) return ''
  const now = new Date()
  if (options.withoutDistance || differenceInDays(moment, now) !== 0) {
    const text = format(toJakartaTime(moment), pattern || 'd MMMM yyyy', { locale: customLocale })
    return options.withTimeZoneSuffix ? `${text} WIB` : text
  }
  const phrase = formatDistanceStrict(moment, now, {
    locale: customLocale,
    addSuffix: options.withoutSuffix === false,
  })
  if (!options.withAfterwardsCopyIfLessThanOneDay) return phrase
  return moment > now ? `${phrase} lagi` : `${phrase} lalu`
}
