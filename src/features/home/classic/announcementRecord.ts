/**
 * The value that is stored once the reader has opened the announcement. Before that it is the day when the announcement
 * was last shown, and how often it was.
 */
export const ALREADY_OPENED = 'HIDE'

const MAX_SHOWINGS = 3

/** How often the announcement has been shown. Undefined if it must not be shown today. */
export function countBeforeShowing(stored: string, today: string): number | undefined {
  if (!stored) return 0
  if (stored === ALREADY_OPENED) return undefined
  const [date, count] = stored.split(':')
  const shown = Number.parseInt(count, 10)
  return date === today || shown >= MAX_SHOWINGS ? undefined : shown
}
