import { fetchWithDeadline } from '@/core/data/withDeadline'
import { settings } from '@/settings'
import { deltaDate, type TimeSignalRegion } from '@/uikit'

const textFields = [
  'id',
  'brandName',
  'backgroundColor',
  'fontColor',
  'igStoriesBgImage',
  'startDate',
  'endDate',
  'lastUpdateTime',
  'videoURL',
  'tableBackgroundColorPrimary',
  'tableBackgroundColorSecondary',
  'tableTextColorPrimary',
  'tableTextColorSecondary',
] as const

type BrandTexts = Record<(typeof textFields)[number], string>

/** The sponsor of the prayer times. Missing texts are empty. */
export type TimeSignalBrand = BrandTexts & { banner: { imageWidget: string } }

/** Resolves to null if there is no sponsor or if the request fails. After a failure `onFailure` is called, too. */
export async function fetchTimeSignal(onFailure?: () => void): Promise<TimeSignalBrand | null> {
  try {
    const response = await fetchWithDeadline(`${settings.PUBLIC_DEVTOOLS_API_CDN}/time-signal`)
    if (response.status === 404) return null
    if (!response.ok) throw new Error(`HTTP ${response.status}`)
    const brand: Partial<TimeSignalBrand> | null = await response.json()
    if (!brand?.id) return null
    const texts = Object.fromEntries(textFields.map(name => [name, brand[name] || '']))
    return { ...(texts as BrandTexts), banner: { imageWidget: brand.banner?.imageWidget || '' } }
  } catch {
    onFailure?.()
    return null
  }
}

/** Whether the sponsor's campaign is running, to the minute. */
export function isTimeSignalBrandActive(brand: Pick<TimeSignalBrand, 'startDate' | 'endDate'>) {
  const { startDate, endDate } = brand
  if (!startDate || !endDate) return false
  const minutesSince = (date: string) => deltaDate(Date.now(), new Date(date), { unit: 'minutes' })
  return minutesSince(startDate) >= 0 && minutesSince(endDate) <= 0
}

/** The context of the tracking events for the banner and for the page with the whole month. */
export const getTimeSignalContext = (brand: TimeSignalBrand, region: TimeSignalRegion) => ({
  brand_name: brand.brandName,
  video: brand.videoURL ? 'yes' : 'no',
  province_name: region.data.province,
})

export const getSponsorColors = (brand: TimeSignalBrand) => ({
  primaryBackground: brand.tableBackgroundColorPrimary,
  primaryTextColor: brand.tableTextColorPrimary,
  secondaryBackground: brand.tableBackgroundColorSecondary,
  secondaryTextColor: brand.tableTextColorSecondary,
})
