import type { ComponentProps, ReactElement } from 'react'
import { ScrollView } from 'react-native'
import { FeedListView } from '@/features/feed/FeedListView'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { View } from '@/uikit'

type ListProps = ComponentProps<typeof FeedListView>

interface Props extends ListProps {
  feed: NonNullable<ListProps['feed']> & { isFetchingMore: boolean }
  placeholder: ReactElement
}

/**
 * The results of one tab. While their first page is loading, `placeholder` is rendered instead, also during a refresh.
 * So the results for the previous keyword or order are never shown.
 */
export function ResultList({ feed, ...list }: Props) {
  if (feed.loading && !feed.isFetchingMore) return list.placeholder
  return <FeedListView {...list} feed={feed} />
}

export const firstPage = (query: string, size: number) =>
  ({ query, size, cursor: '1', cursorType: 'PAGE' }) as const

export const autoLoadMore = { name: EventTypes.AUTO_LOAD_MORE, context: { card_position: 1 } }

/** Shown if a tab has no results. `title` names the type of results at the start of a sentence, `noun` within one. */
export const renderInvariantView = (qaTag: string, title: string, noun: string, type: string) => (
  <View padding={20}>
    <InvariantView
      qaTag={qaTag}
      type={type}
      title={t('search:empty-common', { title })}
      description={t('search:empty-desc', { title: noun })}
    />
  </View>
)

/** Skeletons in place of a list until its first page has loaded. */
export const PlaceholderRows = ({ header, row }: { header?: ReactElement; row: ReactElement }) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    {header}
    {Array.from({ length: 10 }, (_, index) => (
      <View key={String(index)} marginX={12} paddingY={8}>
        {row}
      </View>
    ))}
  </ScrollView>
)
