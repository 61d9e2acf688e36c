import { useApolloClient } from '@apollo/client/react'
import { use, useEffect, useState } from 'react'
import { cache } from '@/core/data/client/cache'
import {
  getUniqueEntries,
  type PagedFeedOptions,
  type PagedFeedSource,
  usePagedFeed,
} from '@/core/data/paging/usePagedFeed'
import type { CursorInfo, StoryCursor } from '@/core/data/types'
import { quickStoryFragment } from '@/core/records/quickStory'
import { pollingFragment } from '@/core/records/storyAddOn'
import { videoStoryFragment } from '@/core/records/video'
import { ReactionContext } from '@/features/comments/ReactionContext'
import { fetchReactions } from '@/features/comments/reimagined/fetchReactions'
import { type FeedCard, type FeedObject, feedCardRow } from './feedItems'

/** Milliseconds between two records that are written to the cache. Writing all of them at once would drop frames. */
const WRITE_INTERVAL = 50

/** An endless feed of the default interface's cards. */
export function useCardFeed<
  Data,
  Variables,
  Page extends { edges: { object: FeedObject | null }[]; cursorInfo: CursorInfo },
>({ query }: PagedFeedSource<Data, Variables>, options: PagedFeedOptions<Data, Variables, Page>) {
  const client = useApolloClient()
  const { isSignedIn } = use(ReactionContext)
  const [writtenIDs] = useState<string[]>([])
  // Passes only `query`. With the whole query class `usePagedFeed` would add its `defaultContext` to the requests.
  const feed = usePagedFeed<Data, Variables, Page>(
    { query },
    {
      ...options,
      onLaterPage({ edges }) {
        const cards = edges.flatMap(({ object }) => feedCardRow(object))
        // In a timeout, because together with the render of the new page this would block taps for too long.
        setTimeout(() => fetchReactions(client, cards.flatMap(toReactedObject), { isSignedIn }))
        writeCards(cards, writtenIDs)
      },
    },
  )

  const isLong = feed.pageCount > 1
  useEffect(() => {
    if (isLong) return () => releaseRecords(writtenIDs)
  }, [isLong, writtenIDs])

  return {
    ...feed,
    entries: clearRepeatedObjects<Page['edges'][number]>(feed.entries),
  }
}

/** A list of stories as the entries of a feed. */
export const toContents = (page: StoryCursor | null | undefined) =>
  page && { ...page, edges: page.edges.map(object => ({ object })) }

/**
 * A card that is published between the requests for two pages shifts an older card from the first page onto the second,
 * so that the older card would appear twice. A duplicate keeps its entry, with a null `object`, because tracking events
 * have the index in the whole feed.
 */
function clearRepeatedObjects<Entry extends { object: FeedObject | null }>(
  entries: readonly Entry[],
) {
  const firstIndexes = new Set(getUniqueEntries(entries).map(({ index }) => index))
  return entries.map((entry, index) =>
    firstIndexes.has(index) ? entry : { ...entry, object: null },
  )
}

function toReactedObject({ type, value }: FeedCard) {
  if (type === 'video') return []
  return { objectID: value.id, objectType: type === 'story' ? 'STORY' : 'QUICK_STORY' } as const
}

/**
 * Writes the records that other pages read from the cache, and the polls that votes update. Stories aren't written:
 * their page fetches them.
 */
export const writeCards = (cards: FeedCard[], writtenIDs?: string[]) =>
  writeOneByOne(cards.flatMap(toFragmentWrites), writtenIDs)

function writeOneByOne([record, ...others]: FragmentWrite[], writtenIDs: string[] = []) {
  if (!record) return
  setTimeout(() => {
    const reference = cache.writeFragment(record)
    if (reference) writtenIDs.push(reference.__ref)
    writeOneByOne(others, writtenIDs)
  }, WRITE_INTERVAL)
}

/**
 * Frees most of the memory that a long feed needs. The cache retains records that were written as fragments until they
 * are released, and memoizes the result of every read for a card.
 */
function releaseRecords(writtenIDs: string[]) {
  for (const id of writtenIDs.splice(0)) cache.release(id)
  cache.gc({ resetResultCache: true })
}

type FragmentWrite = Parameters<typeof cache.writeFragment>[0]

function toFragmentWrites({ type, value: data }: FeedCard): FragmentWrite[] {
  if (type === 'video') {
    return [{ fragment: videoStoryFragment, fragmentName: 'VideoStory', data }]
  }
  if (type === 'quick-story') {
    return [{ fragment: quickStoryFragment, fragmentName: 'QuickStory', data }]
  }
  return (data.storyAddOns ?? []).flatMap(({ object }) =>
    object?.__typename === 'Polling'
      ? [{ fragment: pollingFragment, fragmentName: 'Polling', data: object }]
      : [],
  )
}
