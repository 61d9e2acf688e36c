/*
 * Replaces the wording of relative times in the Indonesian locale of date-fns and takes everything
 * else from it. date-fns calls the function with a token and a count; the table supplies the
 * words, and the direction is added last.
 */
import type { FormatDistanceFn, FormatDistanceToken, Locale } from 'date-fns'
import { id } from 'date-fns/locale/id'

/**
 * A plain string serves where the count makes no difference.
 */
type Words = string | { one: string; other: string }

const distances: Partial<Record<FormatDistanceToken, Words>> = {
  lessThanXSeconds: { one: 'kurang dari 1 detik', other: 'kurang dari {{count}} detik' },
  xSeconds: { one: '1 detik', other: 'beberapa detik' },
  halfAMinute: 'setengah menit',
  lessThanXMinutes: { one: 'kurang dari 1 menit', other: 'kurang dari {{count}} menit' },
  xMinutes: { one: 'semenit', other: '{{count}} menit' },
  aboutXHours: { one: 'sekitar 1 jam', other: 'sekitar {{count}} jam' },
  xHours: { one: 'sejam', other: '{{count}} jam' },
  xDays: { one: 'sehari', other: '{{count}} hari' },
  aboutXMonths: { one: 'sekitar 1 bulan', other: 'sekitar {{count}} bulan' },
  xMonths: { one: 'sebulan', other: '{{count}} bulan' },
  aboutXYears: { one: 'sekitar 1 tahun', other: 'sekitar {{count}} tahun' },
  xYears: { one: 'setahun', other: '{{count}} tahun' },
  overXYears: { one: 'lebih dari 1 tahun', other: 'lebih dari {{count}} tahun' },
  almostXYears: { one: 'hampir 1 tahun', other: 'hampir {{count}} tahun' },
}

export const idDistanceLocale: FormatDistanceFn = (token, count, options) => {
  // Tokens without an entry, such as 'aboutXWeeks', give an empty text.
  const words = distances[token] ?? ''
  const text =
    typeof words === 'string'
      ? words
      : (count === 1 ? words.one : words.other).replace('{{count}}', String(count || 0))
  if (!options?.addSuffix) return text
  // A positive comparison means the future: 'xHours' with 3 becomes "dalam waktu 3 jam", otherwise
  // "3 jam yang lalu".
  return (options.comparison ?? 0) > 0 ? `dalam waktu ${text}` : `${text} yang lalu`
}

/** Indonesian, but with different words for relative times, such as "sejam" for one hour. */
export const customLocale: Locale = { ...id, formatDistance: idDistanceLocale }
