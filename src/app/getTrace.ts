import { startupTime } from '@/platform/startupTime'

/** Seconds since the start of the app, or 0 if unknown. */
export function getTrace(): number {
  const startedAt = startupTime.startedAt()
  return startedAt > 0 ? (Date.now() - startedAt) / 1000 : startedAt
}
