import type { PraySchedule } from '@/core/data/types'
import { getCurrentPrayerSchedule, mapPrayScheduleToTimeSignalSchedule } from './prayerSchedules'

const getCurrentSchedule = (now: string, ...dates: string[]) =>
  getCurrentPrayerSchedule(
    mapPrayScheduleToTimeSignalSchedule(
      dates.map(tanggal => ({ tanggal }) as PraySchedule),
      1447,
    ),
    new Date(now),
  )

test.each([
  ['2026-02-01T12:00:00+07:00', '1 Ramadan 1447 H', 'Kamis, 19 Februari 2026'],
  ['2026-02-18T23:30:00+07:00', '1 Ramadan 1447 H', 'Kamis, 19 Februari 2026'],
  ['2026-02-20T00:10:00+07:00', '2 Ramadan 1447 H', 'Jumat, 20 Februari 2026'],
  ['2026-04-01T12:00:00+07:00', '3 Ramadan 1447 H', 'Sabtu, 21 Februari 2026'],
])('at %s the day shown is %s', (now, hijriahDate, calendarDate) => {
  const day = getCurrentSchedule(now, 'Kamis, 19/02/2026', 'Jumat, 20/02/2026', 'Sabtu, 21/02/2026')
  expect(day).toMatchObject({ hijriahDate, calendarDate })
})

test('a date that can’t be parsed is shown unchanged, and a month without days is empty', () => {
  const now = '2026-02-20T12:00:00+07:00'
  expect(getCurrentSchedule(now, 'hari pertama').calendarDate).toBe('hari pertama')
  expect(getCurrentSchedule(now)).toMatchObject({ calendarDate: '', imsak: '' })
})
