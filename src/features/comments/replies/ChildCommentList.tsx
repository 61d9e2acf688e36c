/*
 * Combines the fetched replies with those the reader has just written, and puts a button for
 * further ones above them. A reply that is in both lists is shown once, at its fetched place.
 */
import type { CompactComment } from '@/core/data/types'
import { CommentLoaderButton } from '../list/CommentLoaderButton'
import { LikeFlags } from '../list/LikeFlags'
import { excludeComments } from '../list/readCommentPages'
import { useGetNewCreatedChildComments } from '../useGetNewCreatedChildComments'
import { ReplyRows } from './ReplyRows'
import { useReplies } from './useReplies'

/** The replies to a comment, oldest first. */
export function ChildCommentList({ parent }: { parent: CompactComment }) {
  const own = useGetNewCreatedChildComments(parent.id)
  // With 0 instead of undefined, `useReplies` skips its own count query.
  const count = parent.recentChildren?.cursorInfo.count ?? 0
  const fetched = useReplies({ parentID: parent.id, cursorType: 'BEFORE', count })
  // The reader's own new replies come last.
  const replies = [...fetched.replies, ...excludeComments(own, fetched.replies).reverse()]
  // With a count of 5 and 2 replies shown, the button offers 3. Once `fetched.hasMore` is known it
  // decides alone, so the text has a minimum of 1 in case the count is too low.
  const remaining = count - replies.length
  const hasMore = fetched.hasMore ?? remaining > 0
  return (
    <>
      <LikeFlags comments={fetched.received} />
      {hasMore && (
        <CommentLoaderButton
          isIndented
          type="DOWN"
          loading={fetched.loading}
          onClick={fetched.loadMore}
          text={`Lihat ${Math.max(remaining, 1)} balasan`}
        />
      )}
      <ReplyRows replies={replies} />
    </>
  )
}
