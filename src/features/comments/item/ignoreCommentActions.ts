import type { CommentItemAction } from '@/uikit'

const ignore = () => {}

/** For comments that are only looked at. */
export const ignoreCommentActions: CommentItemAction = {
  onClickReaction: ignore,
  onClickReply: ignore,
  onClickReport: ignore,
}
