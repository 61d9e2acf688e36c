import { plain } from './document.mjs'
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
]

export function createAudioStories(clock, { users, publishers, topicsBySlug }) {
  return rows.map(([title, caption, scene, topic], index) => ({
    __typename: 'AudioStory',
    id: `aud-${index + 1}`,
    title,
    createdAt: clock.ago({ hours: 3 + index * 19 }),
    latestPublishedAt: clock.ago({ hours: 3 + index * 19 }),
    caption: plain(`audio-${index}`, caption),
    author: users[index],
    publisher: publishers[index % 4],
    publishedAudio: {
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
