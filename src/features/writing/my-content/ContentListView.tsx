import type { ReactElement } from 'react'
import { appendNextPage } from '@/core/data/paging/appendPage'
import { useDocumentQuery } from '@/core/data/useDocumentQuery'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { FeedListView } from '@/features/feed/FeedListView'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { InvariantView } from '@/shell/InvariantView'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { Text, View } from '@/uikit'
import type { Connection, ContentList } from './contentCache'

interface Props<Edge> {
  list: ContentList
  /** Identifies the tab, to keep its impression events apart from those of the other tabs. */
  tab: string
  renderCard: (edge: Edge, position: number) => FeedElement | null
  /** Rendered above the cards. */
  header?: ReactElement
  /** Replaces `header` once the last page has loaded. */
  headerWhenComplete?: ReactElement
  headerWhenEmpty?: ReactElement
  /** A new key remounts the list, so that it starts at its top. */
  listKey?: string
  onRefreshTab: () => void
}

const ignore = () => {}

/** One tab of "Konten Saya". */
export function ContentListView<Edge extends { id: string }>(props: Props<Edge>) {
  const { list, tab, renderCard, header, headerWhenComplete, headerWhenEmpty, listKey } = props
  const { query, variables, field } = list
  const { data, loading, error, refetch, fetchMore } = useDocumentQuery<
    Record<string, Connection<Edge> | null>,
    object
  >(query, {
    variables,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  })
  const reload = () => void refetch().catch(ignore)
  const refresh = () => {
    reload()
    props.onRefreshTab()
  }
  useOnPageReturn(reload)

  const page = data?.[field]
  if (!page && error && !loading) return <ServerDown onRetry={refresh} />
  const cards = (page?.edges ?? []).map(renderCard).filter(card => card !== null)
  const hasMore = Boolean(page?.cursorInfo?.hasMore)

  // The cursor is a page number, so all pages must have the same size.
  const loadNextPage = () =>
    fetchMore({
      variables: { cursor: page?.cursorInfo.nextCursor },
      updateQuery: appendNextPage(field),
    }).catch(ignore)

  const hasCards = cards.length > 0
  return (
    <FeedListView
      elements={cards}
      loading={loading}
      listKey={listKey}
      triggerTrackKey={tab}
      onRefresh={refresh}
      onFetchMore={hasMore ? loadNextPage : undefined}
      // The placeholder has no header, because the header sends a tracking event each time it mounts.
      placeholder={<DefaultPlaceholder />}
      headerComponent={hasCards ? (!hasMore && headerWhenComplete) || header : headerWhenEmpty}
      additionalFooterComponent={hasCards && !hasMore ? <EndOfFeed /> : undefined}
      emptyComponent={
        <InvariantView
          type="no-content"
          title={t('publisher:empty-feed.content', 'Belum ada konten')}
        />
      }
    />
  )
}

const EndOfFeed = () => (
  <View padding={20}>
    <Text size="small" colorScheme="secondary" textAlign="center">
      {t('common:all-has-been-displayed', 'Sudah ditampilkan semua')}
    </Text>
  </View>
)
