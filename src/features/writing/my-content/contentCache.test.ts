import type { CursorInfo } from '@/core/data/types'
import { removeWhere } from './contentCache'

test.each([
  { cached: 25, deleted: 1, next: '1' },
  { cached: 50, deleted: 2, next: '2' },
  { cached: 50, deleted: 0, next: '3' },
])(
  'after $deleted of $cached records are deleted, the next page to fetch is $next',
  ({ cached, deleted, next }) => {
    const edges = Array.from({ length: cached }, (_, id) => ({ id }))
    const cursorInfo = { count: 60, hasMore: true, nextCursor: '3' } as CursorInfo
    const left = removeWhere<{ id: number }>(({ id }) => id < deleted)({ edges, cursorInfo })
    expect(left.cursorInfo).toMatchObject({ count: 60 - deleted, nextCursor: next })
  },
)
