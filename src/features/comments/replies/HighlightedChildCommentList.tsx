import { useState } from 'react'
import type { CompactComment } from '@/core/data/types'
import { CommentItemView } from '../item/CommentItemView'
import { CommentLoaderButton } from '../list/CommentLoaderButton'
import { LikeFlags } from '../list/LikeFlags'
import { compareByTime, withoutKnown } from '../list/readCommentPages'
import { useGetNewCreatedChildComments } from '../useGetNewCreatedChildComments'
import { ReplyRows } from './ReplyRows'
import { useReplies } from './useReplies'

interface Props {
  parent: CompactComment
  /** The reply that the screen was opened on. */
  reply: CompactComment
}

/** The reply that the screen was opened on, with buttons that load the ones before and after it. */
export function HighlightedChildCommentList({ parent, reply }: Props) {
  const own = useGetNewCreatedChildComments(parent.id)
  const cursor = reply.createdAt ?? undefined
  // If this is the only reply, there are no others to count.
  const [isAlone] = useState(parent.recentChildren?.cursorInfo.count === 1)
  const around = { parentID: parent.id, cursor, count: isAlone ? 0 : undefined }
  const older = useReplies({ ...around, cursorType: 'BEFORE' })
  const newer = useReplies({ ...around, cursorType: 'AFTER' })
  // The reader's own replies before this one are already in `older`.
  const ownSince = own.filter(comment => compareByTime(comment, reply) > 0)
  return (
    <>
      <LikeFlags comments={older.received} />
      <LikeFlags comments={newer.received} />
      <MoreReplies side={older} type="UP" suffix="sebelumnya" />
      <ReplyRows replies={older.replies} />
      <CommentItemView comment={reply} index={0} />
      <ReplyRows replies={newer.replies} />
      <MoreReplies side={newer} type="DOWN" suffix="terbaru" />
      <ReplyRows replies={withoutKnown(ownSince, newer.replies).reverse()} />
    </>
  )
}

interface MoreProps {
  side: ReturnType<typeof useReplies>
  type: 'UP' | 'DOWN'
  suffix: string
}

function MoreReplies({ side, type, suffix }: MoreProps) {
  const remaining = (side.total ?? 0) - side.replies.length
  // If only the count has failed, the replies can still be loaded.
  if (!(side.hasMore ?? (remaining > 0 || side.hasCountFailed))) return null
  const number = side.total !== undefined && Math.max(remaining, 1)
  return (
    <CommentLoaderButton
      isIndented
      type={type}
      loading={side.loading}
      onClick={side.loadMore}
      text={['Lihat', number, 'balasan', suffix].filter(Boolean).join(' ')}
    />
  )
}
