/*
 * Resolves the collection queries over the in-memory `world`. Lookups by slug or pin give one
 * entry or undefined, while the paged listings narrow an array and hand it to `page`. Both the
 * full listing and the search start from `searchCollections`, which puts the newest first. The
 * story count comes from `contents`, so it follows the same visibility rules as the feeds.
 */
import { newestFirst, page } from '../paging.mjs'
import { contents } from './feeds.mjs'

/**
 * An entry with both infos counts as PREMIUM and as PAID. A new `type` value needs a key here,
 * because `filter` throws when it gets undefined.
 */
const isOfType = {
  ALL: () => true,
  PREMIUM: ({ premiumInfo }) => Boolean(premiumInfo),
  PAID: ({ productInfo }) => Boolean(productInfo),
  REGULAR: ({ premiumInfo, productInfo }) => !premiumInfo && !productInfo,
}

export const searchCollections = (world, query, filter) =>
  newestFirst(world.collections).filter(
    ({ title, description, category }) =>
      `${title} ${description}`.toLowerCase().includes(query.toLowerCase()) &&
      (!filter?.category || category === filter.category),
  )

export const Query = {
  FindCollectionBySlug: (_source, { slug }, { world }) =>
    world.collections.find(entry => entry.slug === slug),
  FindPinnedCollection: (_source, { category }, { world }) =>
    world.collections.find(entry => entry.isPinned && entry.category === category),
  // Sorts a copy, because `sort` would reorder `world.collections` itself. The result is a list of
  // at most one entry.
  FindLatestCreatedOrUpdatedCollections: (_source, _args, { world }) =>
    [...world.collections].sort((a, b) => (a.updatedAt < b.updatedAt ? 1 : -1)).slice(0, 1),
  FindAllCollections: (_source, args, { world }) =>
    page(searchCollections(world, '', args.filter).filter(isOfType[args.type]), args),
  // Topics are matched by identity, so a collection must hold the same topic objects as
  // `world.topics`.
  FindAllCollectionTopics(_source, args, { world }) {
    const { topicIDs } = args.filter ?? {}
    const rows = world.topics
      .filter(topic => !topicIDs || topicIDs.includes(topic.id))
      .map(topic => ({
        __typename: 'CollectionTopic',
        topic,
        collections: world.collections.filter(
          ({ category, topics }) => category === 'LORVANTAPLUS' && topics.includes(topic),
        ),
      }))
      .filter(({ collections }) => collections.length > 0)
    const paged = page(rows, args)
    for (const row of paged.edges) {
      row.collections = page(row.collections, args.collectionCursorOption ?? {}).edges
    }
    return paged
  },
  SearchAllCollections: (_source, args, { world }) =>
    page(
      searchCollections(world, args.query).filter(
        ({ topics, category }) =>
          !args.topicID ||
          (category === 'LORVANTAPLUS' && topics.some(({ id }) => id === args.topicID)),
      ),
      args,
    ),
}

export const Collection = {
  storiesCount: (collection, _args, { world }) =>
    contents(world, { collectionID: collection.id }).length,
}
