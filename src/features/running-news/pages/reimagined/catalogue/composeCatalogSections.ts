import type { CollectionSimple, ContentFeedItem } from '@/core/data/types'
import {
  type FeedState,
  feedEnd,
  type LoadMoreItem,
} from '@/features/home/reimagined/composers/feedItems'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import type { SectionItem } from '@/shell/SectionItem'

export type CatalogSectionItem =
  | SectionItem<'running-news-catalog-header', null>
  | SectionItem<'pinned-running-news-header', CollectionSimple>
  | SectionItem<'pinned-running-news-content-feed-item', ContentFeedItem>
  | SectionItem<'pinned-running-news-footer-item', CollectionSimple>
  | SectionItem<'other-running-news-header', { title: string }>
  | SectionItem<'running-news-card-view', CollectionSimple>
  | LoadMoreItem

interface Sources {
  collections: CollectionSimple[]
  /** The thread that is shown as a compartment with its entries. */
  pinned: CollectionSimple | undefined
  pinnedEntries: ContentFeedItem[]
  feed: FeedState
}

/**
 * The rows of the catalogue: the banner, the pinned thread with its latest entries, and the cards of all other threads.
 */
export function composeCatalogSections({ collections, pinned, pinnedEntries, feed }: Sources) {
  const list = new SectionList<CatalogSectionItem>()
  if (collections.length === 0 && !feed.loading) return list.items

  list.add({ type: 'running-news-catalog-header', value: null })
  if (pinned) {
    list.add(
      { type: 'pinned-running-news-header', value: pinned },
      ...pinnedEntries.map((value, objectPosition) => ({
        type: 'pinned-running-news-content-feed-item' as const,
        value,
        objectPosition,
      })),
      { type: 'pinned-running-news-footer-item', value: pinned },
    )
  }
  const title = pinned ? 'Breaking News Sebelumnya' : 'Breaking News Lainnya'
  const [first, ...rest] = collections
    .filter(collection => collection !== pinned)
    .map(value => ({ type: 'running-news-card-view' as const, value }))
  if (first) list.add({ type: 'other-running-news-header', value: { title } }, first)
  for (const card of rest) list.add(card)
  list.add(...feedEnd(feed))
  return list.items
}
