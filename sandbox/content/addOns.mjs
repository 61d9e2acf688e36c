import { seeded } from '../pictures/random.mjs'
import { picture } from './media.mjs'

/** Each row: the question and its choices. */
const polls = [
  [
    'Apa yang paling kamu andalkan saat bencana datang?',
    ['Tetangga', 'Posko resmi', 'Kabar di ponsel', 'Pengalaman sendiri'],
  ],
  [
    'Setuju jalan kota ditutup untuk kendaraan setiap Minggu pagi?',
    ['Setuju, tambah jamnya', 'Setuju, cukup begini', 'Tidak setuju'],
  ],
  [
    'Kalau harga cabai naik, apa yang kamu lakukan?',
    ['Tetap beli seperti biasa', 'Kurangi sambal', 'Tanam sendiri'],
  ],
  [
    'Siapa pemain terbaik pekan ini?',
    [
      'Kiper Bahari United',
      'Sayap kiri Persada Lereng',
      'Gelandang Nusa Raya',
      'Bek muda Tirta Kencana',
    ],
  ],
  [
    'Lebih suka belajar hal baru lewat apa?',
    ['Membaca', 'Menonton video', 'Mencoba langsung', 'Bertanya ke teman'],
  ],
  ['Perlukah sekolah menghapus pekerjaan rumah?', ['Perlu', 'Cukup dikurangi', 'Tidak perlu']],
  [
    'Menu sahur paling aman menurutmu?',
    ['Sayur bening dan telur', 'Sisa semalam', 'Roti dan pisang', 'Kopi saja'],
  ],
  ['Moda favorit untuk pulang kampung?', ['Kereta', 'Bus', 'Kapal', 'Motor']],
]

export const createPolls = clock =>
  polls.map((poll, index) =>
    createPoll(`pol-${index + 1}`, poll, {
      startsAt: clock.ago({ days: 2 }),
      endsAt: clock.ahead({ days: 5 + index }),
    }),
  )

export function createPoll(id, [question, choices], times) {
  const random = seeded(id)
  return {
    __typename: 'Polling',
    id,
    name: question,
    description: 'Pilih satu jawaban. Hasilnya terlihat setelah kamu memilih.',
    mediaID: null,
    ...times,
    questions: [
      {
        __typename: 'Question',
        id: `${id}-t1`,
        pollingID: id,
        detail: question,
        position: 1,
        choices: choices.map((detail, index) => ({
          __typename: 'Choice',
          id: `${id}-t1-p${index + 1}`,
          questionID: `${id}-t1`,
          detail,
          position: index + 1,
          stats: random.whole(12, 640),
        })),
      },
    ],
  }
}

/** `scene` is one for all pictures, or has a word for each. */
export function createGallery(id, scene, captions) {
  const scenes = scene.split(' ')
  return {
    __typename: 'Gallery',
    id,
    name: captions[0],
    description: captions.at(-1),
    galleryMedias: captions.map((caption, index) => ({
      __typename: 'GalleryMedia',
      caption,
      description: caption,
      media: picture(`${scenes[index % scenes.length]}-${id}-${index + 1}`, {
        title: caption,
        photographer: 'Galih Pranowo',
      }),
    })),
  }
}

const kinds = {
  Polling: 'POLLING',
  Gallery: 'GALLERY',
  Form: 'FORM',
  Recipe: 'RECIPE',
  LorvantaDerma: 'LORVANTADERMA',
  LiveBlog: 'LIVE_BLOG',
}

export const addOn = object => ({
  __typename: 'StoryAddOn',
  addOnType: kinds[object.__typename],
  object,
})

/** Gives some listed stories a gallery or a poll, so that feeds show every kind of card. */
export function attachAddOns(stories, polls) {
  stories.forEach((story, index) => {
    const scene = story.leadMedia[0].publicID.split('-')[0]
    const [caption] = [story.leadMedia[0].title]
    if (index % 9 === 4 && story.publisher) {
      const more = [
        'Suasana pagi',
        'Dari dekat',
        'Warga sekitar',
        'Menjelang sore',
        'Sisi lain',
        'Selesai',
      ]
      const length = index % 18 === 4 ? 6 : 4
      const captions = [caption, ...more].slice(0, length)
      story.storyAddOns = [addOn(createGallery(`gal-${story.id.slice(-5)}`, scene, captions))]
      story.topics = [...story.topics]
    }
    if (index % 31 === 7) {
      const poll = createOpinionPoll(story, polls[0])
      polls.push(poll)
      story.storyAddOns = [addOn(poll)]
    }
  })
}

/** A card shows only the choices, so they have to fit the story's title. */
function createOpinionPoll({ id, title }, { startsAt, endsAt }) {
  const choices = ['Penting untuk diketahui', 'Menarik, ditunggu lanjutannya', 'Biasa saja bagiku']
  const question = `Apa pendapatmu tentang “${title}”?`
  return createPoll(`pol-${id}`, [question, choices], { startsAt, endsAt })
}
