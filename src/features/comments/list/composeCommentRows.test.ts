import type { CompactComment } from '@/core/data/types'
import { completeRecord } from '@/testing/completeRecord'
import { compactCommentFragment } from '../operations/commentFragments'
import { composeCommentRows } from './composeCommentRows'

/** The number is the comment's id and the minute of its creation. */
const comments = (...numbers: number[]) =>
  numbers.map(number =>
    completeRecord<CompactComment>(compactCommentFragment, {
      id: String(number),
      createdAt: new Date(Date.UTC(2026, 0, 1, 0, number)).toISOString(),
    }),
  )
const [three, five] = comments(3, 5)

test.each([
  ['an ordinary list', { older: comments(5, 4) }, 'OLDER 5, OLDER 4'],
  [
    'the reader’s new comments come first, until a fetched page contains them',
    { own: comments(9, 8, 5), older: comments(5, 4) },
    'OWN 9, OWN 8, OLDER 5, OLDER 4',
  ],
  [
    'the pinned comment is only at the top',
    { pinned: five, own: comments(6, 5), older: comments(5, 4) },
    'PINNED 5, OWN 6, OLDER 4',
  ],
  [
    'newer comments arrive oldest first, and are shown newest first',
    { anchor: three, newer: comments(4, 5, 6), own: comments(7, 6), older: comments(2) },
    'OWN 7, NEWER 6, NEWER 5, NEWER 4, ANCHOR 3, OLDER 2',
  ],
  [
    'opened on the reader’s own new comment',
    { anchor: five, own: comments(5), older: comments(4) },
    'ANCHOR 5, OLDER 4',
  ],
  ['opened on the pinned comment', { pinned: five, anchor: five, older: [] }, 'PINNED 5'],
])('%s', (_name, parts, expected) => {
  const rows = composeCommentRows({ own: [], newer: [], ...parts })
  expect(rows.map(({ part, comment }) => `${part} ${comment.id}`).join(', ')).toBe(expected)
})
