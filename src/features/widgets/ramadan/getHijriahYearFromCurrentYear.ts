import { formatDate } from '@/uikit'

/** The Islamic year of this year's Ramadan, counted from that of 2024. */
export function getHijriahYearFromCurrentYear(): number {
  const year = Number(formatDate(new Date(), 'yyyy', { withoutDistance: true }))
  return 1445 + ((year || 2024) - 2024)
}
