import type { CompactComment } from '@/core/data/types'
import { compareByTime, excludeComments } from './readCommentPages'

export interface CommentRow {
  key: string
  comment: CompactComment
  /** Starts at 0 in each part of the list. */
  index: number
  part: 'PINNED' | 'OWN' | 'NEWER' | 'ANCHOR' | 'OLDER'
}

interface Parts {
  pinned?: CompactComment
  /** The reader's comments since the app started, newest first. */
  own: readonly CompactComment[]
  /** The comment that the screen was opened on. Then `newer` and `older` are the comments after and before it. */
  anchor?: CompactComment
  newer: readonly CompactComment[]
  older: readonly CompactComment[]
}

/** The rows of a list, from the pinned comment to the oldest one, without duplicates. */
export function composeCommentRows({ pinned, own, anchor, newer, older }: Parts): CommentRow[] {
  const first = [pinned, anchor].filter(comment => comment !== undefined)
  const newest = [...newer].sort((a, b) => compareByTime(b, a))
  const parts: [CommentRow['part'], readonly CompactComment[]][] = [
    ['PINNED', pinned ? [pinned] : []],
    ['OWN', excludeComments(own, [...first, ...newer, ...older])],
    ['NEWER', excludeComments(newest, first)],
    ['ANCHOR', anchor && anchor.id !== pinned?.id ? [anchor] : []],
    ['OLDER', excludeComments(older, first)],
  ]
  return parts.flatMap(([part, comments]) =>
    comments.map((comment, index) => ({ key: comment.id, comment, index, part })),
  )
}
