import { formatDistanceStrict } from 'date-fns'
import type { Polling } from '@/core/data/types'
import { customLocale } from '@/uikit'

/** Counts the votes for the first question, which every voter answers. */
export const countVoters = ({ questions }: Polling) =>
  (questions?.[0]?.choices ?? []).reduce((sum, { stats }) => sum + (stats ?? 0), 0)

/** Rounded to two decimals. */
export const getPercentage = (votes: number, total: number) =>
  total === 0 ? 0 : Math.round((votes / total) * 10_000) / 100

/** Whether a poll is waiting, running or ended, and the text for it. A missing time means no limit. */
export function getTimeState(polling: Pick<Polling, 'startsAt' | 'endsAt'>, now: number) {
  const start = Date.parse(polling.startsAt ?? '')
  const end = Date.parse(polling.endsAt ?? '')
  const formatTimeUntil = (time: number) =>
    formatDistanceStrict(time, now, { locale: customLocale })
  if (now > end) return { state: 'ended', text: 'Polling telah berakhir' } as const
  if (now < start)
    return { state: 'waiting', text: `Polling dimulai ${formatTimeUntil(start)}` } as const
  return { state: 'running', text: Number.isNaN(end) ? '' : formatTimeUntil(end) } as const
}
