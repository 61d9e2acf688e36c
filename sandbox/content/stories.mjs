import { seeded } from '../pictures/random.mjs'
import { slugOf } from './base62.mjs'
import { bullets, documentOf, paragraph, stored } from './document.mjs'
import { fill, fillHeadline, valuesFor } from './fill.mjs'
import { picture, site } from './media.mjs'
import { plots } from './plots/index.mjs'
import { composeBody } from './storyBody.mjs'

const firstID = 27_401_118_201
const rounds = 3
const photographers = ['Galih Pranowo', 'Ratna Kusumadewi', 'Arman Palewai', 'Dok. warga']

/**
 * Returns the stories, newest first. Each round creates one story from each headline of each plot, in random order, and
 * set in another place than in the other rounds.
 */
export function createStories(clock, { users, publishers, channels, topicsBySlug }) {
  const drafts = Array.from({ length: rounds }, (_, round) =>
    seeded(`round ${round}`).shuffle(
      plots.flatMap(plot =>
        plot.angles.map((angle, number) => ({
          plot,
          angle,
          turn: number + round * 7 + plot.id.length * 3,
        })),
      ),
    ),
  ).flat()
  const titles = new Set()
  const stories = drafts
    .map((entry, index) =>
      createStory(clock, entry, index, { users, publishers, channels, topicsBySlug }),
    )
    .filter(({ title }) => !titles.has(title) && titles.add(title))
  stories.forEach((story, index) => {
    story.related = stories.find(
      (other, place) => place > index && other !== story && other.channel === story.channel,
    )
  })
  return stories
}

function createStory(
  clock,
  { plot, angle, turn },
  index,
  { users, publishers, channels, topicsBySlug },
) {
  const id = String(firstID + index * 7_919)
  const random = seeded(id)
  const values = valuesFor(plot.slots, random, turn)
  const title = fillHeadline(angle[0], values)
  const leadText = fill(angle[1], values)
  const slug = slugOf(title, id)
  const at = clock.ago({ minutes: 9 + index * 21 + random.whole(0, 12) })
  const leadMedia = picture(`${plot.scene}-${slug.slice(-6)}`, {
    title: fill(random.pick(plot.captions), values),
    photographer: random.pick(photographers),
    locationName: values.kota,
  })
  const houses = publishers.filter(house => plot.houses?.includes(house.slug))
  const author = random.pick(
    plot.writers ? users.filter(user => plot.writers.includes(user.username)) : users,
  )
  return newStory(clock, {
    id,
    plot: plot.id,
    slug,
    title,
    leadText,
    leadMedia: [leadMedia],
    author,
    publisher: houses.length > 0 ? random.pick(houses) : null,
    channel: channels.find(channel => channel.slug === plot.channel),
    topics: plot.topics.map(topic => topicsBySlug.get(topic)).filter(Boolean),
    publishedAt: at,
    locationName: values.kota,
    locationLat: values.place.latitude,
    locationLon: values.place.longitude,
    province: values.place.province,
    readTimeInMinutes: random.whole(2, 6),
    likeCount: random.whole(3, 900),
    body: story =>
      composeBody({
        plot,
        values,
        slug,
        storyTitle: title,
        leadText,
        leadMedia,
        gallery: story.storyAddOns.map(({ object }) => object).find(isGallery),
        related: story.related && {
          title: story.related.title,
          address: `${site}${pathOf(story.related)}`,
        },
      }),
  })
}

const isGallery = ({ __typename }) => __typename === 'Gallery'

export const pathOf = story => `/${story.publisher?.slug ?? story.author.username}/${story.slug}`

/** A story with all fields that lists need. Its body is only created when the story is opened. */
export function newStory(clock, { body, publishedAt = clock.ago({ minutes: 1 }), ...more }) {
  const { id, author, publisher, title, leadText } = more
  let document
  const story = {
    __typename: 'Story',
    authorID: author.id,
    publisherID: publisher?.id ?? '0',
    customTitle: title,
    customDescription: leadText,
    metaDescription: leadText,
    metaKeyword: '',
    createdAt: publishedAt,
    updatedAt: publishedAt,
    publishedAt,
    deletedAt: null,
    deletionInfo: null,
    source: publisher ? 'MAGNETIC' : 'UGC',
    isAgeRestrictedContent: false,
    isDisableComment: false,
    isDisableLike: false,
    isDisableShare: false,
    isPrivate: false,
    isShowOnWeb: true,
    isShowOnApp: true,
    isCleanView: false,
    isSnackable: false,
    storyAddOns: [],
    internalTags: [],
    editors: [],
    reporters: [],
    sponsor: null,
    headline: null,
    collection: null,
    productInfo: null,
    overviewSummary: null,
    enableAutoEmbed: Boolean(publisher),
    publishedRevisionID: `${id}1`,
    draftRevisionID: `${id}1`,
    ...more,
  }
  Object.defineProperty(story, 'contentPublish', {
    enumerable: true,
    configurable: true,
    get: () => (document ??= documentOf(id, body(story))),
    set: value => {
      document = value
    },
  })
  return story
}

/** Daily digests of five stories, with a few lines on each. */
export const createDigests = (clock, stories) =>
  [0, 1, 2].map(day => ({
    __typename: 'DailyDigest',
    id: `ringkasan-harian-${new Date(clock.now - day * 86_400_000).toISOString().slice(0, 10)}`,
    createdAt: clock.ago({ hours: 3 + day * 24 }),
    stories: stories.slice(day * 5, day * 5 + 5).map(story => ({
      __typename: 'DailyDigestStory',
      content: stored([
        paragraph(story.leadText),
        bullets([
          `Dilaporkan oleh **${story.author.name}**.`,
          `Kabar lainnya ada di [${story.channel.name}](${site}/channel/${story.channel.slug}).`,
        ]),
      ]),
      story,
    })),
  }))
