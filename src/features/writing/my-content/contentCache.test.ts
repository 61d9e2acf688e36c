import type { CursorInfo } from '@/core/data/types'
import { without } from './contentCache'

test.each([
  { held: 25, gone: 1, next: '1' },
  { held: 50, gone: 2, next: '2' },
  { held: 50, gone: 0, next: '3' },
])('after $gone of $held are deleted, page $next has what comes next', ({ held, gone, next }) => {
  const edges = Array.from({ length: held }, (_, id) => ({ id }))
  const cursorInfo = { count: 60, hasMore: true, nextCursor: '3' } as CursorInfo
  const left = without<{ id: number }>(({ id }) => id < gone)({ edges, cursorInfo })
  expect(left.cursorInfo).toMatchObject({ count: 60 - gone, nextCursor: next })
})
