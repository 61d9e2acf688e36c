/** Patterns of the kit's date formatter. */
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

/** Older versions stored days as "31/12/2024"; gives them as "2024-12-31" and any other text as it is. */
export const convertLegacyToNewDateFormat = <Text extends string | null | undefined>(text: Text) =>
  text?.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1') ?? text
