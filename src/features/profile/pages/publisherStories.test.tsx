import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { mockClient } from '@/testing/mockClient'
import { usePublisherStoryFeedHandler } from './classic/feedHandlers'
import { useComposeProfileDetail } from './reimagined/useComposeProfileDetail'

jest.mock('@/navigation/useOnPageReturn', () => ({ useOnPageReturn() {} }))
jest.mock('@/navigation/routes', () => ({ useRouteParams: () => ({ author: 'kabar' }) }))

type Feed = { edges: unknown[]; loading: boolean; fetchMore: () => void }

const useDefaultFeed = () => {
  const { sectionData, ...feed } = useComposeProfileDetail()
  return { ...feed, edges: sectionData.filter(({ value }) => Object(value).__typename === 'Story') }
}
const useClassicFeed = () => usePublisherStoryFeedHandler('p1', true)
const useClassicUserFeed = () => usePublisherStoryFeedHandler('p1', false)

function visit(useFeed: () => Feed, getNextCursor: (page: number) => string) {
  const getPage = ({ cursor }: { cursor?: unknown }) => {
    const page = Number(cursor ?? 1)
    return {
      edges: [1, 2].map(index => ({ __typename: 'Story', id: `${page}-${index}` })),
      cursorInfo: { hasMore: true, nextCursor: getNextCursor(page) },
    }
  }
  const { client, cache, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    findProfileBySlug: {
      FindProfileBySlug: { __typename: 'Publisher', id: 'p1', slug: 'kabar' },
    },
    findStoryFeedByPublisherID: variables => ({ FindStoryFeedByPublisherID: getPage(variables) }),
    findStoryFeedByAuthorID: variables => ({ FindStoryFeedByAuthorID: getPage(variables) }),
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  )
  return { cache, sent, ...renderHook(useFeed, { wrapper }) }
}

test.each<[string, () => Feed, object]>([
  ['a publisher’s stories', useDefaultFeed, { publisherID: 'p1', cursorType: 'PAGE', size: 5 }],
  [
    'a publisher’s stories (classic)',
    useClassicFeed,
    { publisherID: 'p1', cursorType: 'BEFORE', size: 10 },
  ],
  [
    'another user’s stories (classic)',
    useClassicUserFeed,
    { authorID: 'p1', cursorType: 'BEFORE', size: 10 },
  ],
])('only the first page is written to the cache: %s', async (_name, useFeed, variables) => {
  const { cache, sent, result } = visit(useFeed, page => String(page + 1))
  for (const count of [2, 4]) {
    await waitFor(() => expect(result.current.edges).toHaveLength(count))
    await waitFor(() => expect(result.current.loading).toBe(false))
    await act(async () => result.current.fetchMore())
  }
  const cachedIDs = JSON.stringify(cache.extract()).match(/\d-\d/g)
  expect(cachedIDs).toEqual(['1-1', '1-2'])
  const requests = sent.filter(({ name }) => name.startsWith('findStoryFeed'))
  expect(requests.at(-1)?.variables).toEqual({ ...variables, cursor: '3' })
})

test('an empty `nextCursor` stands for the cursor "1" in the default interface', async () => {
  const { result, sent } = visit(useDefaultFeed, () => '')
  await waitFor(() => expect(result.current.edges).toHaveLength(2))
  sent.splice(0)
  await act(async () => result.current.fetchMore())
  expect(sent[0]?.variables).toMatchObject({ publisherID: 'p1', cursor: '1' })
})
