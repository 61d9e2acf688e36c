import { getUniqueEntries } from '@/core/data/paging/usePagedFeed'
import type { Collection, ContentFeedItem, Summary } from '@/core/data/types'
import {
  type FeedState,
  feedEnd,
  type LoadMoreItem,
} from '@/features/home/reimagined/composers/feedItems'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import type { SectionItem } from '@/shell/SectionItem'
import type { SortOption } from './RunningNewsContentFeedHeading'

interface Heading {
  totalContent: number
  value: SortOption
  onChange: (option: SortOption) => void
}

export type ThreadSectionItem =
  | SectionItem<'running-news-header', Collection>
  | SectionItem<'running-news-summary', Summary>
  | SectionItem<'running-news-content-feed-heading', Heading>
  | SectionItem<'running-news-content-feed', ContentFeedItem & { isNewest: boolean }>
  /** Rendered in place of the timeline. */
  | SectionItem<'failed', null>
  | LoadMoreItem

interface Sources {
  collection: Collection
  heading: Heading
  feed: FeedState & { entries: ContentFeedItem[]; hasFailed: boolean }
}

/** The rows of a thread's page, from its cover to the end of its timeline. */
export function composeThreadSections({ collection, heading, feed }: Sources) {
  const list = new SectionList<ThreadSectionItem>()
  list.add({ type: 'running-news-header', value: collection })
  if (collection.briefSummary) {
    list.add({ type: 'running-news-summary', value: collection.briefSummary })
  }
  list.add(
    { type: 'running-news-content-feed-heading', value: heading },
    ...getUniqueEntries(feed.entries).map(({ entry, index }) => ({
      type: 'running-news-content-feed' as const,
      value: { ...entry, isNewest: index === 0 && heading.value.data === 'PUBLISHED_AT_DESC' },
      objectPosition: index + 1,
    })),
    ...(feed.hasFailed ? [{ type: 'failed' as const, value: null }] : feedEnd(feed)),
  )
  return list.items
}
