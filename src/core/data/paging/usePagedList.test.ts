import { act, renderHook } from '@testing-library/react-native'
import type { QueryResult } from '@/core/data/useDocumentQuery'
import { usePagedList } from './usePagedList'

const answer = (edges: number[], nextCursor: string, hasMore = true) => ({
  List: { edges, cursorInfo: { nextCursor, hasMore } as never },
})
type Data = ReturnType<typeof answer>

async function askAfter(data: Data, loading = false) {
  const fetchMore = jest.fn().mockResolvedValue({})
  const source = { data, loading, fetchMore } as unknown as QueryResult<Data, { cursor?: string }>
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  result.current.fetchMore()
  return fetchMore.mock.calls[0]?.[0]
}

test('asks for nothing at the end or while a page is on its way', async () => {
  expect(await askAfter(answer([1], '2', false))).toBeUndefined()
  expect(await askAfter(answer([1], '2'), true)).toBeUndefined()
})

test('puts a page only behind the one that it follows', async () => {
  const held = answer([1, 2], '3')
  const { variables, updateQuery } = await askAfter(held)
  const next = { fetchMoreResult: answer([3], '', false) }
  expect(variables).toEqual({ cursor: '3' })
  expect(updateQuery(held, next)).toEqual(answer([1, 2, 3], '', false))
  const reloaded = answer([1], '2')
  expect(updateQuery(reloaded, next)).toBe(reloaded)
  expect(updateQuery(null, next)).toBeNull()
})

test('a page that has failed is told until it is asked for again', async () => {
  const fetchMore = jest.fn()
  const source = { data: answer([1], '2'), loading: false, fetchMore } as unknown as QueryResult<
    Data,
    { cursor?: string }
  >
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  const ask = (reply: Promise<unknown>) => {
    fetchMore.mockReturnValueOnce(reply)
    return act(async () => result.current.fetchMore())
  }
  await ask(Promise.reject(new Error('down')))
  expect(result.current.hasNextPageFailed).toBe(true)
  await ask(new Promise(() => {}))
  expect(result.current).toMatchObject({ hasNextPageFailed: false, isFetchingMore: true })
})

test.each([
  ['a new entry', [0, 1, 2, 3, 4], [0, 1, 2, 3]],
  ['a lost one', [1, 2, 4], [1, 2, 4]],
  ['nothing any more', [], []],
])('a renewed list keeps its length, with %s', async (_name, all, shown) => {
  const page = (cursor = 1) =>
    answer(all.slice(2 * cursor - 2, 2 * cursor), String(cursor + 1), all.length > 2 * cursor)
  const fetchMore = jest.fn(async ({ variables }) => ({
    data: page(Number(variables?.cursor ?? 1)),
  }))
  const updateQuery = jest.fn()
  const held = { data: answer([1, 2, 3, 4], '3'), loading: false, fetchMore, updateQuery }
  const source = held as unknown as QueryResult<Data, { cursor?: string }>
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  await act(async () => result.current.renew())
  expect(updateQuery.mock.lastCall?.[0]().List.edges).toEqual(shown)
})

test('a list whose renewal brings nothing stays', async () => {
  const fetchMore = jest.fn(async () => ({ data: { List: null } }))
  const updateQuery = jest.fn()
  const held = { data: answer([1], '2'), loading: false, fetchMore, updateQuery }
  const source = held as unknown as QueryResult<Data, { cursor?: string }>
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  await act(async () => result.current.renew())
  expect([fetchMore.mock.calls.length, updateQuery.mock.calls.length]).toEqual([1, 0])
})
