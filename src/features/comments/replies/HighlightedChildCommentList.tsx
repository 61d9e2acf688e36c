import { useState } from 'react'
import type { CompactComment } from '@/core/data/types'
import { CommentItemView } from '../item/CommentItemView'
import { CommentLoaderButton } from '../list/CommentLoaderButton'
import { LikeFlags } from '../list/LikeFlags'
import { compareByTime, excludeComments } from '../list/readCommentPages'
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
  const [isOnlyReply] = useState(parent.recentChildren?.cursorInfo.count === 1)
  const options = { parentID: parent.id, cursor, count: isOnlyReply ? 0 : undefined }
  const older = useReplies({ ...options, cursorType: 'BEFORE' })
  const newer = useReplies({ ...options, cursorType: 'AFTER' })
  // The reader's own replies from before `reply` aren't needed here: they are fetched with `older`.
  const ownNewer = own.filter(comment => compareByTime(comment, reply) > 0)
  return (
    <>
      <LikeFlags comments={older.received} />
      <LikeFlags comments={newer.received} />
      <MoreReplies page={older} type="UP" suffix="sebelumnya" />
      <ReplyRows replies={older.replies} />
      <CommentItemView comment={reply} index={0} />
      <ReplyRows replies={newer.replies} />
      <MoreReplies page={newer} type="DOWN" suffix="terbaru" />
      <ReplyRows replies={excludeComments(ownNewer, newer.replies).reverse()} />
    </>
  )
}

interface MoreProps {
  page: ReturnType<typeof useReplies>
  type: 'UP' | 'DOWN'
  suffix: string
}

function MoreReplies({ page, type, suffix }: MoreProps) {
  const remaining = (page.total ?? 0) - page.replies.length
  // If only the count has failed, the replies can still be loaded.
  if (!(page.hasMore ?? (remaining > 0 || page.hasCountFailed))) return null
  const number = page.total !== undefined && Math.max(remaining, 1)
  return (
    <CommentLoaderButton
      isIndented
      type={type}
      loading={page.loading}
      onClick={page.loadMore}
      text={['Lihat', number, 'balasan', suffix].filter(Boolean).join(' ')}
    />
  )
}
