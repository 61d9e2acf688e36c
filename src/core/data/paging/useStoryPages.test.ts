import { act, renderHook } from '@testing-library/react-native'
import type { StoryCursor } from '@/core/data/types'
import { useStoryPages } from './useStoryPages'

const pageOf = (id: string, nextCursor = '') =>
  ({ edges: [{ id }], cursorInfo: { nextCursor } }) as StoryCursor

function setUp() {
  const fetchPage = jest.fn<Promise<StoryCursor>, [string]>()
  const hook = renderHook(
    (feed: { firstPage: StoryCursor; listKey: string }) =>
      useStoryPages({ ...feed, fetchPage, getNextCursor: page => page.cursorInfo.nextCursor }),
    { initialProps: { firstPage: pageOf('a', '2'), listKey: 'first' } },
  )
  return { ...hook, fetchPage, ids: () => hook.result.current.stories.map(({ id }) => id) }
}

test('a failed page is fetched again, and none after the last one', async () => {
  const { result, fetchPage, ids } = setUp()
  fetchPage.mockRejectedValueOnce(new Error('down')).mockResolvedValueOnce(pageOf('b'))
  await act(() => result.current.fetchMore())
  expect(result.current.failure?.error?.message).toBe('down')
  for (let turn = 0; turn < 2; turn++) await act(() => result.current.fetchMore())
  expect(result.current.failure).toBeUndefined()
  expect(fetchPage.mock.calls).toEqual([['2'], ['2']])
  expect(ids()).toEqual(['a', 'b'])
})

test('a page that arrives after a reload is not shown', async () => {
  const { result, rerender, fetchPage, ids } = setUp()
  let respond = (_page: StoryCursor) => {}
  fetchPage.mockReturnValue(
    new Promise(resolve => {
      respond = resolve
    }),
  )
  act(() => void result.current.fetchMore())
  rerender({ firstPage: pageOf('new', '2'), listKey: 'reloaded' })
  expect(result.current.isFetchingMore).toBe(false)
  await act(async () => respond(pageOf('late')))
  expect(ids()).toEqual(['new'])
})

test.each([
  ['pages with only known stories are skipped', 3, ['a', 'a', 'a', 'b'], ['2', '3', '4']],
  [
    'a feed that repeats the same page for ever is fetched only a few times',
    9,
    ['a', 'a', 'a', 'a', 'a', 'a'],
    ['2', '3', '4', '5', '6'],
  ],
])('%s', async (_name, newPage, shown, cursors) => {
  const { result, fetchPage, ids } = setUp()
  fetchPage.mockImplementation(async cursor =>
    pageOf(Number(cursor) > newPage ? 'b' : 'a', String(Number(cursor) + 1)),
  )
  await act(() => result.current.fetchMore())
  expect(ids()).toEqual(shown)
  expect(fetchPage.mock.calls.flat()).toEqual(cursors)
  expect(result.current).toMatchObject({ isFetchingMore: false, hasMore: true })
})
