import { eachDayOfInterval, endOfMonth, startOfMonth } from 'date-fns'
import { formatDate } from '../../core/utils/formatDate'
import type { TimeSignalSchedule } from './TimeSignalTypes'
import { RAMADHAN_DAY_DATE_FORMAT } from './timeSignalConstants'

const today = new Date()

/** A placeholder for a schedule, with one entry for every day of the current month. */
export const dummySchedules: TimeSignalSchedule[] = eachDayOfInterval({
  start: startOfMonth(today),
  end: endOfMonth(today),
}).map((rawDate, position) => ({
  hijriahDate: `${position + 1} Ramadhan 1446 H`,
  calendarDate: formatDate(rawDate, RAMADHAN_DAY_DATE_FORMAT, { withoutDistance: true }),
  imsak: '04:10',
  subuh: '04:25',
  terbit: '05:30',
  dhuha: '08:00',
  dzuhur: '11:30',
  ashar: '14:45',
  maghrib: '17:30',
  isya: '18:45',
  rawDate,
}))
