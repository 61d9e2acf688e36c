import { documentOf } from './document.mjs'
import { cdn, picture } from './media.mjs'

const rows = [
  [
    'Semalam di Pos Pengamatan',
    'Dua belas jam bersama orang yang mendengarkan gunung.',
    'gunungapi',
    'gunung-sanggara',
  ],
  [
    'Suara Pasar Sebelum Matahari',
    'Tawar-menawar, roda gerobak, dan radio tua.',
    'pasar',
    'harga-pangan',
  ],
  [
    'Kereta Terakhir ke Timur',
    'Cerita penumpang yang sengaja tidak tidur.',
    'kereta',
    'transportasi-umum',
  ],
  [
    'Surat untuk Guru Matematika',
    'Dibacakan oleh muridnya, dua puluh tahun kemudian.',
    'sekolah',
    'pendidikan',
  ],
  ['Peta Bintang Seorang Pelaut', 'Sebelum satelit, ada jari dan ingatan.', 'laut', 'antariksa'],
  [
    'Resep yang Tidak Pernah Ditulis',
    'Tiga perempuan, satu panci, banyak pendapat.',
    'makanan',
    'resep-rumahan',
  ],
  [
    'Sembilan Puluh Menit di Bangku Cadangan',
    'Pertandingan dari tempat yang paling sunyi.',
    'stadion',
    'liga-nusantara',
  ],
  [
    'Pengantar Tidur dari Kampung Bambu',
    'Suara air, angin, dan satu dongeng pendek.',
    'bukit',
    'hidup-sehat',
  ],
  [
    'Garam dari Tambak ke Meja',
    'Petambak garam bekerja dengan matahari, dan tahun ini matahari datang terlambat. Kami mengikuti satu karung garam dari tambak di pesisir utara, lewat tiga gudang dan dua pasar, sampai ke dapur sebuah warung soto, lalu menghitung siapa mendapat berapa di sepanjang jalan.',
    'pantai',
    'jejak-garam',
  ],
  ['Rekaman yang Masih Disunting', 'Segera bisa didengar.', 'gedung', 'film'],
  [
    'Bengkel yang Buka Sampai Subuh',
    'Kunci pas, kopi, dan pelanggan yang tersesat.',
    'jalan',
    'usaha-kecil',
  ],
  ['Lima Kilometer Pertama', 'Napas seorang pelari baru, direkam dari dekat.', 'taman', 'lari'],
  [
    'Sirene di Tepi Kali',
    'Satu kampung berlatih mengungsi dalam tujuh menit.',
    'sungai',
    'siaga-bencana',
  ],
  ['Pengamen Lampu Merah', 'Satu lagu harus selesai dalam sembilan puluh detik.', 'kota', 'musik'],
]

/** The index of an audio story without published audio. The API lists it, too, but the app must not show it. */
const UNPUBLISHED = 9

export function createAudioStories(clock, { users, publishers, topicsBySlug }) {
  return rows.map(([title, caption, scene, topic], index) => ({
    __typename: 'AudioStory',
    id: `aud-${index + 1}`,
    title,
    createdAt: clock.ago({ hours: 3 + index * 19 }),
    latestPublishedAt: clock.ago({ hours: 3 + index * 19 }),
    caption: documentOf(`audio-${index}`, caption, 'RAW'),
    author: users[index % users.length],
    publisher: publishers[index % 4],
    publishedAudio:
      index === UNPUBLISHED
        ? null
        : {
            __typename: 'Audio',
            id: `berkas-aud-${index + 1}`,
            duration: 24 + index,
            externalID: `aud-${index + 1}`,
            streamingURL: `${cdn}/files/lagu-${index + 1}.wav`,
          },
    coverMedia: picture(`${scene}-audio-${index + 1}`, { title }),
    topics: [topicsBySlug.get(topic)].filter(Boolean),
  }))
}
