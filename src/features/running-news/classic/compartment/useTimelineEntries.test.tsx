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
  ['no entry', 'edcba', undefined, 'edc'],
  ['an old entry', 'fedcba', 'c', 'dcb'],
  ['the second entry', 'edcba', 'd', 'edc'],
  ['an entry in the middle', 'edcba', 'c', 'dcb'],
  ['the newest entry', 'edcba', 'e', 'edc'],
  ['the oldest entry', 'edcba', 'a', 'cba'],
  ['the newer of two entries', 'ba', 'b', 'ba'],
  ['the older of two entries', 'ba', 'a', 'ba'],
  ['the only entry', 'a', 'a', 'a'],
])('the timeline of a thread while the reader has %s open', async (_, thread, read, shown) => {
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
