/** City, province, latitude, longitude. */
export const places = [
  ['Yogyakarta', 'DI Yogyakarta', -7.79, 110.37],
  ['Makassar', 'Sulawesi Selatan', -5.14, 119.42],
  ['Padang', 'Sumatera Barat', -0.95, 100.35],
  ['Kupang', 'Nusa Tenggara Timur', -10.18, 123.58],
  ['Semarang', 'Jawa Tengah', -6.97, 110.42],
  ['Pontianak', 'Kalimantan Barat', -0.03, 109.34],
  ['Ambon', 'Maluku', -3.69, 128.18],
  ['Malang', 'Jawa Timur', -7.98, 112.63],
  ['Bengkulu', 'Bengkulu', -3.8, 102.26],
  ['Denpasar', 'Bali', -8.65, 115.22],
  ['Banjarmasin', 'Kalimantan Selatan', -3.32, 114.59],
  ['Cirebon', 'Jawa Barat', -6.73, 108.55],
  ['Manado', 'Sulawesi Utara', 1.47, 124.84],
  ['Medan', 'Sumatera Utara', 3.59, 98.67],
  ['Mataram', 'Nusa Tenggara Barat', -8.58, 116.1],
  ['Jayapura', 'Papua', -2.53, 140.72],
  ['Palembang', 'Sumatera Selatan', -2.98, 104.76],
  ['Surakarta', 'Jawa Tengah', -7.57, 110.83],
  ['Ternate', 'Maluku Utara', 0.79, 127.38],
  ['Banda Aceh', 'Aceh', 5.55, 95.32],
  ['Serang', 'Banten', -6.12, 106.15],
  ['Jakarta', 'DKI Jakarta', -6.2, 106.82],
].map(([city, province, latitude, longitude]) => ({ city, province, latitude, longitude }))

/**
 * Takes the province of each row in places and drops repeats through a Set, which keeps the order
 * of first appearance. Semarang and Surakarta both name Jawa Tengah, so the 22 rows give 21
 * provinces, with Jawa Tengah fifth, where Semarang puts it. Strings are compared exactly, so a
 * different spelling or a stray space in one row would add a second entry for the same province.
 * The list is built once, when the module loads, and doesn't follow later changes to places.
 */
export const provinces = [...new Set(places.map(place => place.province))]

/** People who are quoted in stories: made-up names. */
export const quoted = [
  'Suharyanto Wibisono', 'Marlina Tobing', 'Ketut Ardana', 'Siti Nurhaliyah', 'Yohanes Bere', 'Rahmat Effendy',
  'Tri Handayani', 'Amir Daeng Sila', 'Lilis Karmila', 'Gunawan Prasetyo', 'Yuliana Mofu', 'Bambang Sutejo',
  'Hesti Rahmawati', 'Simon Latuheru', 'Endang Srimulyani', 'Zulkifli Harun', 'Wayan Sukerta', 'Dorkas Yarangga',
  'Agus Purwoko', 'Nurlela Siregar', 'Teguh Wicaksono', 'Rosalina Kewa', 'Farid Muzakki', 'Sulastri Ningsih',
]
