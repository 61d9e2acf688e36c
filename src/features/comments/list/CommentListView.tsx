import type { ReactElement } from 'react'
import { FlatList } from 'react-native'
import type { CompactComment } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { useScrollTracking } from '@/tracking/impressions/ScrollTrackingProvider'
import { useTracking } from '@/tracking/layer'
import { useCommentContext } from '../CommentContext'
import { CommentItemView } from '../item/CommentItemView'
import { ChildCommentList } from '../replies/ChildCommentList'
import { HighlightedChildCommentList } from '../replies/HighlightedChildCommentList'
import { CommentCountHeading } from './CommentCountHeading'
import { CommentLoaderButton } from './CommentLoaderButton'
import { CommentLoadMoreButton } from './CommentLoadMoreButton'
import { CommentListPlaceholder, FailedComments, NoComments } from './commentListStates'
import type { CommentRow } from './composeCommentRows'
import { LikeFlags } from './LikeFlags'
import { useStoryComments } from './useStoryComments'

interface Props {
  storySlug: string
  /** The comment that the screen was opened on. */
  highlightedCommentId?: string
  /** Rendered above the comments. It scrolls with them. */
  header?: ReactElement
  /** Hides the heading with the number of comments, for a caller that shows the number itself. */
  hideHeader?: boolean
}

/** All comments of a story: the pinned one, the reader's own new ones, then all others, newest first. */
export function CommentListView({ storySlug, highlightedCommentId, header, hideHeader }: Props) {
  const { list } = useCommentContext()
  const { trackEvent } = useTracking()
  const tracking = useScrollTracking()
  const comments = useStoryComments(highlightedCommentId, storySlug)
  const { rows, count, older, newer } = comments

  if (comments.hasFailed) return <FailedComments onRetry={comments.retry} />

  const loadOlder = () => {
    if (older.loading || !older.hasMore) return
    trackEvent({ name: EventTypes.CLICK_LOAD_MORE })
    older.loadMore()
  }
  const loadNewer = () => {
    if (newer.received.length > 0) trackEvent({ name: EventTypes.CLICK_LOAD_MORE })
    newer.loadMore()
  }
  const newerButton = newer.hasMore && !comments.isLoadingInitially && (
    <CommentLoaderButton
      type="UP"
      loading={newer.loading}
      onClick={loadNewer}
      text={['Lihat', newer.remaining, 'komentar terbaru'].filter(Boolean).join(' ')}
    />
  )
  // The button for newer comments is below the pinned one and the reader's own.
  const lastTopRow = rows.filter(({ part }) => part === 'PINNED' || part === 'OWN').at(-1)

  const renderRow = ({ item: row }: { item: CommentRow }) => (
    <>
      <CommentWithReplies
        comment={row.comment}
        index={row.index}
        part={row.part}
        pinnedBy={comments.pinnedBy}
        highlightedReply={
          row.comment.id === comments.anchorID ? comments.highlightedReply : undefined
        }
      />
      {row === lastTopRow && newerButton}
    </>
  )

  return (
    <>
      <LikeFlags comments={older.comments} />
      <LikeFlags comments={newer.received} />
      <FlatList
        ref={list}
        data={comments.isLoadingInitially ? [] : rows}
        keyExtractor={({ key }) => key}
        renderItem={renderRow}
        ListHeaderComponent={
          <>
            {header}
            {!hideHeader && <CommentCountHeading count={count} />}
            {!lastTopRow && newerButton}
          </>
        }
        ListEmptyComponent={
          comments.isLoadingInitially ? (
            <CommentListPlaceholder />
          ) : count === 0 ? (
            <NoComments />
          ) : null
        }
        ListFooterComponent={
          count > 0 && !comments.isLoadingInitially ? (
            <CommentLoadMoreButton
              loading={older.loading}
              hasMore={Boolean(older.hasMore)}
              onLoadMore={loadOlder}
              additionalQaId={`detail-comment-${storySlug}`}
            />
          ) : null
        }
        onEndReached={loadOlder}
        onScroll={({ nativeEvent }) => tracking?.checkVisibility(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      />
    </>
  )
}

interface CommentWithRepliesProps extends Pick<CommentRow, 'comment' | 'index' | 'part'> {
  pinnedBy?: string
  /** The reply that the screen was opened on. */
  highlightedReply?: CompactComment
}

/**
 * A component, because the React Compiler doesn't memoize the elements that `renderRow` creates. Without it each sent
 * comment and each new page would re-render all comments, which blocks a cheap phone for seconds.
 */
function CommentWithReplies(props: CommentWithRepliesProps) {
  const { comment, index, part, pinnedBy, highlightedReply } = props
  return (
    <CommentItemView
      comment={comment}
      index={index}
      pin={part === 'PINNED' ? { by: pinnedBy } : undefined}
      skipIsCurrentUserLike={part === 'OLDER' || part === 'NEWER'}
    >
      {highlightedReply ? (
        <HighlightedChildCommentList parent={comment} reply={highlightedReply} />
      ) : (
        <ChildCommentList parent={comment} />
      )}
    </CommentItemView>
  )
}
