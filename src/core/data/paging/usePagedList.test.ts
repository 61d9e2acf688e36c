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

test('a page of the list before another order was chosen is left out', async () => {
  const held = answer([1, 2], '3')
  const fetchMore = jest.fn().mockReturnValue(new Promise(() => {}))
  const sourceOf = (order: string) =>
    ({ data: held, loading: false, fetchMore, variables: { order } }) as unknown as QueryResult<
      Data,
      { cursor?: string }
    >
  const { result, rerender } = renderHook(
    (order: string) => usePagedList(sourceOf(order), 'List'),
    {
      initialProps: 'newest',
    },
  )
  const ask = () => act(async () => result.current.fetchMore())
  await ask()
  rerender('oldest')
  await ask()
  const next = { fetchMoreResult: answer([3], '', false) }
  const lists = fetchMore.mock.calls.map(([{ updateQuery }]) => updateQuery(held, next))
  expect(lists.map(({ List }) => List.edges.length)).toEqual([2, 3])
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
  // Not only while a request runs: there is a moment between two pages that hold nothing new.
  expect(result.current).toMatchObject({ hasNextPageFailed: false, loading: true })
})

test.each([
  ['that holds nothing new is passed over', [2, 1], [1, 2, 3], '4'],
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

/** A list of which the reader has two pages with two entries, renewed by a server that has these now. */
async function renew(all: number[], onRequest = (_show: (ids: number[]) => void) => {}) {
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
  const updateQuery = (change: (held: Entries) => Entries | undefined) => {
    shown = change(shown) ?? shown
  }
  const source = { data: shown, loading: false, fetchMore, updateQuery }
  const { result } = await renderHook(() =>
    usePagedList(source as unknown as QueryResult<Entries, { cursor?: string }>, 'List'),
  )
  await act(async () => result.current.renew())
  return [shown.List?.edges.map(({ id }) => id), fetchMore.mock.calls.length]
}

test.each([
  ['a new entry', [0, 1, 2, 3, 4, 5, 6], [0, 1, 2, 3], 2],
  ['a lost one', [1, 2, 4, 5, 6], [1, 2, 4, 5], 2],
  ['nothing any more', [], [], 1],
  ['what it had, by a single request', [1, 2, 3, 4, 5, 6], [1, 2, 3, 4], 1],
])('a renewed list keeps its length, with %s', async (_name, all, shown, requests) => {
  expect(await renew(all)).toEqual([shown, requests])
})

test('a page that comes during the renewal stays', async () => {
  const grow = (show: (ids: number[]) => void) => show([1, 2, 3, 4, 5, 6])
  expect(await renew([0, 1, 2, 3, 4, 5, 6, 7], grow)).toEqual([[0, 1, 2, 3, 4, 5], 3])
})

test.each([
  ['nothing', { List: null }, 1],
  ['the same page for ever', { List: { ...answer([], '2').List, edges: [{ id: 1 }] } }, 2],
])('a list whose renewal brings %s stays', async (_name, data, requests) => {
  const fetchMore = jest.fn(async () => ({ data }))
  const held = { List: { ...answer([], '3').List, edges: [{ id: 1 }, { id: 2 }] } }
  const updateQuery = jest.fn(change => change(held))
  const source = { data: held, loading: false, fetchMore, updateQuery }
  const { result } = await renderHook(() =>
    usePagedList(source as unknown as QueryResult<Entries, { cursor?: string }>, 'List'),
  )
  await act(async () => result.current.renew())
  expect(fetchMore).toHaveBeenCalledTimes(requests)
  for (const { value } of updateQuery.mock.results) expect(value).toBeUndefined()
})
