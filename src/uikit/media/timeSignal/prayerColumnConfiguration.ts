import { PRAY_TIME } from './timeSignalConstants'

/** The highlighted columns are the start and the end of the fast. */
export const prayerColumnConfiguration = PRAY_TIME.map(field => ({
  label: field.charAt(0).toUpperCase() + field.slice(1),
  field,
  highlighted: field === 'imsak' || field === 'maghrib',
}))
