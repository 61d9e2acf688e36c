import { withoutRepeats } from '@/core/data/paging/usePagedFeed'
import type { Collection, ContentFeedItem, Summary } from '@/core/data/types'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import type { SectionItem } from '@/shell/SectionItem'
import type { ListEndState } from '../ListEnd'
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
  | SectionItem<'loadmore', ListEndState | 'failed'>

interface Sources {
  collection: Collection
  heading: Heading
  entries: ContentFeedItem[]
  end: ListEndState | 'failed'
}

/** A thread from its cover to the end of its timeline. */
export function composeThreadSections({ collection, heading, entries, end }: Sources) {
  const list = new SectionList<ThreadSectionItem>()
  list.add({ type: 'running-news-header', value: collection })
  if (collection.briefSummary) {
    list.add({ type: 'running-news-summary', value: collection.briefSummary })
  }
  list.add(
    { type: 'running-news-content-feed-heading', value: heading },
    ...withoutRepeats(entries).map(({ entry, index }) => ({
      type: 'running-news-content-feed' as const,
      value: { ...entry, isNewest: index === 0 && heading.value.data === 'PUBLISHED_AT_DESC' },
      objectPosition: index + 1,
    })),
    { type: 'loadmore', value: end },
  )
  return list.items
}
