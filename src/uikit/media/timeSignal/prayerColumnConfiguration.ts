import { PRAY_TIME } from './timeSignalConstants'

/** The fast begins and ends with the highlighted ones. */
export const prayerColumnConfiguration = PRAY_TIME.map(field => ({
  label: field.charAt(0).toUpperCase() + field.slice(1),
  field,
  highlighted: field === 'imsak' || field === 'maghrib',
}))
