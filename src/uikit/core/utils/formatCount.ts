import { abbreviate } from './abbreviate'

/** A count of likes or comments: 9999, 15rb, 3jt. */
export function formatCount(count?: number | null): string {
  if (!count) return '0'
  const size = Math.abs(count)
  if (size > 999_999) return abbreviate(count, 'jt')
  if (size > 9_999) return abbreviate(count, 'rb')
  return String(count)
}
