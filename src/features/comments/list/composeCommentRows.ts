import type { CompactComment } from '@/core/data/types'
import { compareByTime, withoutKnown } from './readCommentPages'

export interface CommentRow {
  key: string
  comment: CompactComment
  /** Counts from 0 in each part of the list. */
  index: number
  part: 'PINNED' | 'OWN' | 'NEWER' | 'ANCHOR' | 'OLDER'
}

interface Parts {
  pinned?: CompactComment
  /** Written by the reader since the app started, newest first. */
  own: readonly CompactComment[]
  /** The comment that the screen was opened on, and what was written after it. */
  anchor?: CompactComment
  newer: readonly CompactComment[]
  older: readonly CompactComment[]
}

/** The rows of a list from its pinned comment to its oldest. No comment stands in it twice. */
export function composeCommentRows({ pinned, own, anchor, newer, older }: Parts): CommentRow[] {
  const first = [pinned, anchor].filter(comment => comment !== undefined)
  const newest = [...newer].sort((a, b) => compareByTime(b, a))
  const parts: [CommentRow['part'], readonly CompactComment[]][] = [
    ['PINNED', pinned ? [pinned] : []],
    ['OWN', withoutKnown(own, [...first, ...newer, ...older])],
    ['NEWER', withoutKnown(newest, first)],
    ['ANCHOR', anchor && anchor.id !== pinned?.id ? [anchor] : []],
    ['OLDER', withoutKnown(older, first)],
  ]
  return parts.flatMap(([part, comments]) =>
    comments.map((comment, index) => ({ key: comment.id, comment, index, part })),
  )
}
