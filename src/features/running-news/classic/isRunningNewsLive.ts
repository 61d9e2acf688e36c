import type { CollectionSimple } from '@/core/data/types'
import { deltaDate } from '@/uikit'

type Thread = Pick<CollectionSimple, 'category' | 'isPinned' | 'updatedAt' | 'lastStoryAddedAt'>

const LIVE_HOURS = 3

/** Whether a thread has the label "live", and when it was last updated. */
export function isRunningNewsLive(thread?: Thread | null): [boolean, string | null] {
  if (!thread) return [false, null]
  const { updatedAt, lastStoryAddedAt } = thread
  const isStoryLater = deltaDate(lastStoryAddedAt, updatedAt, { unit: 'milliseconds' }) > 0
  const time = (isStoryLater ? lastStoryAddedAt : updatedAt) ?? null
  const hours = -deltaDate(time, null, { unit: 'hours' })
  return [isPinnedRunningNews(thread) && hours >= 0 && hours < LIVE_HOURS, time]
}

export const isPinnedRunningNews = (thread?: Thread | null) =>
  thread?.category === 'RUNNING_NEWS' && thread.isPinned === true
