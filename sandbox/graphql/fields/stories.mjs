/*
 * Answers the story feeds, headlines, digests and single story lookups. The usual path is
 * listed(), which drops deleted and hidden stories, then a filter and an order, and finally
 * page(), which expects the newest first when the cursor is a time. feed() builds such resolvers
 * while the module loads, so it and the filters handed to it must stand above Query. Helpers that
 * are called only during a request may stand below it.
 */
import { summary } from '../../content/collections.mjs'
import { seeded } from '../../pictures/random.mjs'
import { findBySlug } from '../findBySlug.mjs'
import { newestFirst, page } from '../paging.mjs'

/**
 * The filter returns a new array, so resolvers may sort or reverse the result in place without
 * changing world.stories.
 */
const listed = world => world.stories.filter(story => !story.deletedAt && !story.isHidden)

/** Sorts by popularity. The order is always the same, and differs from the order by date. */
const byLikes = stories => [...stories].sort((a, b) => b.likeCount - a.likeCount)

/** In random order, which changes every hour and differs between readers. */
export const mixedFor = (reader, list) => seeded(`${reader} ${new Date().getHours()}`).shuffle(list)

const isByUser = story => !story.publisher
/**
 * Channels are compared by reference, so a story must hold the same object as world.channels.
 * Without a channelID every story passes.
 */
const inChannel = (filters, { channels }) =>
  filters?.channelID
    ? story => story.channel === channels.find(channel => channel.id === filters.channelID)
    : () => true

/**
 * Makes a resolver for a newest-first feed. `filter` gets the story and the arguments of the
 * request, and `options` go to page(): with needsTime, a BEFORE or AFTER request without a cursor
 * fails.
 */
const feed =
  (filter, options) =>
  (_source, args, { world }) =>
    page(newestFirst(listed(world).filter(story => filter(story, args))), args, options)

/**
 * The cursor type is forced to PAGE because this list is sorted by likes, and time cursors need an
 * order by date. The 84 stories become 89 entries: at the indexes 24, 36, 48, 60 and 72 the story
 * from ten places earlier is inserted again, so story 14 reappears before story 24.
 */
const trending = (args, stories) =>
  page(withRepeats(byLikes(stories).slice(0, 84), 24), { ...args, cursorType: 'PAGE' })

/** Rankings change between two requests, so some stories appear again on a later page, as with the real server. */
const withRepeats = (stories, from) =>
  stories.flatMap((story, index) =>
    index >= from && index % 12 === 0 ? [stories[index - 10], story] : [story],
  )

export const Query = {
  FindStoryBySlug: (_source, { slug }, { world }) => findBySlug(world.stories, slug),
  ObtainStoryStatistics: (_source, { storyID, storyType }, { world }) =>
    world.statisticOf(storyID, storyType ?? 'STORY'),
  FindRelatedStories(_source, args, { world }) {
    const story = world.stories.find(({ id }) => id === args.storyID)
    const others = listed(world).filter(
      other => other !== story && other.channel === story?.channel,
    )
    return page(others, args)
  },
  // Skips the three most liked stories and offers the next ten.
  FindEmbeddableStoriesByUserAliasID: (_source, args, { world }) =>
    page(byLikes(listed(world)).slice(3, 13), args),
  // The shuffle comes before the cut, so the 300 stories are a random choice. Within the same hour
  // the seed stays the same, which keeps the pages of one reader consistent.
  GetPersonalisationFeed: (_source, args, { world }) =>
    page(mixedFor(args.aliasID, listed(world)).slice(0, 300), args),
  GetGlobalFeed: feed(() => true, { needsTime: true }),
  FindTrendingStories: (_source, args, { world }) =>
    trending(
      args,
      listed(world).filter(
        ({ topics }) => !args.topicID || topics.some(({ id }) => id === args.topicID),
      ),
    ),
  FindTrendingStoriesByChannelSlug: (_source, args, { world }) =>
    trending(
      args,
      listed(world).filter(({ channel }) => channel?.slug === args.channelSlug),
    ),
  FindTrendingUGCFeed: (_source, args, { world }) =>
    page(byLikes(listed(world).filter(isByUser).filter(inChannel(args.filters, world))), args),
  FindUGCFeed: feed(isByUser),
  FindMostCommentedStoryFeed: (_source, args, { world }) =>
    page(
      listed(world)
        .filter(inChannel(args.filters, world))
        .sort((a, b) => world.commentCount(b.id) - world.commentCount(a.id))
        .slice(0, 30),
      args,
    ),
  FindStoryFeedByTopicSlug: (_source, args, { world }) => {
    const day = args.publishedDate
    const stories = storiesOfTopic(listed(world), args.slug).filter(
      story => !day || dayOf(story) === day,
    )
    // Only numbered pages are reversed here. For time cursors page() chooses the direction itself
    // and needs the list newest first. Reversing in place is fine because `stories` is already a
    // filtered copy.
    return page(
      args.sortType === 'PUBLISHED_AT_ASC' && args.cursorType === 'PAGE'
        ? stories.reverse()
        : stories,
      args,
    )
  },
  FindStoryFeedByChannelSlug: feed((story, args) => story.channel?.slug === args.channelSlug, {
    needsTime: true,
  }),
  FindStoryFeedByPublisherID: feed((story, args) => story.publisher?.id === args.publisherID),
  FindStoryFeedByAuthorID(_source, args, { world }) {
    // These come straight from world.stories, so a story flagged isListedByAuthor appears on its
    // author's page even if isHidden keeps it out of listed(). They are appended at the end, which
    // is why the joined list is sorted again.
    const unlisted = world.stories.filter(story => story.isListedByAuthor && !story.deletedAt)
    const isWanted = story =>
      story.author.id === args.authorID && (!args.isUGCOnly || isByUser(story))
    return page(newestFirst([...listed(world), ...unlisted].filter(isWanted)), args)
  },
  FindReadHistoryByUserAliasID: (_source, args, { world }) =>
    page(withRepeats(listed(world).slice(5, 65), 12), args),
  FindAllStoriesAround(_source, args, { world }) {
    const { latitude, longitude, province } = args.filter
    // A story is near if it is in the same province or less than 2.5 degrees away, measured as a
    // straight line over latitude and longitude. Offsets of 1.5 and 2 give exactly 2.5 and are too
    // far. The check for `province` is needed because sameProvince treats two missing names as
    // equal.
    const near = story =>
      (province && sameProvince(story.province, province)) ||
      Math.hypot(story.locationLat - Number(latitude), story.locationLon - Number(longitude)) < 2.5
    return page(listed(world).filter(near), args)
  },
  FindAllStoriesByProvince: feed((story, args) => sameProvince(story.province, args.province)),
  /** The last headline has no story, as after a story was withdrawn. */
  FindAllActiveHeadlines(_source, args, { world }) {
    const headlines = byLikes(listed(world))
      .filter(({ channel }) => !args.channelSlug || channel?.slug === args.channelSlug)
      .slice(0, 6)
      .map(headlineOf)
    const lost = { __typename: 'Headline', storyID: '0', story: null }
    // A list of one or two headlines stays as it is. Six headlines become seven entries.
    return page(headlines.length > 2 ? [...headlines, lost] : headlines, args)
  },
  FindLatestDailyDigest: (_source, _args, { world }) => world.digests[0],
  FindDailyDigestByID(_source, { id }, { world }) {
    // The developer page opens this id.
    if (id === '1582974006') return { ...world.digests[0], id }
    return world.digests.find(entry => entry.id === id)
  },
  FindAllStoryPublishedDateByTopicSlug(_source, args, { world }) {
    const days = groupByDay(storiesOfTopic(listed(world), args.slug))
    const dates = [...days].map(([date, stories]) => ({ date, count: stories.length }))
    // These entries have only a `date`, which timeOf doesn't know, so page() is told where to find
    // the time.
    return page(args.sortType === 'PUBLISHED_AT_ASC' ? dates.reverse() : dates, args, {
      time: ({ date }) => date,
    })
  },
}

export const Story = {
  statistic: (story, _args, { world }) => world.statisticOf(story.id, 'STORY'),
  // A stored summary wins. Otherwise only stories whose id ends in 7 get a generated one, so both
  // cases, with and without a summary, occur.
  overviewSummary: (story, _args, { world }) =>
    story.overviewSummary ??
    (story.id.endsWith('7') ? summary(world.clock, story.id, 'STORY', 'OVERVIEW', [story]) : null),
}

/** The topic "galeri-foto" has every story with a photo gallery. */
export const storiesOfTopic = (stories, slug) =>
  stories.filter(
    story =>
      !story.isHidden &&
      (story.topics.some(topic => topic.slug === slug) ||
        (slug === 'galeri-foto' && story.storyAddOns[0]?.addOnType === 'GALLERY')),
  )

const headlineOf = story => ({
  __typename: 'Headline',
  storyID: story.id,
  coverMedia: story.leadMedia[0],
  story,
})

/**
 * Keeps only the letters a to z, so a display name and its slug compare as equal: "Jawa Barat" and
 * "jawa-barat" both become "jawabarat".
 */
const simple = name => name?.toLowerCase().replace(/[^a-z]/g, '')
const sameProvince = (own, wanted) => simple(own) === simple(wanted)

/** The day of the publication in Jakarta's time zone. */
const dayOf = ({ publishedAt }) => {
  // Adds seven hours and then reads the UTC date. A story published at 18:30 UTC on the 1st
  // becomes 01:30 on the 2nd and counts for the 2nd.
  const there = new Date(Date.parse(publishedAt) + 7 * 60 * 60 * 1000)
  return `${there.toISOString().slice(0, 10)}T00:00:00.000Z`
}

/**
 * A map keeps the order in which its keys were first added, so the days come in the order of the
 * stories. The resolver above relies on this when it reverses the dates.
 */
function groupByDay(stories) {
  const days = new Map()
  for (const story of stories) days.set(dayOf(story), [...(days.get(dayOf(story)) ?? []), story])
  return days
}
