import { newestFirst } from '../graphql/paging.mjs'
import { documentOf } from './document.mjs'
import { cover, picture, sitePage } from './media.mjs'

/** Slug, title, description, scene, and the plots whose stories belong to the collection. */
const runningNews = [
  [
    'letusan-gunung-sanggara',
    'Letusan Gunung Sanggara',
    'Perkembangan terbaru letusan Sanggara: status, jalur evakuasi, dan kabar dari posko.',
    'gunungapi',
    ['gunung'],
  ],
  [
    'banjir-musim-ini',
    'Banjir Musim Hujan',
    'Titik genangan, jalan yang ditutup, dan cara membantu warga terdampak.',
    'sungai',
    ['banjir'],
  ],
  [
    'sidang-anggaran',
    'Sidang Anggaran Negara',
    'Dari ruang rapat ke dapur rumah: apa yang berubah dalam anggaran tahun depan.',
    'gedung',
    ['parlemen', 'anggaran'],
  ],
  [
    'liga-pekan-ini',
    'Liga Nusantara Pekan Ini',
    'Skor, gol, dan cerita dari pinggir lapangan, diperbarui sepanjang hari.',
    'stadion',
    ['liga'],
  ],
  [
    'pilkada-serentak',
    'Pemilihan Kepala Daerah',
    'Calon, jadwal, dan janji yang perlu diingat.',
    'gedung',
    ['pilkada'],
  ],
]

const premium = [
  [
    'di-balik-harga-beras',
    'Di Balik Harga Beras',
    'Lima bagian tentang perjalanan sebutir beras, dari sawah sampai kasir.',
    'sawah',
    ['pangan', 'umkm'],
  ],
  [
    'kota-tanpa-trotoar',
    'Kota Tanpa Trotoar',
    'Mengapa berjalan kaki di kota kita terasa seperti olahraga ekstrem.',
    'kota',
    ['opini-kota', 'kereta'],
  ],
  [
    'penjaga-laut-terakhir',
    'Penjaga Laut Terakhir',
    'Kisah kampung yang menutup lautnya sendiri supaya ikan kembali.',
    'laut',
    ['laut', 'pantai'],
  ],
  [
    'sekolah-di-ujung-jalan',
    'Sekolah di Ujung Jalan',
    'Tujuh sekolah, tujuh cara bertahan.',
    'sekolah',
    ['sekolah'],
  ],
  [
    'uang-dan-kita',
    'Uang dan Kita',
    'Seri keuangan keluarga untuk yang gajinya pas-pasan.',
    'toko',
    ['uang', 'waspada'],
  ],
  [
    'rasa-yang-hampir-hilang',
    'Rasa yang Hampir Hilang',
    'Memburu resep tua sebelum juru masaknya berhenti.',
    'makanan',
    ['resep', 'kakilima'],
  ],
  [
    'langit-di-atas-kita',
    'Langit di Atas Kita',
    'Panduan melihat bintang dari halaman rumah.',
    'antariksa',
    ['antariksa'],
  ],
  [
    'tubuh-yang-lelah',
    'Tubuh yang Lelah',
    'Tidur, makan, bergerak: apa kata penelitian terbaru.',
    'taman',
    ['sehat', 'keluarga'],
  ],
  [
    'menuju-lereng',
    'Menuju Lereng',
    'Catatan perjalanan ke sebelas kampung di kaki gunung.',
    'bukit',
    ['gunungwisata', 'gunung'],
  ],
  [
    'mesin-masa-depan',
    'Mesin Masa Depan',
    'Mobil listrik, kecerdasan buatan, dan pekerjaan yang berubah.',
    'pabrik',
    ['listrik', 'gawai'],
  ],
]

const coverless = ['pilkada-serentak', 'tubuh-yang-lelah']

export function createCollections(clock, stories, topicsBySlug) {
  const claimed = new Set()
  const create = category => (row, index) => {
    const [slug, title, description, scene, plots] = row
    const members = stories
      .filter(story => plots.includes(story.plot) && !claimed.has(story))
      .slice(0, category === 'RUNNING_NEWS' ? 9 : 6)
    const isPremium = category === 'LORVANTAPLUS'
    const collection = {
      __typename: 'Collection',
      id: `${isPremium ? 48 : 47}${String(index + 1).padStart(2, '0')}`,
      slug,
      title,
      description,
      category,
      isPinned: index === 0,
      highlightedMenus: isPremium ? [] : highlights(slug),
      coverMedia: coverless.includes(slug)
        ? null
        : isPremium
          ? cover(scene, slug, title)
          : picture(`${scene}-koleksi-${slug}`, { title }),
      createdAt: clock.ago({ days: slug === 'uang-dan-kita' ? 2 : 30 + index }),
      updatedAt: clock.ago({ minutes: 20 + index * 45 }),
      firstStoryAddedAt: members.at(-1)?.publishedAt ?? clock.ago({ days: 4 }),
      lastStoryAddedAt: members[0]?.publishedAt ?? clock.ago({ days: 3 + index }),
      productInfo:
        isPremium && index % 2 === 1
          ? { __typename: 'Product', id: `prod-${slug}`, objectID: slug, objectType: 'COLLECTION' }
          : null,
      premiumInfo: isPremium
        ? { __typename: 'PremiumInfo', setPremiumAt: clock.ago({ days: 30 }) }
        : null,
      briefSummary: summary(clock, `koleksi-${slug}`, 'COLLECTION', 'BRIEF', members),
      pinnedStoryID: null,
      videoDescriptionLink: index === 1 ? 'https://www.youtube.com/watch?v=lrvContoh01' : '',
      topics: [...new Set(members.flatMap(story => story.topics))].slice(0, 2),
    }
    for (const story of members) {
      claimed.add(story)
      story.collection = collection
    }
    return collection
  }
  const collections = [
    ...runningNews.map(create('RUNNING_NEWS')),
    ...premium.map(create('LORVANTAPLUS')),
  ]
  const special = topicsBySlug.get('istimewa')
  if (special) collections.at(-2).topics = [special]
  return newestFirst(collections)
}

const highlights = slug => [
  {
    __typename: 'HighlightedMenu',
    title: 'Peta lokasi',
    url: sitePage('peta?id=5'),
  },
  {
    __typename: 'HighlightedMenu',
    title: 'Nomor penting',
    url: sitePage(`kontak?koleksi=${slug}`),
  },
]

/** A summary of the newest stories, put together from their lead texts. */
export function summary(clock, id, objectType, kind, stories) {
  const points = stories.slice(0, 3).map(story => story.leadText)
  if (points.length === 0) return null
  const markdown = points.map(point => `- ${point}`).join('\n')
  return {
    __typename: 'Summary',
    id: `ringkasan-${id}-${kind.toLowerCase()}`,
    objectType,
    kind,
    generatedSummary: points.join(' '),
    revisedSummary: '',
    generatedSummaryDocument: documentOf(`ringkasan-${id}-${kind}`, markdown, 'MARKDOWN'),
    revisedSummaryDocument: null,
    generatedAt: clock.ago({ minutes: 50 }),
    updatedAt: clock.ago({ minutes: 45 }),
  }
}
