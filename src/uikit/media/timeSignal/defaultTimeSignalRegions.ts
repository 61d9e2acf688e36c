/*
 * Builds the regions offered when the caller gives none, from pairs of city and province. The
 * order matters, because the schedule panel finds a chosen region by its position in the list.
 */
import type { TimeSignalRegion } from './TimeSignalTypes'

/**
 * A province can occur more than once, as Papua does, so it doesn't identify an entry.
 */
const cities: [name: string, province: string][] = [
  ['Banda Aceh', 'Aceh'],
  ['Medan', 'North Sumatera'],
  ['Padang', 'West Sumatra'],
  ['Pekanbaru', 'Riau'],
  ['Jambi', 'Jambi'],
  ['Palembang', 'South Sumatra'],
  ['Bengkulu', 'Bengkulu'],
  ['Bandar Lampung', 'Lampung'],
  ['Pangkal Pinang', 'Bangka Belitung Islands'],
  ['Tanjung Pinang', 'Riau Islands'],
  ['Jakarta', 'Jakarta'],
  ['Yogyakarta', 'Special Region of Yogyakarta'],
  ['Bandung', 'West Java'],
  ['Semarang', 'Central Java'],
  ['Surabaya', 'East Java'],
  ['Serang', 'Banten'],
  ['Denpasar', 'Bali'],
  ['Kupang', 'East Nusa Tenggara'],
  ['Mataram', 'West Nusa Tenggara'],
  ['Pontianak', 'West Kalimantan'],
  ['Palangka Raya', 'Central Kalimantan'],
  ['Banjarmasin', 'South Kalimantan'],
  ['Samarinda', 'East Kalimantan'],
  ['Tarakan', 'North Kalimantan'],
  ['Manado', 'North Sulawesi'],
  ['Palu', 'Central Sulawesi'],
  ['Makassar', 'South Sulawesi'],
  ['Kendari', 'South East Sulawesi'],
  ['Mamuju', 'West Sulawesi'],
  ['Gorontalo', 'Gorontalo'],
  ['Ambon', 'Maluku'],
  ['Sofifi', 'North Maluku'],
  ['Jayapura', 'Papua'],
  ['Manokwari', 'West Papua'],
  ['Nabire', 'West Papua'],
  ['Jayawijaya', 'Papua'],
  ['Merauke', 'Papua'],
  ['Sorong', 'West Papua'],
]

/** `value` is the city's name without blanks. */
export const defaultTimeSignalRegions: TimeSignalRegion[] = cities.map(([label, province]) => {
  // With a string as the pattern, only the first blank is removed. That is enough while no name
  // has more than one: "Banda Aceh" becomes "BandaAceh".
  const value = label.replace(' ', '')
  // The city normally keeps its blank; Palangka Raya is the exception, with "PalangkaRaya" as its
  // city but the spaced name as its label.
  return { label, value, data: { city: value === 'PalangkaRaya' ? value : label, province } }
})
