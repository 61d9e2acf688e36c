import { formatDate } from '@/uikit'

/** The Islamic year of this year's Ramadan. In 2024 it was 1445. */
export function getHijriahYearFromCurrentYear(): number {
  const year = Number(formatDate(new Date(), 'yyyy', { withoutDistance: true }))
  return 1445 + ((year || 2024) - 2024)
}
