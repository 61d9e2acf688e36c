import type { CommentItemAction } from '@/uikit'

const ignore = () => {}

/** For the skeleton of a comment, whose buttons do nothing. */
export const ignoreCommentActions: CommentItemAction = {
  onClickReaction: ignore,
  onClickReply: ignore,
  onClickReport: ignore,
}
