import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { delay, Observable, of } from 'rxjs'
import { gql } from '@/core/data/gql'
import type { CursorInfo } from '@/core/data/types'
import { useDocumentQuery } from '../useDocumentQuery'
import { usePagedList } from './usePagedList'
import { useRefetchCachedList } from './useRefetchCachedList'

interface Data {
  List: { edges: { id: string }[]; cursorInfo: CursorInfo }
}

test('another visit refetches all cached pages, and the list is never shorter meanwhile', async () => {
  let ids = 'abcdef'
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(({ variables: { cursor = '0' } }) => {
      const end = Number(cursor) + 2
      const edges = [...ids.slice(Number(cursor), end)].map(id => ({ id }))
      const cursorInfo = { count: ids.length, hasMore: end < ids.length, nextCursor: String(end) }
      return of({ data: { List: { edges, cursorInfo } } })
    }),
  })
  const query = gql`
    query list($cursor: String) {
      List(cursor: $cursor) { edges { id } cursorInfo { count hasMore nextCursor } }
    }
  `
  const lengths = new Set<number>()
  const visit = () =>
    renderHook(
      () => {
        const list = usePagedList(
          useDocumentQuery<Data, { cursor?: string }>(query, { notifyOnNetworkStatusChange: true }),
          'List',
        )
        useRefetchCachedList(list)
        lengths.add(list.edges.length)
        return { ...list, ids: list.edges.map(({ id }) => id).join('') }
      },
      {
        wrapper: ({ children }: { children: ReactNode }) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      },
    ).result

  const first = visit()
  await waitFor(() => expect(first.current.ids).toBe('ab'))
  act(() => first.current.fetchMore())
  await waitFor(() => expect(first.current.ids).toBe('abcd'))

  ids = `x${ids}`
  lengths.clear()
  const second = visit()
  expect(second.current.ids).toBe('abcd')
  await waitFor(() => expect(second.current.ids).toBe('xabc'))
  expect(first.current.ids).toBe('xabc')
  expect([...lengths]).toEqual([4])
  await waitFor(() => expect(second.current.loading).toBe(false))
})

test('a page with several lists refetches each list when it is shown again, even an empty one, but none while its query is skipped', async () => {
  const requested: string[] = []
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(({ variables: { tab } }) => {
      requested.push(tab)
      const edges = tab === 'empty' ? [] : [{ id: tab }]
      const list = { edges, cursorInfo: { count: edges.length, hasMore: false } }
      return of({ data: { List: tab === 'missing' ? null : list } }).pipe(delay(0))
    }),
  })
  const query = gql`
    query list($tab: String) { List(tab: $tab) { edges { id } cursorInfo { count hasMore } } }
  `
  const { rerender } = renderHook(
    ({ tab }: { tab: string | null }) => {
      const source = useDocumentQuery<Data, { tab: string; cursor?: string }>(query, {
        variables: { tab: tab ?? '' },
        skip: tab === null,
      })
      useRefetchCachedList(usePagedList(source, 'List'), tab)
    },
    {
      initialProps: { tab: null } as { tab: string | null },
      wrapper: ({ children }: { children: ReactNode }) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  )
  const tabs = ['full', 'empty', 'missing', null, 'full', 'empty', 'missing', null]
  for (const tab of tabs) {
    rerender({ tab })
    await act(() => new Promise(resolve => setTimeout(resolve, 10)))
  }
  expect(requested).toEqual(tabs.filter(tab => tab !== null))
})

/** Lists "a" and "b" with three records on two pages. Each request waits until `respond` is called for its page. */
function delayedLists() {
  const responses: Record<string, (() => void)[]> = {}
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(
      ({ variables: { tab, cursor = '1' } }) =>
        new Observable(observer => {
          const hasMore = cursor === '1'
          const edges = (hasMore ? [1, 2] : [3]).map(id => ({ __typename: 'Row', id: tab + id }))
          const cursorInfo = { count: 3, hasMore, nextCursor: '2' }
          responses[tab + cursor] ??= []
          responses[tab + cursor].push(() => {
            observer.next({ data: { List: { edges, cursorInfo } } })
            observer.complete()
          })
        }),
    ),
  })
  const query = gql`
    query list($tab: String, $cursor: String) {
      List(tab: $tab, cursor: $cursor) { edges { id } cursorInfo { count hasMore nextCursor } }
    }
  `
  const visit = () =>
    renderHook(
      ({ tab }: { tab: string }) => {
        const source = useDocumentQuery<Data, { tab: string; cursor?: string }>(query, {
          variables: { tab },
          notifyOnNetworkStatusChange: true,
        })
        const list = usePagedList(source, 'List')
        useRefetchCachedList(list, tab)
        return { ...list, ids: list.edges.map(({ id }) => id).join(' ') }
      },
      {
        initialProps: { tab: 'a' },
        wrapper: ({ children }: { children: ReactNode }) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      },
    )
  const respond = (page: string) => act(async () => responses[page].shift()?.())
  return { client, visit, respond }
}

test('a response that arrives after a switch to another list is not stored as that list', async () => {
  const { visit, respond } = delayedLists()
  const { result, rerender } = visit()
  await respond('a1')
  rerender({ tab: 'b' })
  await respond('b1')
  // Both lists are cached now, so each is refetched when it is shown again.
  rerender({ tab: 'a' })
  rerender({ tab: 'b' })
  await respond('b1')
  await respond('a1')
  expect(result.current.ids).toBe('b1 b2')
})

test('a refetch hides no change of the cache: a page that an earlier visit has requested, and a deleted record', async () => {
  const { client, visit, respond } = delayedLists()
  const earlier = visit()
  await respond('a1')
  act(() => earlier.result.current.fetchMore())
  earlier.unmount()

  const { result } = visit()
  await respond('a2')
  await waitFor(() => expect(result.current.ids).toBe('a1 a2 a3'))
  client.cache.evict({ id: 'Row:a2' })
  await waitFor(() => expect(result.current.ids).toBe('a1 a3'))
})

test('the next page of a list appears although the reader has opened another list meanwhile, which is still loading', async () => {
  const { visit, respond } = delayedLists()
  const { result, rerender } = visit()
  await respond('a1')
  act(() => result.current.fetchMore())
  rerender({ tab: 'b' })
  rerender({ tab: 'a' })
  await respond('a2')
  await respond('a1')
  await waitFor(() => expect(result.current).toMatchObject({ ids: 'a1 a2 a3', loading: false }))
})

test('a list that is removed from the cache while its next page loads, because the session has ended, is not refetched', async () => {
  const { client, visit, respond } = delayedLists()
  const { result } = visit()
  await respond('a1')
  act(() => result.current.fetchMore())
  client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'List' })
  await act(() => new Promise(resolve => setTimeout(resolve)))
  await respond('a2')
  expect(result.current).toMatchObject({ ids: 'a1 a2', loading: false })
})
