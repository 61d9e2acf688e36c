/*
 * Builds the feeds out of four separate story lists. `contents` merges, filters and orders them, a
 * resolver may then reorder the result, and `page` cuts out the requested part before `mapEdges`
 * wraps each entry for the response. Reordering has to come before paging, since a page is a slice
 * of the final order.
 */
import { notFound } from '../apiError.mjs'
import { findBySlug } from '../findBySlug.mjs'
import { mapEdges, newestFirst, page, timeOf } from '../paging.mjs'
import { mixedFor } from './stories.mjs'

/**
 * Also used to match the `storyTypes` filter, so a type without a key here would drop out of
 * filtered feeds.
 */
const kinds = {
  Story: 'STORY',
  QuickStory: 'QUICK_STORY',
  VideoStory: 'VIDEO_STORY',
  AudioStory: 'AUDIO_STORY',
}

const feedItem = object => ({
  __typename: 'ContentFeedItem',
  objectID: object.id,
  objectType: kinds[object.__typename],
  object,
})

const content = object => ({ __typename: 'Content', object })

const readable = ['STORY', 'QUICK_STORY', 'VIDEO_STORY']

/** Everything that feeds can show, newest first, with a feed's filters applied. */
export function contents(world, { storyTypes, topicIDs, channelID, collectionID } = {}) {
  // An entry belongs to a collection either through its own `collection` or by being in
  // `gathered`, which is compared by identity.
  const gathered = world.collections.find(({ id }) => id === collectionID)?.gathered
  // No `topicIDs` means no filter, but an empty list becomes an empty set, which matches nothing.
  const topics = topicIDs && new Set(topicIDs)
  const entries = [
    ...world.stories,
    ...world.quickStories,
    ...world.videoStories,
    ...world.audioStories,
  ].filter(
    entry =>
      !entry.deletedAt &&
      !entry.isHidden &&
      (!storyTypes || storyTypes.includes(kinds[entry.__typename])) &&
      (!topics || entry.topics.some(({ id }) => topics.has(id))) &&
      (!channelID || entry.channel?.id === channelID) &&
      (!collectionID || entry.collection?.id === collectionID || gathered?.includes(entry)),
  )
  return newestFirst(entries)
}

/**
 * `inclusive`, because the app looks for the neighbours of an entry by that entry's own time, and expects the entry
 * itself to come first.
 */
const feedPage = (entries, args) =>
  mapEdges(page(entries, args, { inclusive: true, time: timeOf }), feedItem)

export const Query = {
  FindContentFeed(_source, args, { world }) {
    const entries = contents(world, args.filters ?? {})
    return feedPage(sorted(entries, args), args)
  },
  FindContentFeedByCollectionSlug(_source, args, { world }) {
    const collection = world.collections.find(({ slug }) => slug === args.collectionSlug)
    if (!collection) throw notFound('collection')
    const entries = sorted(contents(world, { collectionID: collection.id }), args)
    const isPinned = ({ id }) => id === collection.pinnedStoryID
    // The difference of two booleans is -1, 0 or 1, so the pinned story moves to the front.
    // Sorting is stable, so the others keep the order from `sorted`.
    if (args.sortType?.startsWith('PINNED')) entries.sort((a, b) => isPinned(b) - isPinned(a))
    return mapEdges(page(entries, args), feedItem)
  },
  FindPersonalisedContentFeed(_source, args, { world }) {
    // Audio stories are left out unless the request names its own types.
    const entries = contents(world, { storyTypes: args.filters?.storyTypes ?? readable })
    // The cut to 300 comes before paging, so no cursor can reach further.
    return mapEdges(page(mixedFor(args.userAliasID, entries).slice(0, 300), args), content)
  },
  FindChannelsWithRecentContents(_source, { cursorOption, contentCursorOption }, { world }) {
    // Two levels of paging: `cursorOption` picks the channels, and `contentCursorOption` applies
    // to each channel's contents alike.
    const { edges } = page(world.channels, cursorOption)
    return edges.map(channel => ({
      __typename: 'ChannelWithContents',
      channel,
      contents: mapEdges(
        page(
          contents(world, { channelID: channel.id, storyTypes: readable }),
          contentCursorOption ?? {},
        ),
        content,
      ),
    }))
  },
  FindQuickStoryBySlug: (_source, { slug }, { world }) => findBySlug(world.quickStories, slug),
  FindQuickStoryByID: (_source, { id }, { world }) =>
    world.quickStories.find(entry => entry.id === id),
}

export const QuickStory = {
  statistic: (story, _args, { world }) => world.statisticOf(story.id, 'QUICK_STORY'),
}

/**
 * Reverses in place, which is fine for the fresh arrays from `contents` but would disturb a stored
 * list. Ascending order needs the PAGE cursor type; with others the feed stays newest first.
 */
const sorted = (entries, { sortType, cursorType }) =>
  sortType?.endsWith('_ASC') && cursorType === 'PAGE' ? entries.reverse() : entries
