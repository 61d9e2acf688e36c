import type { ScheduleType } from '@/core/data/schemaTypes'
import { deltaDate } from '@/uikit'

/** Whether a widget is shown now. A schedule includes its first and last second. */
export function isWidgetActive(
  scheduleType: ScheduleType | null | undefined,
  startsAt?: string | null,
  endsAt?: string | null,
) {
  if (scheduleType === 'ACTIVE_IMMEDIATELY') return true
  if (scheduleType !== 'SCHEDULE' || !startsAt || !endsAt) return false
  const secondsSince = (time: string) => deltaDate(Date.now(), time, { unit: 'seconds' })
  return secondsSince(startsAt) >= 0 && secondsSince(endsAt) <= 0
}
