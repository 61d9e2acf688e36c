import { convertLegacyToNewDateFormat } from '@/shell/sharedUtils'
import { deltaDate } from '@/uikit'

/** The number of reminders before a pause. If the reader closes one, the pause starts at once. */
export const REMINDERS = 3
const PAUSE_DAYS = 14

/**
 * `lastUpdated` is the date of the last reminder. `count` is the number of reminders since the last pause, or
 * `REMINDERS` after the reader has closed one.
 */
export interface ReminderRecord {
  lastUpdated?: string
  count?: number
}

/** Reminds at most once a day and three times in all, then pauses for two weeks. Null if no reminder is due. */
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
