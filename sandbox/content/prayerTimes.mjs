import { places } from './places.mjs'

const names = ['imsak', 'subuh', 'terbit', 'dhuha', 'dzuhur', 'ashar', 'maghrib', 'isya']
const jakarta = [278, 288, 355, 383, 719, 918, 1080, 1150]
const weekdays = ['Ahad', 'Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu']
const two = number => String(number).padStart(2, '0')

/**
 * Thirty days, beginning two days ago. The times are those of Jakarta, shifted by four minutes for each degree of
 * longitude, and converted to the time zone of the place.
 */
export function prayerDays(location) {
  const place =
    places.find(({ city }) => city.toLowerCase().replace(/\W+/g, '-') === location) ?? places.at(-1)
  const zone = place.longitude > 125 ? 120 : place.longitude > 114 ? 60 : 0
  const shift = Math.round((106.8 - place.longitude) * 4) + zone
  const start = Date.now() + 7 * 3_600_000 - 2 * 86_400_000
  return {
    __typename: 'PraySchedulePage',
    pageInfo: {
      __typename: 'PrayRegion',
      message: 'success',
      prov: place.province,
      kabko: place.city,
      lintang: String(place.latitude),
      bujur: String(place.longitude),
      hijriah: '1447',
      tahun: String(new Date(start).getUTCFullYear()),
      prayerScheduleDownloadURL: '',
    },
    edges: Array.from({ length: 30 }, (_, index) => {
      const day = new Date(start + index * 86_400_000)
      const date = `${two(day.getUTCDate())}/${two(day.getUTCMonth() + 1)}/${day.getUTCFullYear()}`
      const times = jakarta.map(minutes => minutes + shift + Math.round(index / 6))
      return {
        __typename: 'PraySchedule',
        tanggal: `${weekdays[day.getUTCDay()]}, ${date}`,
        ...Object.fromEntries(
          times.map((time, at) => [names[at], `${two(Math.floor(time / 60))}:${two(time % 60)}`]),
        ),
      }
    }),
  }
}
