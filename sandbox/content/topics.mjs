import { logo, partner, picture } from './media.mjs'
import { createSocialMedia } from './promotions.mjs'

/** Slug, name, description, scene, and where the topic is promoted: "home", a channel's slug, or nowhere. */
const rows = [
  [
    'harga-pangan',
    'Harga Pangan',
    'Beras, cabai, telur: naik turunnya dan apa artinya untuk dapurmu.',
    'pasar',
    'home',
  ],
  [
    'liga-nusantara',
    'Liga Nusantara',
    'Jadwal, klasemen, dan cerita dari tribun.',
    'stadion',
    'home',
  ],
  [
    'gunung-sanggara',
    'Gunung Sanggara',
    'Perkembangan letusan Sanggara, dari pos pengamatan sampai dapur pengungsian.',
    'dapurumum',
    'home',
  ],
  [
    'kendaraan-listrik',
    'Kendaraan Listrik',
    'Uji jalan, pengisian daya, dan hitungan biayanya.',
    'jalan',
    'home',
  ],
  [
    'resep-rumahan',
    'Resep Rumahan',
    'Masakan yang bisa selesai sebelum lapar berubah jadi marah.',
    'makanan',
    'home',
  ],
  [
    'transportasi-umum',
    'Transportasi Umum',
    'Kereta, bus, kapal, dan kaki kita sendiri.',
    'kereta',
    'home',
  ],
  [
    'siaga-bencana',
    'Siaga Bencana',
    'Yang perlu diketahui sebelum, saat, dan setelah bencana.',
    'sungai',
    'news',
  ],
  [
    'kabar-daerah',
    'Kabar Daerah',
    'Cerita penting dari kota dan kampung di seluruh Indonesia.',
    'sawah',
    'news',
  ],
  [
    'pendidikan',
    'Pendidikan',
    'Kelas, guru, murid, dan hal-hal yang dipelajari di luar kelas.',
    'sekolah',
    'news',
  ],
  [
    'keamanan-digital',
    'Keamanan Digital',
    'Cara menjaga uang, data, dan ketenangan di internet.',
    'kotamalam',
    'tekno-sains',
  ],
  ['hukum', 'Hukum', 'Pasal, putusan, dan akibatnya bagi orang biasa.', 'gedung', 'politik'],
  [
    'parlemen',
    'Parlemen',
    'Apa yang dibahas wakil kita, diterjemahkan ke bahasa rumah.',
    'gedung',
    'politik',
  ],
  ['pilkada', 'Pilkada', 'Calon, program, dan cara memeriksa janji.', 'gedung', 'politik'],
  [
    'usaha-kecil',
    'Usaha Kecil',
    'Kisah dan hitungan para pemilik warung, bengkel, dan kedai.',
    'pasar',
    'bisnis',
  ],
  [
    'keuangan-keluarga',
    'Keuangan Keluarga',
    'Mengatur uang tanpa kehilangan akhir pekan.',
    'rumah',
    'bisnis',
  ],
  [
    'bulu-tangkis',
    'Bulu Tangkis',
    'Dari gelanggang kampung sampai podium.',
    'gelanggang',
    'bolanesia',
  ],
  ['lari', 'Lari', 'Program latihan, rute, dan sepatu yang tidak bohong.', 'taman', 'bolanesia'],
  [
    'kecerdasan-buatan',
    'Kecerdasan Buatan',
    'Yang bisa, yang belum, dan yang sebaiknya tidak.',
    'kotamalam',
    'tekno-sains',
  ],
  [
    'antariksa',
    'Antariksa',
    'Bintang, roket, dan orang-orang yang sering mendongak.',
    'antariksa',
    'tekno-sains',
  ],
  [
    'sains-sehari-hari',
    'Sains Sehari-hari',
    'Pertanyaan anak kecil yang sulit dijawab orang dewasa.',
    'taman',
    'tekno-sains',
  ],
  [
    'kedai-dan-kaki-lima',
    'Kedai & Kaki Lima',
    'Tempat makan yang layak ditempuh dengan hujan.',
    'makanan',
    'food-travel',
  ],
  [
    'jalan-jalan',
    'Jalan-jalan',
    'Rute, biaya, dan hal yang jarang masuk brosur.',
    'pantai',
    'food-travel',
  ],
  ['film', 'Film', 'Ulasan tanpa bocoran.', 'panggung', 'hiburan'],
  ['musik', 'Musik', 'Album baru, panggung kecil, dan lagu yang menempel.', 'panggung', 'hiburan'],
  ['hidup-sehat', 'Hidup Sehat', 'Tidur, makan, bergerak, dan menolak mitos.', 'taman', 'keluarga'],
  [
    'rumah-dan-taman',
    'Rumah & Taman',
    'Ruang kecil, tanaman keras kepala, dan ide akhir pekan.',
    'rumah',
    'keluarga',
  ],
  ['cerita-pembaca', 'Cerita Pembaca', 'Ditulis oleh kamu, dipilih oleh redaksi.', 'bukit', null],
  [
    'galeri-foto',
    'Galeri Foto',
    'Peristiwa yang lebih baik dilihat daripada diceritakan.',
    'kota',
    null,
  ],
  ['lorvanta-video', 'Video', 'Semua video story dalam satu tempat.', 'panggung', null],
  ['polling-lorvanta', 'Polling', 'Satu pertanyaan, ribuan jawaban pembaca.', 'gedung', null],
]

export function createTopics(clock) {
  const topics = rows.map(([slug, name, description, scene, promotedOn], index) =>
    createTopic(clock, { id: String(301 + index), slug, name, description, scene, promotedOn }),
  )
  return [...topics, ...premiumTopics(clock), ...pickedTopics(clock)]
}

export const createTopic = (clock, { scene, ...more }) => ({
  __typename: 'Topic',
  isActive: true,
  isPrivate: false,
  isShowTopicCover: true,
  isPremium: false,
  isEditorsPick: false,
  coverMedia: picture(`${scene}-topik-${more.slug}`, { title: more.name }),
  audioStory: null,
  premiumAttributes: null,
  createdAt: clock.ago({ days: 200 }),
  ...more,
})

/** Topics with colours and pictures of their own. `fillPremiumTopics` adds their stories later. */
const premiumTopics = clock =>
  [
    [
      'piala-nusantara',
      'Piala Nusantara',
      'Semua pertandingan, semua cerita, satu halaman.',
      'stadion',
      ['#0b3d91', '#1fa2ff', '#08296b', '#ffffff'],
      'home',
    ],
    [
      'mudik-tenang',
      'Mudik Tenang',
      'Rute, jadwal, dan tempat istirahat yang layak dipercaya.',
      'jalan',
      ['#0f5132', '#57b894', '#0a3622', '#ffffff'],
      null,
    ],
    [
      'istimewa',
      'Liputan Istimewa',
      'Karya panjang yang dikerjakan pelan-pelan.',
      'bukit',
      ['#5a189a', '#c77dff', '#3c096c', '#ffffff'],
      null,
    ],
  ].map(([slug, name, description, scene, colors, promotedOn], index) => ({
    ...createTopic(clock, {
      id: slug === 'istimewa' ? 'topic-istimewa' : String(391 + index),
      slug,
      name,
      description,
      scene,
      promotedOn,
    }),
    isPremium: true,
    isPinned: slug !== 'istimewa',
    premiumAttributes: {
      __typename: 'PremiumTopicAttributes',
      primaryColor: colors[0],
      secondaryColor: colors[1],
      tertiaryColor: colors[2],
      fontColor: colors[3],
      enableLinks: true,
      enablePinnedStories: true,
      enableGalleryStories: true,
      enablePollingStories: true,
      enableVideoStories: true,
      enableSocialMediaWidget: true,
      showLogo: index === 0,
      showTitle: index !== 0,
      logoMedia: logo(`logo-topik-${slug}-gelap`, { title: name }),
      links: [
        { __typename: 'TopicLink', id: `${slug}-1`, title: 'Terbaru', path: '/newest' },
        { __typename: 'TopicLink', id: `${slug}-2`, title: 'Video', path: '/video-story' },
        { __typename: 'TopicLink', id: `${slug}-3`, title: 'Galeri', path: '/topic/galeri-foto' },
        { __typename: 'TopicLink', id: `${slug}-4`, title: 'Mitra', path: `${partner}/mitra` },
      ],
      pinnedStories: [],
      galleryStories: [],
      pollingStories: [],
      socialMediaWidget: null,
    },
  }))

const pickedTopics = clock =>
  [
    [
      'jejak-garam',
      'Jejak Garam',
      'Liputan mendalam tentang tambak, peluh, dan harga yang tidak pernah asin bagi pembelinya.',
      'pantai',
    ],
    [
      'kota-yang-tenggelam-pelan',
      'Kota yang Tenggelam Pelan',
      'Setahun mengikuti kampung yang turun tujuh sentimeter.',
      'sungai',
    ],
  ].map(([slug, name, description, scene], index) => ({
    ...createTopic(clock, {
      id: String(381 + index),
      slug,
      name,
      description,
      scene,
      promotedOn: null,
    }),
    isEditorsPick: true,
  }))

const plotsOfTopics = {
  'jejak-garam': ['pantai', 'laut', 'pangan'],
  'kota-yang-tenggelam-pelan': ['banjir', 'opini-kota'],
  'mudik-tenang': ['kereta', 'motor', 'perjalanan'],
  istimewa: ['sekolah', 'umkm'],
}

/**
 * Adds the topics in `plotsOfTopics` to the stories of their plots, and chooses the stories that premium topics show in
 * their own sections.
 */
export function fillPremiumTopics({ topics, stories }) {
  for (const topic of topics) {
    for (const story of stories) {
      if (plotsOfTopics[topic.slug]?.includes(story.plot)) story.topics.push(topic)
    }
  }
  // Lists hide the add-ons of stories without a publisher.
  const withAddOn = type =>
    stories.filter(({ publisher, storyAddOns }) => publisher && storyAddOns[0]?.addOnType === type)
  const polls = topics.find(({ slug }) => slug === 'polling-lorvanta')
  for (const story of withAddOn('POLLING')) story.topics.push(polls)
  topics
    .filter(({ isPremium }) => isPremium)
    .forEach((topic, index) => {
      Object.assign(topic.premiumAttributes, {
        pinnedStories: stories.filter(story => story.topics.includes(topic)).slice(0, 3),
        galleryStories: withAddOn('GALLERY').slice(index * 3, index * 3 + 4),
        pollingStories: withAddOn('POLLING').slice(index * 2, index * 2 + 3),
        socialMediaWidget: createSocialMedia(),
      })
    })
}
