import { isValid, parse } from 'date-fns'
import type { PraySchedule } from '@/core/data/types'
import {
  customLocale,
  formatDate,
  JakartaDate,
  RAMADHAN_DATE_FORMAT,
  RAMADHAN_DAY_DATE_FORMAT,
  type TimeSignalSchedule,
} from '@/uikit'

/**
 * Converts the server's days to the schedules that `TimeSignalBanner` shows. `days` starts with the first day of
 * Ramadan.
 */
export const mapPrayScheduleToTimeSignalSchedule = (
  days: readonly PraySchedule[],
  hijriahYear: number,
): TimeSignalSchedule[] =>
  days.map((day, index) => {
    // For example "Kamis, 19/02/2026".
    const date = parseDate(day.tanggal?.split(' ')[1], 'dd/MM/yyyy')
    return {
      hijriahDate: `${index + 1} Ramadan ${hijriahYear} H`,
      calendarDate: date ? formatDay(date) : (day.tanggal ?? ''),
      rawDate: date ?? new Date(),
      ...getPrayerTimes(day),
    }
  })

/** The schedule for the day of `now`. Before Ramadan this is the first day, and after Ramadan the last one. */
export function getCurrentPrayerSchedule(
  schedules: TimeSignalSchedule[],
  now: Date,
): TimeSignalSchedule {
  const [first] = schedules
  if (!first)
    return { hijriahDate: '', calendarDate: '', rawDate: new Date(), ...getPrayerTimes({}) }
  const today = formatDay(now)
  const fallback = now < first.rawDate ? first : schedules[schedules.length - 1]
  const day = schedules.find(({ calendarDate }) => calendarDate === today) ?? fallback
  const withoutWeekday = parseDate(day.calendarDate, RAMADHAN_DATE_FORMAT)
  return withoutWeekday ? { ...day, calendarDate: formatDay(withoutWeekday) } : day
}

const getPrayerTimes = (day: Partial<PraySchedule>) => ({
  imsak: day.imsak ?? '',
  subuh: day.subuh ?? '',
  terbit: day.terbit ?? '',
  dhuha: day.dhuha ?? '',
  dzuhur: day.dzuhur ?? '',
  ashar: day.ashar ?? '',
  maghrib: day.maghrib ?? '',
  isya: day.isya ?? '',
})

/**
 * Parsed in Jakarta's time zone, in which dates are also formatted. A phone further east would otherwise show the
 * previous day.
 */
function parseDate(text: string | undefined, pattern: string) {
  const date = parse(text ?? '', pattern, new JakartaDate(), { locale: customLocale })
  return isValid(date) ? new Date(date.getTime()) : undefined
}

const formatDay = (date: Date) =>
  formatDate(date, RAMADHAN_DAY_DATE_FORMAT, { withoutDistance: true })
