/** What the phone keeps about the announcement: the day it was last shown and how often, or "HIDE". */
export const FOLLOWED = 'HIDE'

const MOST_SHOWINGS = 3

/** How often it has been shown when it may be shown again today, otherwise nothing. */
export function countBeforeShowing(stored: string, today: string): number | undefined {
  if (!stored) return 0
  if (stored === FOLLOWED) return undefined
  const [date, count] = stored.split(':')
  const shown = Number.parseInt(count, 10)
  return date === today || shown >= MOST_SHOWINGS ? undefined : shown
}
