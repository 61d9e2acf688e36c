import { password } from './accounts.mjs'
import { slugOf } from './base62.mjs'
import { documentOf, paragraph, title } from './document.mjs'
import { newDraft, newSubmission, rejection } from './drafts.mjs'
import { picture } from './media.mjs'
import { createUser } from './people.mjs'
import { newStory } from './stories.mjs'

/**
 * Accounts of writers, with the same password as the readers. Both have drafts and published stories.
 *
 * | e-mail                    | who                                                                  |
 * |---------------------------|----------------------------------------------------------------------|
 * | pemula@lorvanta.example   | role "basic": is moderated, has one pending and two rejected stories |
 * | kolumnis@lorvanta.example | publishes without moderation                                         |
 */
const writers = [
  ['pemula', 'Nadia Pemula', { id: '4', name: 'Basic', slug: 'basic' }],
  ['kolumnis', 'Bagas Kolumnis', { id: '3', name: 'Penulis', slug: 'author' }],
]

const published = [
  [
    'Belajar Menawar dari Ibu di Pasar Pagi',
    'Harga pertama hanyalah salam pembuka, kata Ibu, dan salam harus dijawab.',
    'pasar',
  ],
  [
    'Mendaki Pelan-Pelan di Usia Empat Puluh',
    'Puncaknya tidak ke mana-mana, jadi kami berhenti di setiap warung.',
    'bukit',
  ],
]

const submitted = [
  [
    'Satu Minggu Tanpa Kendaraan Pribadi',
    'Tujuh hari, sebelas angkot, dan satu payung yang tertinggal entah di mana.',
    'kota',
  ],
  [
    'Sepuluh Warung Terenak Versi Saya',
    'Daftar ini disusun dengan perut kosong dan tanpa rasa malu sedikit pun.',
    'makanan',
    ['1', '2', '3', '4', '40'],
  ],
  [
    'Kenapa Kereta Pagi Selalu Penuh',
    'Saya menghitung penumpang di gerbong tiga selama sebulan penuh.',
    'kereta',
    ['2'],
  ],
]

export function addWriters(content) {
  for (const [index, [name, fullName, role]] of writers.entries()) {
    const email = `${name}@lorvanta.example`
    const phone = `+628120000010${index + 1}`
    const user = createUser(content.clock, {
      id: String(9101 + index),
      name: fullName,
      username: `${name}.menulis`,
      aboutMe: 'Menulis di sela-sela hari.',
      role: { __typename: 'UserRole', ...role },
      email,
      phone,
    })
    content.users.push(user)
    content.accounts.push({ email, phone, password, user })
    for (const [position, row] of published.entries()) {
      addStory(content, user, `${28_500_000_000 + Number(user.id) * 10 + position}`, row)
    }
  }
  addCommunityStory(content)
}

/** What the account "pemula" has submitted for moderation. */
export function addSubmissions(world) {
  const author = world.users.find(({ role }) => role.slug === 'basic')
  for (const [index, [name, leadText, scene, reasons]] of submitted.entries()) {
    const id = String(31_500_000 + index)
    const at = world.clock.ago({ days: 1 + index })
    const draft = newDraft(world, author, {
      id,
      title: name,
      leadText,
      channel: world.channels[0],
      leadMedia: [picture(`${scene}-kiriman-${index}`)],
      document: documentOf(`draf-${id}`, [title(name), paragraph(leadText)]),
      createdAt: at,
      updatedAt: at,
    })
    world.drafts.push(draft)
    world.submissions.push(
      newSubmission(`kiriman-${id}`, draft, { createdAt: at, ...(reasons && rejection(reasons)) }),
    )
  }
}

/** Adds a story that is in no feed. Its author's list has it, unless `isListedByAuthor` is false. */
function addStory(content, author, id, [name, leadText, scene], more) {
  const story = newStory(content.clock, {
    id,
    slug: slugOf(name, id),
    title: name,
    leadText,
    leadMedia: [picture(`${scene}-tayang-${id}`)],
    author,
    publisher: null,
    channel: content.channels[0],
    topics: [],
    publishedAt: content.clock.ago({ days: 9 }),
    readTimeInMinutes: 1,
    likeCount: 12,
    isHidden: true,
    isListedByAuthor: true,
    body: () => [title(name), paragraph(leadText)],
    ...more,
  })
  content.stories.push(story)
}

/** The story that the banner of "Konten Saya" links to. */
function addCommunityStory(content) {
  const row = [
    'Kenalan Lebih Dekat dengan Komunitas Teman lorvanta',
    'Setiap bulan kami berkumpul untuk saling membaca tulisan. Datanglah membawa satu draf.',
    'kota',
  ]
  addStory(content, content.writers[0], '28600000000', row, {
    slug: 'kenalan-lebih-dekat-dengan-komunitas-teman-lorvanta-creator-21V44iZPbxW',
    isListedByAuthor: false,
  })
}
