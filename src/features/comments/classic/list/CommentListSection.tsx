import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CommentItemView } from '../../item/CommentItemView'
import { CommentCountHeading } from '../../list/CommentCountHeading'
import { CommentLoadMoreButton } from '../../list/CommentLoadMoreButton'
import { FailedComments, LoadingComments, NoComments } from '../../list/commentListStates'
import { LikeFlags } from '../../list/LikeFlags'
import { useStoryComments } from '../../list/useStoryComments'
import { ChildCommentList } from '../../replies/ChildCommentList'

interface Props {
  storySlug: string
  /** The path of the page with all comments. */
  path: string
  onLoadMore: () => void
}

export const commentParentPageSize = 3

/** The first comments of a story, as a row of the story's page. */
export function CommentListSection({ storySlug, path, onLoadMore }: Props) {
  const { trackEvent } = useTracking()
  const comments = useStoryComments(undefined, storySlug, commentParentPageSize)
  const { count, older, isLoadingInitially } = comments
  if (comments.hasFailed) return <FailedComments onRetry={comments.retry} />

  // The limit of `commentParentPageSize` rows includes the pinned comment and the reader's own new ones, so fewer older
  // ones are shown.
  const rows = comments.rows.filter(
    ({ part }, rowIndex) => part !== 'OLDER' || rowIndex < commentParentPageSize,
  )
  const showAll = () => {
    trackEvent({ name: EventTypes.CLICK_LOAD_MORE })
    onLoadMore()
  }
  return (
    <>
      <LikeFlags comments={older.comments} />
      <CommentCountHeading count={count} to={path} />
      {isLoadingInitially ? (
        <LoadingComments count={commentParentPageSize} />
      ) : (
        rows.map(({ key, comment, index, part }) => (
          <CommentItemView
            key={key}
            comment={comment}
            index={index}
            pin={part === 'PINNED' ? { by: comments.pinnedBy } : undefined}
            skipIsCurrentUserLike={part === 'OLDER'}
          >
            <ChildCommentList parent={comment} />
          </CommentItemView>
        ))
      )}
      {!isLoadingInitially && count === 0 && rows.length === 0 && <NoComments />}
      {!isLoadingInitially && count > 0 && (
        <CommentLoadMoreButton
          variant="CUSTOM"
          loading={older.loading}
          hasMore={older.hasMore || rows.length < comments.rows.length}
          onLoadMore={showAll}
          additionalQaId={`detail-story-${storySlug}`}
        />
      )}
    </>
  )
}
