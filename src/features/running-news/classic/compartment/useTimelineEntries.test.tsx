import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { mockClient } from '@/testing/mockClient'
import type { ThreadStory } from '../../useFindPrevNextContentFeedByCollectionSlug'
import { useTimelineEntries } from './useTimelineEntries'

/** The id of an entry is also its time. */
const entry = (id: string) => ({ __typename: 'QuickStory', id, slug: id, createdAt: id })

/** Responds with the entry nearest to the cursor first, and without the one at the cursor. */
const feedOf = (thread: string[]) => (variables: Record<string, unknown>) => {
  const { cursor, cursorType, size } = variables as {
    cursor: string
    cursorType: string
    size: number
  }
  const matching =
    cursorType === 'AFTER'
      ? thread.filter(id => id > cursor).reverse()
      : thread.filter(id => cursorType === 'PAGE' || id < cursor)
  const edges = matching
    .slice(0, size)
    .map(id => ({ objectID: id, objectType: 'QUICK_STORY', object: entry(id) }))
  const cursorInfo = { cursorType, hasMore: matching.length > size }
  return { FindContentFeedByCollectionSlug: { edges, cursorInfo } }
}

test.each([
  ['nothing is read', 'edcba', undefined, 'edc'],
  ['an old one is read', 'fedcba', 'c', 'dcb'],
  ['the second is read', 'edcba', 'd', 'edc'],
  ['one in the middle is read', 'edcba', 'c', 'dcb'],
  ['the newest is read', 'edcba', 'e', 'edc'],
  ['the oldest is read', 'edcba', 'a', 'cba'],
  ['the newer of two is read', 'ba', 'b', 'ba'],
  ['the older of two is read', 'ba', 'a', 'ba'],
  ['the only one is read', 'a', 'a', 'a'],
])('a thread’s entries while %s', async (_, thread, read, shown) => {
  const { client } = mockClient({ findContentFeedByCollectionSlug: feedOf([...thread]) })
  const story = read ? (entry(read) as ThreadStory) : undefined
  const { result } = renderHook(() => useTimelineEntries({ collectionSlug: 'banjir', story }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  })
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(result.current.entries?.map(({ id }) => id).join('')).toBe(shown)
  expect(result.current.startsWithNewest).toBe(shown[0] === thread[0])
})
