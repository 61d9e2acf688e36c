import { convertLegacyToNewDateFormat } from '@/shell/sharedUtils'
import { deltaDate } from '@/uikit'

/** Reminders in a row, on different days. A reader who closes one has had them all. */
export const REMINDERS = 3
const PAUSE_DAYS = 14

/** How often the reader was reminded in a row, and when last. */
export interface ReminderRecord {
  lastUpdated?: string
  count?: number
}

/** Three days in a row at most, then nothing for two weeks. Null when no reminder is due. */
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
