import type { TimeSignalRegion } from './TimeSignalTypes'

export const RAMADHAN_DATE_FORMAT = 'dd MMMM yyyy'
export const RAMADHAN_DAY_DATE_FORMAT = 'iiii, dd MMMM yyyy'

export const DEFAULT_CITY = 'jakarta'
export const DEFAULT_PROVINCE = 'Daerah Khusus Ibukota Jakarta'

export const jakartaDefaultValue: TimeSignalRegion = {
  value: DEFAULT_CITY,
  label: 'Jakarta',
  data: { city: DEFAULT_CITY, province: DEFAULT_PROVINCE },
}

export const PRAY_TIME = ['imsak', 'subuh', 'terbit', 'dzuhur', 'ashar', 'maghrib', 'isya'] as const

export const IG_SHARE_WIDTH = 480
export const IG_SHARE_HEIGHT = 854
