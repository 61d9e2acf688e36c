import { formatDay, getScoreDesc } from './scoreFacts'

test.each([
  [undefined, 'Tidak Ada Perubahan Nilai'],
  [0, 'Tidak Ada Perubahan Nilai'],
  [75, 'Tidak Ada Perubahan Nilai'],
  [80, 'Penurunan Nilai'],
  [70, 'Peningkatan Nilai'],
])('a score of 75 after %s is described as "%s"', (previous, text) => {
  expect(getScoreDesc({ current: 75, previous })).toBe(text)
})

test.each([
  ['2025/03/01', '01 Maret 2025'],
  ['2025/02/30', '2025/02/30'],
  ['awal Maret', 'awal Maret'],
  [null, ''],
])('the day %s is written "%s"', (day, text) => {
  expect(formatDay(day)).toBe(text)
})
