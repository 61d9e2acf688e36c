import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { delay, of, throwError } from 'rxjs'
import { gql } from '@/core/data/gql'
import type { CursorInfo } from '@/core/data/types'
import { useDocumentQuery } from '../useDocumentQuery'
import { usePagedList } from './usePagedList'

interface Data {
  List: { edges: { id: string }[]; cursorInfo: CursorInfo }
}

const query = gql`
  query list($cursor: String) {
    List(cursor: $cursor) { edges { id } cursorInfo { hasMore nextCursor } }
  }
`

/** Opens a list in which only the entries with a capital letter have a row. Without a page the request fails. */
function open(getPage: (cursor: number) => string | undefined, pageCount = 99) {
  const requested: string[] = []
  const states: string[] = []
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(({ variables: { cursor = '1' } }) => {
      requested.push(cursor)
      const page = getPage(Number(cursor))
      if (page === undefined) return throwError(() => new Error('down'))
      const edges = [...page].map(id => ({ id }))
      const nextCursor = String(Number(cursor) + 1)
      const cursorInfo = { hasMore: Number(cursor) < pageCount, nextCursor }
      return of({ data: { List: { edges, cursorInfo } } }).pipe(delay(0))
    }),
  })
  const isShown = ({ id }: { id: string }) => id < 'a'
  const { result } = renderHook(
    () => {
      const source = useDocumentQuery<Data, { cursor?: string }>(query, {
        notifyOnNetworkStatusChange: true,
      })
      const list = usePagedList(source, 'List', { isShown })
      const rows = list.edges.filter(isShown).map(({ id }) => id)
      const outcome = list.hasFailed ? 'failed' : rows.join('') || 'no rows'
      const state = list.loading ? 'loading' : outcome
      if (states.at(-1) !== state) states.push(state)
      return list
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  )
  /** Waits for the end of the requests. Returns the cursors and the states since the last call. */
  async function settle() {
    await waitFor(() => expect(result.current.loading).toBe(false))
    return [requested.splice(0).join(''), ...states.splice(0)]
  }
  /** Replaces an entry in the cache, as if the reader had deleted it. */
  const replace = (id: string, next: string) =>
    act(async () => {
      client.cache.updateQuery<Data>({ query }, data => {
        if (!data) return data
        const edges = data.List.edges.map(edge => (edge.id === id ? { id: next } : edge))
        return { List: { ...data.List, edges } }
      })
      await new Promise(resolve => setTimeout(resolve))
    })
  return { list: result, replace, settle }
}

test.each([
  ['are skipped', ['a', 'bc', 'Ad'], '123', 'A'],
  ['are the whole list', ['a', 'b'], '12', 'no rows'],
  ['never end', [...'abcdefghij'], '123456', 'no rows'],
])('first pages without a row %s', async (_name, pages, requested, outcome) => {
  const { settle } = open(cursor => pages[cursor - 1], pages.length)
  expect(await settle()).toEqual([requested, 'loading', outcome])
})

test('a server that repeats a page without a row gets only a few requests', async () => {
  const { settle } = open(() => 'a')
  expect(await settle()).toEqual(['123456', 'loading', 'no rows'])
})

test('a refetch skips the first pages without a row again, also after a failure', async () => {
  let pages: (string | undefined)[] = ['a', undefined]
  const { list, settle } = open(cursor => pages[cursor - 1])
  expect(await settle()).toEqual(['12', 'loading', 'failed'])
  pages = ['a', 'B']
  for (let turn = 0; turn < 2; turn++) {
    await act(async () => void list.current.refetch())
    expect(await settle()).toEqual(['12', 'loading', 'B'])
  }
})

test('the next pages are also fetched if the reader deletes the only entry with a row', async () => {
  const { replace, settle } = open(cursor => ['a', 'B', 'c', 'D'][cursor - 1], 4)
  expect(await settle()).toEqual(['12', 'loading', 'B'])
  await replace('B', 'b')
  expect(await settle()).toEqual(['34', 'loading', 'D'])
})
