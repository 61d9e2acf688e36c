import { seeded } from '../pictures/random.mjs'
import { createGallery } from './addOns.mjs'
import { slugOf } from './base62.mjs'
import { documentOf, paragraph } from './document.mjs'
import { picture } from './media.mjs'

/**
 * Slug of the running news or null, title, text, and the scene of the attached picture. "galeri:" before a scene for
 * each picture attaches a gallery, null attaches nothing.
 */
const rows = [
  [
    'letusan-gunung-sanggara',
    'Kolom abu terlihat lagi pukul 06.12',
    'Tingginya sekitar 900 meter, condong ke barat daya. Warga di lereng selatan diminta tetap memakai masker.',
    'hujanabu',
  ],
  [
    'letusan-gunung-sanggara',
    'Jalur timur dibuka untuk kendaraan bantuan',
    'Truk air bersih dan selimut bisa lewat sampai pukul 17.00. Kendaraan pribadi tetap diminta memutar.',
    'jalan',
  ],
  [
    'letusan-gunung-sanggara',
    'Dapur umum butuh gas dan telur',
    'Relawan di balai desa memasak untuk tiga waktu makan. Bantuan bisa diantar langsung ke posko utama.',
    'galeri:dapurumum posko hujanabu dapurumum posko',
  ],
  [
    'letusan-gunung-sanggara',
    'Sekolah di tiga desa diliburkan besok',
    'Kegiatan belajar diganti tugas di rumah sampai udara membaik.',
    null,
  ],
  [
    'letusan-gunung-sanggara',
    'Gempa dangkal menurun sejak tengah malam',
    'Pos pengamatan mencatat enam kali gempa, turun dari 31 kali sehari sebelumnya.',
    'gunungapi',
  ],
  [
    'banjir-musim-ini',
    'Pompa kelima menyala di terminal lama',
    'Genangan turun 15 sentimeter dalam dua jam. Bus antarkota sementara berangkat dari halte selatan.',
    'sungai',
  ],
  [
    'banjir-musim-ini',
    'Listrik di dua kelurahan sudah kembali',
    'Petugas memeriksa gardu satu per satu sebelum aliran dinyalakan. Periksa stopkontak yang sempat terendam.',
    'kotamalam',
  ],
  [
    'banjir-musim-ini',
    'Perahu karet disiagakan di jembatan kecil',
    'Warga yang perlu diantar ke puskesmas bisa memanggil petugas berompi oranye.',
    'laut',
  ],
  [
    'sidang-anggaran',
    'Rapat diskors sampai pukul dua siang',
    'Tiga pasal masih dibahas: bantuan sekolah, subsidi pupuk, dan dana jalan desa.',
    'gedung',
  ],
  [
    'sidang-anggaran',
    'Dana jalan desa disepakati',
    'Besarannya naik sembilan persen. Rinciannya dibacakan setelah makan siang.',
    'gedung',
  ],
  [
    'liga-pekan-ini',
    'Gol! Bahari United 1–0 Nusa Raya',
    'Tendangan voli menit ke-23. Kiper sempat menyentuh bola, tetapi terlalu keras.',
    'stadion',
  ],
  [
    'liga-pekan-ini',
    'Turun minum: masih 1–0',
    'Nusa Raya menguasai bola lebih lama, Bahari United lebih berbahaya.',
    null,
  ],
  [
    'liga-pekan-ini',
    'Hujan deras, pertandingan kedua mundur 30 menit',
    'Lapangan tergenang di sisi utara. Panitia menyapu air dengan papan kayu.',
    'stadion',
  ],
  [
    null,
    'Bulan besar malam ini terlihat pukul 18.40',
    'Cari langit timur yang tidak terhalang gedung. Tidak perlu teropong.',
    'antariksa',
  ],
  [
    null,
    'Pasar subuh pindah ke sisi barat alun-alun',
    'Perbaikan drainase berlangsung dua pekan. Lapak sayur buka pukul tiga pagi seperti biasa.',
    'pasar',
  ],
  [
    null,
    'Kapal sore tetap berangkat',
    'Gelombang satu meter, aman untuk kapal besar. Perahu kecil disarankan menunggu besok.',
    'laut',
  ],
  [
    null,
    'Hari ini hujan turun lebih cepat',
    'Bawa payung sebelum pukul tiga. Angin dari barat cukup kencang di jembatan.',
    'kota',
  ],
  [
    null,
    'Kereta terakhir ditambah sampai akhir pekan',
    'Berangkat pukul 23.15 untuk penonton konser. Tarif tidak berubah.',
    'kereta',
  ],
  [
    null,
    'Antrean imunisasi pagi ini pendek',
    'Puskesmas buka sampai pukul 12.00. Bawa buku kesehatan anak.',
    null,
  ],
  [
    null,
    'Festival layang-layang dimulai pukul empat',
    'Ada 120 peserta dari sembilan kota. Penonton diminta tidak parkir di bahu jalan.',
    'pantai',
  ],
]

export function createQuickStories(
  clock,
  { publishers, users, channels, collections, topicsBySlug, videos },
) {
  return rows.map(([collectionSlug, title, text, attached], index) => {
    const id = String(88_410_077 + index * 613)
    const random = seeded(`quick ${id}`)
    const collection = collections.find(({ slug }) => slug === collectionSlug) ?? null
    const topic = topicsBySlug.get(collectionSlug ? 'siaga-bencana' : 'kabar-daerah')
    return {
      __typename: 'QuickStory',
      id,
      slug: slugOf(title, id),
      title,
      description: text,
      hideTitle: index % 7 === 6,
      deletedAt: null,
      document: documentOf(`quick-${id}`, [paragraph(text)]),
      author: random.pick(users),
      publisher: index % 5 === 4 ? null : publishers[0],
      object: attach(attached, id, title, videos),
      createdAt: clock.ago({ minutes: 14 + index * 53 }),
      collection,
      topics: collection?.topics.length ? collection.topics : [topic],
      channel: channels[0],
      likeCount: random.whole(0, 240),
    }
  })
}

function attach(what, id, title, videos) {
  if (!what) return null
  const [kind, scene] = what.split(':')
  if (kind === 'video') return videos[Number(scene)]
  if (kind === 'galeri') {
    return createGallery(`gal-${id}`, scene, [
      title,
      'Menjelang siang',
      'Sore hari',
      'Relawan bergantian',
      'Malam di posko',
    ])
  }
  return picture(`${kind}-kilat-${id}`, { title })
}
