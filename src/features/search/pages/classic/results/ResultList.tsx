import type { ReactElement } from 'react'
import { ScrollView } from 'react-native'
import type { FeedListOptions } from '@/features/feed/FeedList'
import { FeedListView } from '@/features/feed/FeedListView'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { InvariantView } from '@/shell/InvariantView'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { View } from '@/uikit'

interface Props extends FeedListOptions {
  feed: {
    loading: boolean
    isFetchingMore: boolean
    hasMore: boolean
    error?: unknown
    fetchMore: () => void
    refresh: () => unknown
  }
  elements: FeedElement[]
  placeholder: ReactElement
  triggerTrackKey?: string
}

/** The hits of one tab: waiting, failed, none, or a list that pages to its end. */
export function ResultList({ feed, ...list }: Props) {
  if (feed.loading && !feed.isFetchingMore) return list.placeholder
  if (feed.error && list.elements.length === 0) return <ServerDown onRetry={feed.refresh} />
  return (
    <FeedListView
      {...list}
      loading={feed.loading}
      onFetchMore={feed.hasMore ? feed.fetchMore : undefined}
    />
  )
}

export const firstPage = (query: string, size: number) =>
  ({ query, size, cursor: '1', cursorType: 'PAGE' }) as const

export const autoLoadMore = { name: EventTypes.AUTO_LOAD_MORE, context: { card_position: 1 } }

/** `title` begins a sentence, `noun` stands inside one. */
export const renderInvariantView = (qaTag: string, title: string, noun: string, type: string) => (
  <ScrollView>
    <View padding={20}>
      <InvariantView
        qaTag={qaTag}
        type={type}
        title={t('search:empty-common', { title })}
        description={t('search:empty-desc', { title: noun })}
      />
    </View>
  </ScrollView>
)

/** Stands in for a list whose first page is on its way. */
export const PlaceholderRows = ({ header, row }: { header?: ReactElement; row: ReactElement }) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    {header}
    {Array.from({ length: 10 }, (_, place) => (
      <View key={String(place)} marginX={12} paddingY={8}>
        {row}
      </View>
    ))}
  </ScrollView>
)
