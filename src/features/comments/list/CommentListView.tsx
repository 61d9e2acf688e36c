import type { ReactElement } from 'react'
import { FlatList } from 'react-native'
import { useObtainStoryStatisticsQuery } from '@/features/home-classic/operations/ObtainStoryStatisticsQuery'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useScrollTracking } from '@/tracking/impressions/ScrollTrackingProvider'
import { useTracking } from '@/tracking/layer'
import { ArtworkStateView, Button, View } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { CommentItemPlaceholder } from '../item/CommentItemPlaceholder'
import { CommentItemView } from '../item/CommentItemView'
import { ChildCommentList } from '../replies/ChildCommentList'
import { HighlightedChildCommentList } from '../replies/HighlightedChildCommentList'
import { CommentCountHeading } from './CommentCountHeading'
import { CommentLoaderButton } from './CommentLoaderButton'
import { CommentLoadMoreButton } from './CommentLoadMoreButton'
import type { CommentRow } from './composeCommentRows'
import { LikeFlags } from './LikeFlags'
import { useStoryComments } from './useStoryComments'

interface Props {
  storySlug: string
  /** The comment that the screen was opened on. */
  highlightedCommentId?: string
  /** Stands above the comments and scrolls with them. */
  header?: ReactElement
}

/** All comments of a story: the pinned one, the reader's own new ones, then from new to old. */
export function CommentListView({ storySlug, highlightedCommentId, header }: Props) {
  const { storyId, storyType = 'STORY', list } = useCommentContext()
  const { trackEvent } = useTracking()
  const tracking = useScrollTracking()
  const comments = useStoryComments(highlightedCommentId, storySlug)
  const { rows, older, newer } = comments
  const statistics = useObtainStoryStatisticsQuery({
    variables: { storyID: storyId, storyType: storyType === 'AUDIO_STORY' ? null : storyType },
  })
  const count = statistics.data?.ObtainStoryStatistics?.commentCount ?? 0

  if (comments.hasFailed) return <FailedComments onRetry={comments.retry} />

  const loadOlder = () => {
    if (older.loading || !older.hasMore) return
    trackEvent({ name: EventTypes.CLICK_LOAD_MORE })
    older.loadMore()
  }
  // They stand above the first comment that isn't newer.
  const firstOlder = rows.find(({ part }) => part === 'NEWER' || part === 'ANCHOR')

  const drawRow = ({ item: row }: { item: CommentRow }) => (
    <>
      {row === firstOlder && newer.remaining > 0 && (
        <CommentLoaderButton
          type="UP"
          loading={newer.loading}
          onClick={newer.loadMore}
          text={`Lihat ${newer.remaining} komentar terbaru`}
        />
      )}
      <CommentItemView
        comment={row.comment}
        index={row.index}
        pin={row.part === 'PINNED' ? { by: comments.pinnedBy } : undefined}
        skipIsCurrentUserLike={row.part === 'OLDER' || row.part === 'NEWER'}
      >
        {row.part === 'ANCHOR' && comments.highlightedReply ? (
          <HighlightedChildCommentList parent={row.comment} reply={comments.highlightedReply} />
        ) : (
          <ChildCommentList parent={row.comment} />
        )}
      </CommentItemView>
    </>
  )

  return (
    <>
      <LikeFlags comments={older.comments} />
      <LikeFlags comments={newer.received} />
      <FlatList
        ref={list}
        data={comments.isOpening ? [] : rows}
        keyExtractor={({ key }) => key}
        renderItem={drawRow}
        ListHeaderComponent={
          <>
            {header}
            <CommentCountHeading count={count} />
          </>
        }
        ListEmptyComponent={
          comments.isOpening ? <LoadingComments /> : count === 0 ? <NoComments /> : null
        }
        ListFooterComponent={
          count > 0 && !comments.isOpening ? (
            <CommentLoadMoreButton
              loading={older.loading}
              hasMore={Boolean(older.hasMore)}
              onLoadMore={loadOlder}
            />
          ) : null
        }
        onEndReached={loadOlder}
        onScroll={({ nativeEvent }) => tracking?.checkVisibility(nativeEvent.contentOffset.y)}
        scrollEventThrottle={32}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      />
    </>
  )
}

const LoadingComments = () => [1, 2, 3, 4, 5].map(number => <CommentItemPlaceholder key={number} />)

const NoComments = () => (
  <View marginY={20}>
    <ArtworkStateView type="no-comment" title="Belum ada komentar" />
  </View>
)

const FailedComments = ({ onRetry }: { onRetry: () => void }) => (
  <InvariantView type="not-found-page" title={t('comment:failed-to-load-comment')}>
    <View marginTop={16} flexDirection="row" flexJustifyContent="center">
      <Button round variant="primary" onClick={onRetry}>
        {t('common:try-reloading')}
      </Button>
    </View>
  </InvariantView>
)
