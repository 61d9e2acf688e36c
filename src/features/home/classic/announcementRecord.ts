/**
 * The value that is stored once the reader has opened the announcement. Until then the stored value is the day when the
 * announcement was last shown, a colon, and how often it has been shown.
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
