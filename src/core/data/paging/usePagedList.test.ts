import { act, renderHook } from '@testing-library/react-native'
import type { QueryResult } from '@/core/data/useDocumentQuery'
import { usePagedList } from './usePagedList'

const response = (edges: number[], nextCursor: string, hasMore = true) => ({
  List: { edges, cursorInfo: { nextCursor, hasMore } as never },
})
type Data = ReturnType<typeof response>

async function requestAfter(data: Data, loading = false) {
  const fetchMore = jest.fn().mockResolvedValue({})
  const source = { data, loading, fetchMore } as unknown as QueryResult<Data, { cursor?: string }>
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  result.current.fetchMore()
  return fetchMore.mock.calls[0]?.[0]
}

test('fetches nothing at the end or while a request is in flight', async () => {
  expect(await requestAfter(response([1], '2', false))).toBeUndefined()
  expect(await requestAfter(response([1], '2'), true)).toBeUndefined()
})

test('appends a page only if the list still ends with the page before it', async () => {
  const cached = response([1, 2], '3')
  const { variables, updateQuery } = await requestAfter(cached)
  const next = { fetchMoreResult: response([3], '', false) }
  expect(variables).toEqual({ cursor: '3' })
  expect(updateQuery(cached, next)).toEqual(response([1, 2, 3], '', false))
  const reloaded = response([1], '2')
  expect(updateQuery(reloaded, next)).toBe(reloaded)
  expect(updateQuery(null, next)).toBeNull()
})

test('a page that was requested before a change of the order is discarded', async () => {
  const cached = response([1, 2], '3')
  const fetchMore = jest.fn().mockReturnValue(new Promise(() => {}))
  const sourceOf = (order: string) =>
    ({ data: cached, loading: false, fetchMore, variables: { order } }) as unknown as QueryResult<
      Data,
      { cursor?: string }
    >
  const { result, rerender } = renderHook(
    (order: string) => usePagedList(sourceOf(order), 'List'),
    {
      initialProps: 'newest',
    },
  )
  const fetchMoreOnce = () => act(async () => result.current.fetchMore())
  await fetchMoreOnce()
  rerender('oldest')
  await fetchMoreOnce()
  const next = { fetchMoreResult: response([3], '', false) }
  const lists = fetchMore.mock.calls.map(([{ updateQuery }]) => updateQuery(cached, next))
  expect(lists.map(({ List }) => List.edges.length)).toEqual([2, 3])
})

test('`hasNextPageFailed` is true after a failed page until it is fetched again', async () => {
  const fetchMore = jest.fn()
  const source = { data: response([1], '2'), loading: false, fetchMore } as unknown as QueryResult<
    Data,
    { cursor?: string }
  >
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  const fetchMoreOnce = (reply: Promise<unknown>) => {
    fetchMore.mockReturnValueOnce(reply)
    return act(async () => result.current.fetchMore())
  }
  await fetchMoreOnce(Promise.reject(new Error('down')))
  expect(result.current.hasNextPageFailed).toBe(true)
  await fetchMoreOnce(new Promise(() => {}))
  // `loading` must not depend on the request alone: it is also true between two requests, after a page without new
  // entries.
  expect(result.current).toMatchObject({ hasNextPageFailed: false, loading: true })
})

test.each([
  ['without new entries is skipped', [2, 1], [1, 2, 3], '4'],
  ['that is empty ends the list', [], [1, 2], null],
])('a page %s', async (_name, second, ids, nextCursor) => {
  const pageOf = (ids: number[], nextCursor: string | null) => ({
    List: {
      edges: ids.map(id => ({ id })),
      cursorInfo: { nextCursor, hasMore: nextCursor !== null } as never,
    },
  })
  let shown = pageOf([1, 2], '2')
  const pages: Record<string, typeof shown> = { 2: pageOf(second, '3'), 3: pageOf([2, 3], '4') }
  const fetchMore = jest.fn(async ({ variables, updateQuery }) => {
    const data = pages[variables.cursor]
    shown = updateQuery(shown, { fetchMoreResult: data })
    return { data }
  })
  const source = { data: shown, loading: false, fetchMore } as unknown as QueryResult<
    Entries,
    { cursor?: string }
  >
  const { result } = await renderHook(() => usePagedList(source, 'List'))
  await act(async () => result.current.fetchMore())
  expect(shown).toEqual(pageOf(ids, nextCursor))
})

interface Entries {
  List: { edges: { id: number }[]; cursorInfo: never } | null
}

/** Calls `refetchAllPages` for a list that shows four entries on two pages, while the server has `all`. */
async function refetchAllPages(all: number[], onRequest = (_show: (ids: number[]) => void) => {}) {
  const listOf = (ids: number[], count: number, next: number): Entries => ({
    List: {
      edges: ids.map(id => ({ id })),
      cursorInfo: { nextCursor: String(next), hasMore: count > 2 * next - 2, count } as never,
    },
  })
  let shown = listOf([1, 2, 3, 4], 6, 3)
  const fetchMore = jest.fn(async ({ variables }) => {
    onRequest(ids => {
      shown = listOf(ids, 6, ids.length / 2 + 1)
    })
    const cursor = Number(variables?.cursor ?? 1)
    return { data: listOf(all.slice(2 * cursor - 2, 2 * cursor), all.length, cursor + 1) }
  })
  const updateQuery = (change: (cached: Entries) => Entries | undefined) => {
    shown = change(shown) ?? shown
  }
  const source = { data: shown, loading: false, fetchMore, updateQuery }
  const { result } = await renderHook(() =>
    usePagedList(source as unknown as QueryResult<Entries, { cursor?: string }>, 'List'),
  )
  await act(async () => result.current.refetchAllPages())
  return [shown.List?.edges.map(({ id }) => id), fetchMore.mock.calls.length]
}

test.each([
  ['a new entry: the list keeps its length', [0, 1, 2, 3, 4, 5, 6], [0, 1, 2, 3], 2],
  ['one entry fewer: the list keeps its length', [1, 2, 4, 5, 6], [1, 2, 4, 5], 2],
  ['no entries any more: the list is empty', [], [], 1],
  ['the same entries: one request is enough', [1, 2, 3, 4, 5, 6], [1, 2, 3, 4], 1],
])('`refetchAllPages` gets %s', async (_name, all, shown, requests) => {
  expect(await refetchAllPages(all)).toEqual([shown, requests])
})

test('a page that is appended during `refetchAllPages` stays', async () => {
  const grow = (show: (ids: number[]) => void) => show([1, 2, 3, 4, 5, 6])
  expect(await refetchAllPages([0, 1, 2, 3, 4, 5, 6, 7], grow)).toEqual([[0, 1, 2, 3, 4, 5], 3])
})

test.each([
  ['no list', { List: null }, 1],
  ['the same page for ever', { List: { ...response([], '2').List, edges: [{ id: 1 }] } }, 2],
])('a list stays as it is if `refetchAllPages` gets %s', async (_name, data, requests) => {
  const fetchMore = jest.fn(async () => ({ data }))
  const cached = { List: { ...response([], '3').List, edges: [{ id: 1 }, { id: 2 }] } }
  const updateQuery = jest.fn(change => change(cached))
  const source = { data: cached, loading: false, fetchMore, updateQuery }
  const { result } = await renderHook(() =>
    usePagedList(source as unknown as QueryResult<Entries, { cursor?: string }>, 'List'),
  )
  await act(async () => result.current.refetchAllPages())
  expect(fetchMore).toHaveBeenCalledTimes(requests)
  for (const { value } of updateQuery.mock.results) expect(value).toBeUndefined()
})
