import { createGallery } from './addOns.mjs'
import { slugOf } from './base62.mjs'
import { summary } from './collections.mjs'
import { bigQuote, documentOf, paragraph, title } from './document.mjs'
import { partner, picture, site } from './media.mjs'
import { newStory } from './stories.mjs'

/** Old stories at the end of all feeds: threads that have ended, and a long report. */
export function addArchive(content) {
  addThreads(content)
  addSaltReport(content)
}

/** Slug, title, description, scene, and the single entry of a thread that has only one. */
const threads = [
  ['gempa-teluk-biru', 'Gempa Teluk Biru', 'Dari guncangan pertama sampai warga pulang.', 'laut'],
  ['gerhana-matahari', 'Gerhana Matahari', 'Liputan dimulai saat gerhana tiba.', 'antariksa'],
  [
    'arus-balik',
    'Arus Balik',
    'Keadaan jalan, stasiun, dan pelabuhan sesudah libur panjang.',
    'jalan',
    'Antrean di gerbang tol mulai terurai',
  ],
  [
    'kebakaran-pasar-lama',
    'Kebakaran Pasar Lama',
    'Pemadaman dan nasib para pedagang.',
    'pasar',
    'Api padam setelah lima jam',
  ],
  [
    'final-bulu-tangkis',
    'Final Bulu Tangkis',
    'Angka demi angka dari gelanggang.',
    'gelanggang',
    'Ganda putri menang dua gim langsung',
  ],
  [
    'listrik-padam',
    'Listrik Padam di Tiga Kota',
    'Wilayah terdampak dan pemulihannya.',
    'kotamalam',
    'Aliran pulih di semua gardu',
  ],
  [
    'kereta-anjlok',
    'Kereta Barang Anjlok',
    'Perjalanan yang batal dan dialihkan.',
    'kereta',
    'Jalur selatan bisa dilalui lagi',
  ],
  [
    'kemarau-panjang',
    'Kemarau Panjang',
    'Sumur, sawah, dan jadwal truk air.',
    'sawah',
    'Hujan pertama turun di hulu',
  ],
]

function addThreads(content) {
  const { clock, collections, quickStories, videos, videoStories, audioStories } = content
  let serial = 0
  const addEntry = (collection, headline, text, more = {}) => {
    serial += 1
    const id = String(77_310_019 + serial * 613)
    const { blocks = [], ...own } = more
    quickStories.push({
      ...quickStories[0],
      id,
      slug: slugOf(headline, id),
      title: headline,
      description: text,
      document: documentOf(`quick-${id}`, [paragraph(text), ...blocks]),
      object: null,
      createdAt: new Date(
        Date.parse(collection.lastStoryAddedAt) - serial * 1_800_000,
      ).toISOString(),
      collection,
      topics: [],
      likeCount: serial * 3,
      ...own,
    })
  }

  const ended = threads.map(([slug, name, description, scene], index) => ({
    ...collections.find(({ category }) => category === 'RUNNING_NEWS'),
    id: String(4751 + index),
    slug,
    title: name,
    description,
    isPinned: false,
    highlightedMenus: [],
    coverMedia: picture(`${scene}-koleksi-${slug}`, { title: name }),
    createdAt: clock.ago({ days: 42 + index * 5 }),
    updatedAt: clock.ago({ days: 40 + index * 5 }),
    firstStoryAddedAt: clock.ago({ days: 42 + index * 5 }),
    lastStoryAddedAt: clock.ago({ days: 40 + index * 5 }),
    briefSummary: null,
    topics: [],
  }))
  collections.push(...ended)

  const [quake, empty] = ended
  Object.assign(empty, { firstStoryAddedAt: null, lastStoryAddedAt: null })
  const entries = quakeEntries(clock, videos)
  for (const entry of entries) addEntry(quake, ...entry)
  const leads = entries.map(([, leadText]) => ({ leadText }))
  quake.briefSummary = summary(clock, `koleksi-${quake.slug}`, 'COLLECTION', 'BRIEF', leads)
  quake.highlightedMenus = [
    ['Siaga bencana', '/topic/siaga-bencana'],
    ['Semua liputan', `${site}/breakingnews`],
    ['Donasi', `${partner}/donasi`],
  ].map(([label, url]) => ({ __typename: 'HighlightedMenu', title: label, url }))
  videoStories.find(video => video.title.startsWith('Sarapan bubur')).collection = quake
  audioStories.at(-1).collection = quake

  threads.forEach(([, , description, , headline], index) => {
    if (headline) addEntry(ended[index], headline, description)
  })
}

/** Entries of every kind, newest first. */
const quakeEntries = (clock, videos) => [
  [
    'Warga mulai pulang ke rumah',
    'Tenda terakhir di lapangan dibongkar sore ini.',
    { slug: 'kilat-video', object: videos[0] },
  ],
  [
    'Keterangan lengkap dari posko',
    'Kepala posko menjelaskan rencana perbaikan rumah.',
    {
      slug: 'kilat-sematan',
      object: { __typename: 'EmbedURL', url: 'https://www.youtube.com/watch?v=lrvContoh01' },
    },
  ],
  [
    'Nelayan kembali melaut',
    'Perahu pertama berangkat sebelum subuh.',
    { slug: 'kilat-kutipan', blocks: [bigQuote('Laut sudah tenang. Kami juga harus tenang.')] },
  ],
  [
    'Korban luka dirawat di tenda',
    'Dua puluh orang ditangani di halaman puskesmas.',
    {
      slug: 'kilat-mengganggu',
      object: picture('rumah-kilat-luka', { internalTags: ['IS_DISTURBING'] }),
    },
  ],
  [
    'Dermaga retak di dua tempat',
    'Kapal besar dialihkan ke pelabuhan utara.',
    {
      slug: 'kilat-galeri',
      object: createGallery('gal-dermaga', 'pantai', ['Sisi timur', 'Sisi barat']),
    },
  ],
  [
    'Kabar yang keliru',
    'Isinya sudah diralat.',
    { slug: 'kilat-dihapus', deletedAt: clock.ago({ days: 39 }) },
  ],
  [
    'Peta guncangan diterbitkan',
    'Enam kecamatan merasakan guncangan kuat.',
    {
      object: {
        __typename: 'EmbedURL',
        url: 'https://twitter.com/lorvanta/status/1500000000000000001',
      },
    },
  ],
  ['Air bersih tiba di Teluk Biru', 'Empat truk berkeliling sampai malam.'],
  ['Jembatan kecil ditutup sementara', 'Pejalan kaki masih boleh lewat bergantian.'],
  ['Sinyal telepon berangsur pulih', 'Dua menara sudah menyala dengan genset.'],
  ['Peringatan tsunami dicabut', 'Muka air laut tidak berubah selama dua jam.'],
  ['Warga pesisir naik ke bukit', 'Sirene berbunyi tiga menit setelah guncangan.'],
  ['Gempa kuat terasa di Teluk Biru', 'Guncangan berlangsung sekitar dua puluh detik.'],
]

const villages = ['Karanganyar', 'Pinggirpapas', 'Kaliori', 'Losarang', 'Talise', 'Kusamba', 'Jono']
const angles = [
  [
    'Musim Panen Garam Tiba di',
    'Petambak mengeruk petak pertama setelah sebelas hari tanpa hujan.',
  ],
  ['Gudang Garam Rakyat Penuh di', 'Karung menumpuk sampai atap, sementara pembeli belum datang.'],
  ['Anak Muda Kembali ke Tambak di', 'Mereka membawa terpal, timbangan, dan toko di internet.'],
  ['Kincir Angin Tua Masih Berputar di', 'Air laut tetap naik ke petak tanpa setetes solar.'],
  ['Harga Garam Dirundingkan di', 'Koperasi meminta harga dasar sebelum panen raya.'],
]

/**
 * The topic of a long report, with a summary and an audio story. One of its days has many stories, the others have one
 * each. Also adds a topic whose report is still empty.
 */
function addSaltReport(content) {
  const { clock, stories, topics, topicsBySlug, channels, publishers, writers } = content
  const salt = topicsBySlug.get('jejak-garam')
  salt.revisedSummary =
    'Garam rakyat dipanen dengan cara yang sama selama tiga generasi, tetapi harganya ditentukan jauh dari tambak. Liputan ini mengikuti sekarung garam dari petak pengeringan sampai meja makan.'
  content.audioStories[4].topics.unshift(salt)

  const name = 'Hutan yang Tersisa'
  const slug = 'hutan-yang-tersisa'
  const coverMedia = picture(`bukit-topik-${slug}`, { title: name })
  const description = 'Liputan ini sedang disiapkan.'
  topics.push({ ...salt, id: '389', slug, name, description, coverMedia, revisedSummary: '' })

  // A channel that is in no list, and can only be opened by its address.
  const smallChannel = { ...channels[0], id: '29', slug: 'pesisir', name: 'Pesisir' }
  content.unlistedChannels.push(smallChannel)

  const noon = Date.parse(`${clock.ago({ days: 20 }).slice(0, 10)}T05:00:00Z`)
  const crowded = 23
  angles
    .flatMap(([start, leadText]) => villages.map(village => [`${start} ${village}`, leadText]))
    .forEach(([headline, leadText], index) => {
      const id = String(26_100_000_007 + index * 7_919)
      const minutes = index < crowded ? index * 10 : (index - crowded + 1) * 1440
      stories.push(
        newStory(clock, {
          id,
          slug: slugOf(headline, id),
          title: headline,
          leadText,
          leadMedia: [picture(`pantai-garam-${index}`, { title: headline })],
          author: writers[1],
          publisher: publishers[0],
          channel: index < 2 ? smallChannel : channels[0],
          topics: [salt],
          publishedAt: new Date(noon - minutes * 60_000).toISOString(),
          readTimeInMinutes: 2,
          likeCount: 1,
          body: () => [title(headline), paragraph(leadText)],
        }),
      )
    })
}
