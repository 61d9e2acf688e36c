import type { CommentItemAction } from '@/uikit/media/comments/commentItemTypes'

const ignore = () => {}

/** For comments that are only looked at. */
export const ignoreCommentActions: CommentItemAction = {
  onClickReaction: ignore,
  onClickReply: ignore,
  onClickReport: ignore,
}
