/*
 * Answers the searches for users, topics, publishers, collections and contents by looking for the
 * query as plain text in a few fields of each record. Matches are filtered first and paged
 * afterwards, so the counts in the page cover all matches.
 */
import { mapEdges, page, pageByOffset } from '../paging.mjs'
import { searchCollections } from './collections.mjs'
import { contents } from './feeds.mjs'

/**
 * The texts are joined with a space, so a match may run from one text into the next: "harga cabai"
 * is found with the title "Harga" and a description that begins with "cabai". An empty query
 * matches everything.
 */
const has = (query, ...texts) => texts.join(' ').toLowerCase().includes(query.trim().toLowerCase())

/** Sorts by date or by relevance. By relevance, entries with a match in their title come first. */
function searchContents(world, { query, sortType, filter }) {
  // A missing or different filter type finds no entry here and searches all three types.
  const types = { STORY: ['STORY'], VIDEO_STORY: ['VIDEO_STORY'] }[filter?.type] ?? [
    'STORY',
    'VIDEO_STORY',
    'QUICK_STORY',
  ]
  const found = contents(world, { storyTypes: types }).filter(entry =>
    has(
      query,
      entry.title,
      entry.leadText ?? entry.description ?? '',
      ...entry.topics.map(({ name }) => name),
    ),
  )
  if (sortType === 'PUBLISHED_AT_DESC') return found
  // The comparison only has the results -1, 0 and 1. Since sorting is stable, entries within each
  // group keep the order from contents().
  return [...found].sort((a, b) => Number(has(query, b.title)) - Number(has(query, a.title)))
}

export const Query = {
  SearchAllUsersV2: (_source, args, { world }) =>
    page(
      world.users.filter(user => !user.deletedAt && has(args.query, user.name, user.username)),
      args,
    ),
  SearchAllTopicsV2: (_source, args, { world }) =>
    page(
      world.topics.filter(topic => has(args.query, topic.name, topic.description)),
      args,
    ),
  SearchAllTopicsCMS: (_source, args, { world }) =>
    page(
      world.topics.filter(topic => has(args.query, topic.name)),
      args,
    ),
  SearchAllPublishersV2: (_source, args, { world }) =>
    page(
      world.publishers.filter(house => has(args.query, house.name, house.description)),
      args,
    ),
  SearchAllCollectionsV2: (_source, args, { world }) =>
    page(searchCollections(world, args.query, args.filter), args),
  // Paging comes before wrapping, because page() may read the publication time from the record,
  // which the wrapper doesn't have.
  SearchAllContents: (_source, args, { world }) =>
    mapEdges(pageByOffset(searchContents(world, args), args), object => ({
      __typename: 'Content',
      object,
    })),
  // Without a size, slice returns the whole list.
  FindTrendingSearch: (_source, { size }) =>
    [
      'gunung sanggara',
      'harga cabai',
      'jadwal kereta',
      'liga nusantara',
      'resep sup ikan',
      'gaji pertama',
      'hujan meteor',
      'mobil listrik',
      'banjir',
      'pilkada',
    ]
      .slice(0, size)
      .map(searchQuery => ({ __typename: 'TrendingSearch', searchQuery })),
}
