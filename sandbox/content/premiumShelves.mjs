import { cover } from './media.mjs'

/** Title, description, scene, and the slugs of the topics under which the catalogue lists the collection. */
const backlist = [
  [
    'Pasar Sebelum Subuh',
    'Siapa yang bekerja saat kota masih tidur.',
    'pasar',
    'harga-pangan usaha-kecil kabar-daerah',
  ],
  [
    'Garam di Lidah',
    'Tambak, musim, dan harga yang tak pernah pasti.',
    'pantai',
    'harga-pangan kabar-daerah resep-rumahan',
  ],
  [
    'Warung Tiga Generasi',
    'Resep yang diwariskan bersama utangnya.',
    'makanan',
    'usaha-kecil resep-rumahan keuangan-keluarga',
  ],
  [
    'Rel yang Hidup Lagi',
    'Menyusuri jalur kereta yang pernah ditutup.',
    'kereta',
    'transportasi-umum kabar-daerah jalan-jalan',
  ],
  [
    'Sawah Terakhir di Kota',
    'Petani yang bertahan di antara perumahan.',
    'sawah',
    'harga-pangan kabar-daerah usaha-kecil',
  ],
  [
    'Berangkat Pukul Lima',
    'Hidup para penglaju, dihitung dalam menit.',
    'jalan',
    'transportasi-umum keuangan-keluarga kabar-daerah',
  ],
  [
    'Guru dari Seberang',
    'Setahun mengajar di pulau tanpa sinyal.',
    'sekolah',
    'pendidikan kabar-daerah jalan-jalan',
  ],
  [
    'Dapur Akhir Bulan',
    'Makan enak ketika dompet menipis.',
    'rumah',
    'resep-rumahan keuangan-keluarga harga-pangan',
  ],
  [
    'Perahu Sekolah',
    'Sungai sebagai satu-satunya jalan ke kelas.',
    'sungai',
    'pendidikan transportasi-umum kabar-daerah',
  ],
  [
    'Kopi dari Lereng',
    'Dari kebun rakyat sampai ke cangkir.',
    'bukit',
    'usaha-kecil jalan-jalan kabar-daerah harga-pangan',
  ],
  [
    'Ongkos Menjadi Sarjana',
    'Apa yang dibayar keluarga untuk sebuah toga.',
    'gedung',
    'pendidikan keuangan-keluarga',
  ],
  [
    'Bekal dari Rumah',
    'Isi kotak makan anak di sepuluh kota.',
    'taman',
    'resep-rumahan pendidikan kabar-daerah',
  ],
  [
    'Terminal Tak Pernah Tidur',
    'Semalam bersama sopir dan pedagangnya.',
    'kotamalam',
    'transportasi-umum usaha-kecil kabar-daerah jalan-jalan',
  ],
  [
    'Kapal Perintis',
    'Dua minggu berlayar ke pulau terluar.',
    'laut',
    'transportasi-umum jalan-jalan kabar-daerah',
  ],
]

const slugOf = title => title.toLowerCase().replaceAll(' ', '-')

/**
 * Older premium collections, enough to fill the rows and pages of the catalogue. Their stories aren't marked as
 * premium, so the feeds don't fill up with premium cards.
 */
export function addPremiumShelves({ clock, collections, stories, topicsBySlug }) {
  const model = collections.find(({ category }) => category === 'LORVANTAPLUS')
  for (const [index, [title, description, scene, topicSlugs]] of backlist.entries()) {
    const slug = slugOf(title)
    const topics = topicSlugs.split(' ').map(topic => topicsBySlug.get(topic))
    const gathered = stories
      .filter(story => !story.isHidden && topics.some(topic => story.topics.includes(topic)))
      .slice(index, index + (index === 0 ? 14 : 4))
    const longAgo = clock.ago({ days: 60 + index })
    collections.push({
      ...model,
      ...{ id: String(4901 + index), slug, title, description, topics, gathered },
      isPinned: false,
      coverMedia: cover(scene, slug, title),
      ...{
        createdAt: longAgo,
        updatedAt: longAgo,
        firstStoryAddedAt: longAgo,
        lastStoryAddedAt: longAgo,
      },
      productInfo:
        index % 2
          ? { __typename: 'Product', id: `prod-${slug}`, objectID: slug, objectType: 'COLLECTION' }
          : null,
      briefSummary: null,
      pinnedStoryID: index === 0 ? gathered[6].id : null,
      videoDescriptionLink: '',
    })
  }
}
