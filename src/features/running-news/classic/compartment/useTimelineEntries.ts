import type { ContentFeedCursor, ContentFeedItem } from '@/core/data/types'
import { useFindContentFeedByCollectionSlugQuery } from '../../operations/FindContentFeedByCollectionSlugQuery'
import {
  getFeedCursor,
  type ThreadStory,
  useFindPrevNextContentFeedByCollectionSlug,
} from '../../useFindPrevNextContentFeedByCollectionSlug'
import { useOnRefresh } from './useOnRefresh'

type Entry = NonNullable<ContentFeedItem['object']> | ThreadStory

export const TIMELINE_LENGTH = 3

interface Options {
  /** No query is sent until this is set. */
  collectionSlug?: string | null
  story?: ThreadStory | null
  isRefreshing?: boolean
}

/** The newest entries of a thread, or those around the story that the reader has open. Newest first. */
export function useTimelineEntries({ collectionSlug, story, isRefreshing }: Options) {
  const neighbours = useFindPrevNextContentFeedByCollectionSlug({ collectionSlug, story })
  const { nextContentFeed: next, prevContentFeed: prev } = neighbours.data ?? {}
  const isWaiting = !collectionSlug || neighbours.loading
  const skip = isWaiting || Boolean(next && prev)
  const feed = useFindContentFeedByCollectionSlugQuery({
    variables: {
      collectionSlug: collectionSlug ?? '',
      ...(story
        ? {
            cursor: getFeedCursor(story),
            cursorType: prev ? 'BEFORE' : 'AFTER',
            size: 2,
            sortType: 'PUBLISHED_AT_ASC',
          }
        : {
            cursor: '1',
            cursorType: 'PAGE',
            size: TIMELINE_LENGTH,
            sortType: 'PUBLISHED_AT_DESC',
          }),
    },
    fetchPolicy: 'cache-and-network',
    skip,
  })
  useOnRefresh(isRefreshing, async () => {
    await neighbours.refetch()
    if (!skip) await feed.refetch()
  })

  const page = skip ? undefined : feed.data?.FindContentFeedByCollectionSlug
  const entries: Entry[] | undefined = story
    ? addSecondNeighbour([next ?? [], story, prev ?? []].flat(), page)
    : page?.edges.flatMap(({ object }) => object ?? [])
  return {
    entries,
    startsWithNewest: !story || includesAllOf(neighbours.newer, entries ?? []),
    loading: isWaiting || (feed.loading && !page),
  }
}

const includesAllOf = (page: ContentFeedCursor | null | undefined, entries: Entry[]) =>
  page?.cursorInfo?.hasMore === false &&
  page.edges.every(({ object }) => entries.some(({ id }) => id === object?.id))

/** A story at one end of its thread has only one neighbour, so this adds a second one on the same side. */
function addSecondNeighbour(entries: Entry[], page: ContentFeedCursor | null | undefined) {
  const neighbour = page?.edges.at(-1)?.object
  if (!neighbour || entries.some(({ id }) => id === neighbour.id)) return entries
  const side = page.cursorInfo?.cursorType
  if (side === 'AFTER') return [neighbour, ...entries]
  return side === 'BEFORE' ? [...entries, neighbour] : entries
}
