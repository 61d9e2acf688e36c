import { readCommentPages } from './readCommentPages'

test.each([
  [true, 'c2', true],
  [true, '', false],
  [false, 'c2', false],
])(
  'with hasMore %s and the cursor "%s" there is a next page: %s',
  (hasMore, nextCursor, goesOn) => {
    const fetchMore = jest.fn(async () => {})
    const data = { list: { edges: [], cursorInfo: { hasMore, nextCursor } } }
    const pages = readCommentPages({ data, loading: false, fetchMore } as never, 'list')
    pages.loadMore()
    expect(pages.hasMore).toBe(goesOn)
    expect(fetchMore).toHaveBeenCalledTimes(goesOn ? 1 : 0)
  },
)
