/*
 * Renders replies in the given order, each keyed by its ID so that rows keep their identity when
 * others are added.
 */
import type { CompactComment } from '@/core/data/types'
import { CommentItemView } from '../item/CommentItemView'

export const ReplyRows = ({ replies }: { replies: readonly CompactComment[] }) =>
  replies.map((reply, index) => (
    <CommentItemView key={reply.id} comment={reply} index={index} skipIsCurrentUserLike />
  ))
