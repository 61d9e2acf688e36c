import { readCommentPages } from './readCommentPages'

test.each([
  [true, 'c2', true],
  [true, '', false],
  [false, 'c2', false],
])('hasMore %s with the cursor "%s" goes on: %s', (hasMore, nextCursor, goesOn) => {
  const fetchMore = jest.fn(async () => {})
  const data = { list: { edges: [], cursorInfo: { hasMore, nextCursor } } }
  const pages = readCommentPages({ data, loading: false, fetchMore } as never, 'list')
  pages.loadMore()
  expect(pages.hasMore).toBe(goesOn)
  expect(fetchMore).toHaveBeenCalledTimes(goesOn ? 1 : 0)
})
