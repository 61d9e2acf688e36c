import { seeded } from '../pictures/random.mjs'

const rows = [
  ['Cerita dari Stasiun', -6, 20, 'perjalanan'],
  ['Dapur yang Kuingat', -12, 9, 'dapur-ibu'],
  ['Surat untuk Kotaku', -70, -12, 'opini-kota'],
  ['Semester yang Panjang', -140, -90, 'kampus'],
]

/** A campaign's information stands in a story; its writers are ranked by points. */
export const createCampaigns = (clock, { stories, users }) =>
  rows.map(([title, start, end, plot], index) => {
    const id = `kampanye-${index + 1}`
    const story = stories.find(entry => entry.plot === plot)
    const random = seeded(id)
    const writers = random.shuffle(users).slice(0, 15)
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
