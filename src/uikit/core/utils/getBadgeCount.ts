import { abbreviate } from './abbreviate'

/** The number in a badge: 9999, 15rb, 3jt. */
export function getBadgeCount(count: number): string {
  if (!count) return '0'
  if (count < 10_000) return String(count)
  return abbreviate(count, count < 999_999 ? 'rb' : 'jt')
}
