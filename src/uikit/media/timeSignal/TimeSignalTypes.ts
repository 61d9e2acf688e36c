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

/** A sponsor's colours. For an empty one the default colour is used. */
export interface TimeSignalColorConfiguration {
  primaryBackground?: string
  primaryTextColor?: string
  secondaryBackground?: string
  secondaryTextColor?: string
}
