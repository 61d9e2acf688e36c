/** The prayer times of one day, as texts such as "04:10". */
export interface TimeSignalSchedule {
  hijriahDate: string
  /** Formatted with `RAMADHAN_DAY_DATE_FORMAT`. */
  calendarDate: string
  imsak: string
  subuh: string
  terbit: string
  dhuha: string
  dzuhur: string
  ashar: string
  maghrib: string
  isya: string
  rawDate: Date
}

export interface TimeSignalRegion {
  label: string
  value: string
  data: { city: string; province: string }
}

/** A sponsor's colours. Each colour that is missing or empty is replaced by a default. */
export interface TimeSignalColorConfiguration {
  primaryBackground?: string
  primaryTextColor?: string
  secondaryBackground?: string
  secondaryTextColor?: string
}
