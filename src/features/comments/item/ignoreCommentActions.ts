import type { CommentItemAction } from '@/uikit'

const ignore = () => {}

/** For comments without actions. */
export const ignoreCommentActions: CommentItemAction = {
  onClickReaction: ignore,
  onClickReply: ignore,
  onClickReport: ignore,
}
