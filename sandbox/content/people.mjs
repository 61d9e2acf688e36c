import { logo, partner, picture } from './media.mjs'

/** Name, username, what they write about, and whether the account is verified. */
const writers = [
  [
    'Ratna Kusumadewi',
    'ratnakusuma',
    'Reporter kebencanaan. Lebih sering bangun karena gempa daripada karena alarm.',
    true,
  ],
  ['Bagas Wirayuda', 'bagaswira', 'Meliput parlemen dan kebijakan publik sejak 2014.', true],
  [
    'Dewi Anindita',
    'dewianindita',
    'Menulis soal pasar, dapur, dan harga yang menghubungkan keduanya.',
    true,
  ],
  [
    'Yosef Lamapaha',
    'yoseflama',
    'Reporter olahraga dari Larantuka. Percaya pada serangan balik.',
    true,
  ],
  ['Citra Maheswari', 'citramahes', 'Sains untuk orang yang dulu tidur di kelas fisika.', true],
  [
    'Hafiz Ramadhan Lubis',
    'hafizlubis',
    'Jurnalis ekonomi. Angka boleh rumit, kalimat jangan.',
    true,
  ],
  ['Ni Luh Suartini', 'niluhsuar', 'Jalan kaki, makan, mencatat. Denpasar.', false],
  ['Damar Setiaji', 'damarsetiaji', 'Penikmat mesin tua dan jalan yang sepi.', false],
  ['Fransiska Meok', 'siskameok', 'Guru SD di Ende yang menulis setelah koreksi ulangan.', false],
  ['Arman Palewai', 'armanpalewai', 'Nelayan paruh waktu, penulis sisanya.', false],
  [
    'Intan Purnamasari',
    'intanpurnama',
    'Ibu dua anak, editor buku anak, pemburu taman kota.',
    true,
  ],
  ['Rizky Alamsyah', 'rizkyalam', 'Menulis teknologi tanpa kata "revolusioner".', true],
  ['Maria Theodora Wanggai', 'theawanggai', 'Musik, film, dan kopi dari Jayapura.', false],
  ['Galih Pranowo', 'galihpranowo', 'Fotografer lepas. Semua foto diambil sebelum sarapan.', true],
  [
    'Sekar Arum Wulandari',
    'sekararum',
    'Peneliti tekstil dan kolektor kain yang belum dijahit.',
    false,
  ],
  [
    'Taufan Hidayatullah',
    'taufanhid',
    'Dokter umum. Menulis supaya antrean puskesmas lebih pendek.',
    true,
  ],
  ['Lestari Siahaan', 'lestarisiahaan', 'Pengajar sosiologi, penumpang bus antarkota.', false],
  ['Joko Santika', 'jokosantika', 'Petani cabai yang rajin mencatat hujan.', false],
  ['Aulia Rahmi Zein', 'auliazein', 'Mahasiswa tingkat akhir sejak tiga semester lalu.', false],
  ['Benediktus Rako', 'benrako', 'Cerita pendek dari kota kecil di ujung rel.', false],
  ['Wulan Sasmita', 'wulansasmita', 'Perencana keuangan keluarga. Anti utang konsumtif.', true],
  ['Ibnu Khairuddin', 'ibnukhair', 'Pesepeda harian, pengamat kota.', false],
  ['Putu Oka Wiguna', 'okawiguna', 'Juru masak. Resep selalu diuji dua kali.', true],
  [
    'Nadia Fitriyani',
    'nadiafitri',
    'Menulis tentang rumah, tanaman, dan hal-hal yang tumbuh pelan.',
    false,
  ],
]

/** Name, slug, description, kind of organisation, and whether the publisher is verified. */
const houses = [
  [
    'lorvantaNEWS',
    'lorvantanews',
    'Kabar terkini dari seluruh Indonesia, ditulis ringkas dan diperiksa dua kali.',
    'INTERNAL_LORVANTA',
    true,
  ],
  [
    'lorvantaBISNIS',
    'lorvantabisnis',
    'Ekonomi, pasar, dan uang keluarga.',
    'INTERNAL_LORVANTA',
    true,
  ],
  [
    'lorvantaBOLA',
    'lorvantabola',
    'Sepak bola dan olahraga lain yang kami cintai.',
    'INTERNAL_LORVANTA',
    true,
  ],
  [
    'lorvantaSAINS',
    'lorvantasains',
    'Sains dan teknologi dalam bahasa sehari-hari.',
    'INTERNAL_LORVANTA',
    true,
  ],
  ['lorvantaRASA', 'lorvantarasa', 'Resep, kedai, dan perjalanan.', 'INTERNAL_LORVANTA', true],
  [
    'Kabar Pesisir',
    'kabarpesisir',
    'Media warga dari kampung-kampung pantai.',
    'PRIVATELY_HELD',
    true,
  ],
  [
    'Suara Lereng',
    'suaralereng',
    'Berita dari kaki gunung, oleh warga kaki gunung.',
    'PARTNERSHIP',
    true,
  ],
  [
    'Harian Rel',
    'harianrel',
    'Transportasi umum dan kota yang dilaluinya.',
    'PRIVATELY_HELD',
    false,
  ],
  ['Pena Kampus', 'penakampus', 'Kabar dan gagasan dari perguruan tinggi.', 'EDUCATIONAL', false],
  [
    'Lini Hijau',
    'linihijau',
    'Lingkungan, energi, dan cara hidup yang lebih ringan.',
    'NON_PROFIT',
    true,
  ],
  [
    'Dapur Nusantara',
    'dapurnusantara',
    'Arsip rasa dari Sabang sampai Merauke.',
    'SELF_OWNED',
    true,
  ],
  ['Kala Sinema', 'kalasinema', 'Ulasan film, musik, dan panggung.', 'PRIVATELY_HELD', false],
]

export function createPeople(clock) {
  const users = writers.map(([name, username, aboutMe, isVerified], index) =>
    createUser(clock, { id: String(5100 + index), name, username, aboutMe, isVerified }),
  )
  const publishers = houses.map((house, index) =>
    createPublisher(String(710 + index), house, users),
  )
  const house = slug => publishers.find(publisher => publisher.slug === slug)
  // The sandbox serves these links. Those of the other publishers don't work.
  Object.assign(house('kabarpesisir'), {
    website: `${partner}/kabarpesisir?halaman=1&urut=baru`,
    facebookURL: `${partner}/facebook/kabarpesisir`,
    twitterURL: `${partner}/twitter/kabarpesisir`,
    instagramURL: `${partner}/instagram/kabarpesisir`,
  })
  Object.assign(house('kalasinema'), { organisation: null, facebookURL: '', twitterURL: '' })
  return { users, publishers }
}

/** A banned user who has written a few comments, and has no profile picture. */
export const createBannedUser = clock =>
  createUser(clock, {
    id: '5199',
    name: 'Akun Terblokir',
    username: 'akunterblokir',
    status: 'BANNED',
    profilePictureMedia: null,
    aboutMe: '',
  })

export const createUser = (clock, { id, name, username, ...more }) => ({
  __typename: 'User',
  id,
  name,
  username,
  email: `${username}@surel.example`,
  emails: [],
  phone: `+62812555${id.padStart(4, '0')}`,
  emailVerified: true,
  phoneVerified: true,
  profilePictureMedia: picture(`potret-${username}`, { title: name, width: 800, height: 800 }),
  coverPictureMedia: picture(`bukit-sampul-${username}`),
  role: { __typename: 'UserRole', id: '3', name: 'Penulis', slug: 'author' },
  gender: 'NULL',
  status: 'ACTIVE',
  birthDate: '1991-04-12T00:00:00Z',
  isRecommended: false,
  isInternal: false,
  isVerified: false,
  isPasswordSet: true,
  profileMeter: 80,
  aboutMe: '',
  websiteURL: `https://penulis.example/${username.replace('.', '_')}`,
  blockedUserIDs: [],
  userTermsAndConditionsAgreement: {
    __typename: 'UserTermsAndConditionsAgreement',
    id: `agreement-${id}`,
    status: 'AGREED',
  },
  createdAt: clock.ago({ days: 900 }),
  updatedAt: clock.ago({ days: 20 }),
  deletedAt: null,
  ...more,
})

export function createPublisher(
  id,
  [name, slug, description, organisationType, isVerified],
  users,
) {
  const [chief, managing, ...desk] = users.filter((_, index) => index % 3 === Number(id) % 3)
  const board = [
    ['Pemimpin Redaksi', chief.name],
    ['Redaktur Pelaksana', managing.name],
    ['Tim Redaksi', desk.map(user => user.name).join(', ')],
  ]
  return {
    __typename: 'Publisher',
    id,
    name,
    slug,
    description,
    isVerified,
    isPremium: slug === 'linihijau',
    publisherGroupID: '0',
    enableToAutoEmbedStory: organisationType === 'INTERNAL_LORVANTA',
    avatarMedia: picture(`lambang-${slug}`, { title: name, width: 800, height: 800 }),
    logoMedia: logo(`logo-${slug}`, { title: name }),
    darkLogoMedia: logo(`logo-${slug}-gelap`, { title: name }),
    coverMedia: picture(`kota-sampul-${slug}`),
    facebookURL: `https://facebook.example/${slug}`,
    twitterURL: `https://twitter.example/${slug}`,
    instagramURL: `https://instagram.example/${slug}`,
    website: `https://${slug}.example`,
    email: `redaksi@${slug}.example`,
    enableGeneralPushNotificationForMember: true,
    enableSegmentedPushNotificationForMember: true,
    organisation: {
      __typename: 'Organisation',
      id: `org-${id}`,
      name,
      companyName: `PT ${name} Media Warga`,
      phone1: '(021) 555-0142',
      address: 'Jalan Kenanga Raya 17, Yogyakarta 55223',
      email: `halo@${slug}.example`,
      editorialInChief: chief.name,
      organisationType,
      editorialCompositions: board.map(([position, names], order) => ({
        __typename: 'EditorialComposition',
        id: `board-${id}-${order}`,
        organisationID: `org-${id}`,
        position,
        names,
        order,
      })),
    },
  }
}
