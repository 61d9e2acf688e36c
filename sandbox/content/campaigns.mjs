import { seeded } from '../pictures/random.mjs'

const rows = [
  ['Cerita dari Stasiun', -6, 20, 'perjalanan'],
  ['Dapur yang Kuingat', -12, 9, 'dapur-ibu'],
  ['Surat untuk Kotaku', -70, -12, 'opini-kota'],
  ['Semester yang Panjang', -140, -90, 'kampus'],
  ['Pasar Sebelum Subuh', -20, 24, 'pangan'],
  ['Guru yang Tak Kulupa', -9, 27, 'sekolah'],
  ['Warung Pertama Kami', -15, 31, 'umkm'],
  ['Sehari di Atas Rel', -4, 35, 'kereta'],
  ['Laut di Halaman Rumah', -8, 38, 'laut'],
  ['Setelah Air Surut', -5, 42, 'banjir'],
  ['Dua Roda, Seribu Cerita', -3, 47, 'motor'],
  ['Pantai yang Belum Bernama', -2, 53, 'pantai'],
  ['Bekal dari Rumah', -2, 56, 'dapur-ibu'],
  ['Kota Sepuluh Tahun Lagi', 0, 60, 'opini-kota'],
]

/**
 * Each campaign is described in a story, and ranks its writers by points. Ratna, the first user, is twelfth in each.
 * The campaign that begins today has no scores yet.
 */
export const createCampaigns = (clock, { stories, users }) =>
  rows.map(([title, start, end, plot], index) => {
    const id = `kampanye-${index + 1}`
    const story = stories.find(entry => entry.plot === plot)
    const random = seeded(id)
    const others = random.shuffle(users.slice(1)).slice(0, 14)
    const writers = start === 0 ? [] : others.toSpliced(11, 0, users[0])
    return {
      __typename: 'Campaign',
      id,
      title,
      startAt: clock.ahead({ days: start }),
      endAt: clock.ahead({ days: end }),
      storyID: story.id,
      story,
      createdBy: users[0],
      updatedBy: users[0],
      createdAt: clock.ahead({ days: start - 5 }),
      updatedAt: clock.ahead({ days: start }),
      scores: writers.map((author, rank) => ({
        __typename: 'CampaignScore',
        authorID: author.id,
        author,
        rank: rank + 1,
        score: 980 - rank * 41 - random.whole(0, 30),
      })),
    }
  })
