import { convertLegacyToNewDateFormat } from '@/shell/sharedUtils'
import { deltaDate } from '@/uikit'

/** The number of reminders in a row, on different days. Closing one counts as having seen them all. */
export const REMINDERS = 3
const PAUSE_DAYS = 14

/** The number of reminders in a row so far, and the date of the last one. */
export interface ReminderRecord {
  lastUpdated?: string
  count?: number
}

/** Reminds on up to three days in a row, then pauses for two weeks. Null if no reminder is due. */
export function nextReminder(record: ReminderRecord, today: string): ReminderRecord | null {
  const { count = 0 } = record
  const lastUpdated = convertLegacyToNewDateFormat(record.lastUpdated)
  if (Object.keys(record).length === 0) return { lastUpdated: today, count: 1 }
  if (count > 0 && count < REMINDERS && lastUpdated !== today) {
    return { lastUpdated: today, count: count + 1 }
  }
  const isOver =
    count >= REMINDERS && lastUpdated && deltaDate(Date.now(), lastUpdated) > PAUSE_DAYS
  return isOver ? { lastUpdated: today, count: 1 } : null
}
