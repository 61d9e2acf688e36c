import { startupTime } from '@/platform/startupTime'

/** Seconds since the app was started, or 0 where the phone doesn't tell. */
export function getTrace(): number {
  const startedAt = startupTime.startedAt()
  return startedAt > 0 ? (Date.now() - startedAt) / 1000 : startedAt
}
