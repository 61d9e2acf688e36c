/** Patterns for the kit's date formatter. */
export const DateFormat = {
  yyyyMMdd: 'yyyy-MM-dd',
  dMMMMyyyy: 'd MMMM yyyy',
  ddMMyyyy: 'dd/MM/yyyy',
} as const

export const TimeFormat = {
  hhmm: 'hh:mm',
  HHmm: 'HH:mm',
  hhmmss: 'hh:mm:ss',
  HHmmss: 'HH:mm:ss',
  mmss: 'mm:ss',
} as const

/**
 * Older versions of the app stored dates as "31/12/2024". This converts them to "2024-12-31", and returns any other
 * text unchanged.
 */
export const convertLegacyToNewDateFormat = <Text extends string | null | undefined>(text: Text) =>
  text?.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1') ?? text
