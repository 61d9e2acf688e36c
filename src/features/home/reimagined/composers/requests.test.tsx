import { CombinedGraphQLErrors } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import '@/core/data/errors'
import { mockClient } from '@/testing/mockClient'
import type { Tracker } from '@/tracking/Tracker'
import { TrackerProvider } from '@/tracking/TrackerProvider'
import { useComposeDetailChannelSectionData } from './useComposeDetailChannelSectionData'
import { useComposeForYouSectionData } from './useComposeForYouSectionData'
import { useComposeHomeSectionData } from './useComposeHomeSectionData'
import { useDetailTopicData } from './useDetailTopicData'

jest.mock('@/tracking/observers/useFocusedState', () => ({ useFocusedState: () => true }))

interface Feed {
  loading: boolean
  refetch: () => void
  fetchMore?: () => void
}

/**
 * Renders a composer with a fake server. `waitForRequests` and `requestsAfter` return the names of the requests since
 * the last call.
 */
function renderComposer<Result extends Feed>(
  useFeed: () => Result,
  responses: Parameters<typeof mockClient>[0],
) {
  const { client, sent } = mockClient(responses)
  const tracker = {
    userIdentity: { userAliasId: 'alias-1' },
    onChange: () => () => {},
  } as unknown as Tracker
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      <TrackerProvider tracker={tracker}>{() => children}</TrackerProvider>
    </ApolloProvider>
  )
  const { result } = renderHook(useFeed, { wrapper })
  const waitForRequests = async () => {
    await waitFor(() => expect(result.current.loading).toBe(false))
    return sent.splice(0).map(({ name }) => name)
  }
  const requestsAfter = async (act_: (feed: Result) => void) => {
    await act(async () => act_(result.current))
    return waitForRequests()
  }
  return { result, sent, waitForRequests, requestsAfter }
}

const belowTop = [
  'FindContentFeed',
  'FindAllAudioStories',
  'findPinnedCollection',
  'searchAllCollections',
  'FindTrendingUGCFeed',
  'findPromotedTopics',
  'FindChannelsWithRecentContents',
]

test('the home page fetches the sections at its top first, and never the feed of a missing collection', async () => {
  const { waitForRequests, requestsAfter, sent, result } = renderComposer(
    useComposeHomeSectionData,
    {
      findPinnedCollection: new Error('NotFound: collection not found'),
      findPromotedTopics: { FindPromotedTopics: [] },
      FindContentFeed: { FindContentFeed: null },
      FindAllAudioStories: { FindAllAudioStories: null },
      searchAllCollections: { SearchAllCollections: null },
      FindTrendingUGCFeed: { FindTrendingUGCFeed: null },
      FindChannelsWithRecentContents: new Error('out of order'),
    },
  )
  act(() => result.current.refetch())
  expect(sent.map(({ name }) => name)).toEqual(['findPinnedCollection', 'findPromotedTopics'])
  const first = await waitForRequests()
  expect(first).toEqual(['findPinnedCollection', 'findPromotedTopics', ...belowTop])
  const refreshed = await requestsAfter(feed => feed.refetch())
  expect(refreshed.sort()).toEqual([...first].sort())
})

test('a collection that is no longer pinned disappears from the home page', async () => {
  let isPinned = true
  const nothing = new CombinedGraphQLErrors({
    errors: [{ message: 'NotFound: collection not found' }],
  })
  const { waitForRequests, requestsAfter, result } = renderComposer(useComposeHomeSectionData, {
    findPinnedCollection: ({ category }) =>
      category === 'LORVANTAPLUS' && isPinned
        ? { FindPinnedCollection: { id: 'c1', slug: 'jejak-garam', topics: [] } }
        : nothing,
  })
  const types = () => result.current.data.map(({ type }) => type)
  await waitForRequests()
  expect(types()).toEqual(['marketing-banner', 'pinned-lrvplus'])
  isPinned = false
  await requestsAfter(feed => feed.refetch())
  await waitFor(() => expect(types()).toEqual(['marketing-banner']))
})

test('after a failed refresh the home page still has all of its sections', async () => {
  let isDown = false
  const topics = { FindPromotedTopics: [{ id: 't1', slug: 'harga-pangan' }] }
  const audio = { id: 'a1', publishedAudio: { id: 'p1' } }
  const { waitForRequests, requestsAfter, result } = renderComposer(useComposeHomeSectionData, {
    findPromotedTopics: () => (isDown ? new Error('down') : topics),
    FindAllAudioStories: () =>
      isDown ? new Error('down') : { FindAllAudioStories: { edges: [audio] } },
  })
  const types = () => result.current.data.map(({ type }) => type)
  await waitForRequests()
  const all = ['topic', 'marketing-banner', 'audio-recommendation', 'channel-topics']
  expect(types()).toEqual(all)
  isDown = true
  await requestsAfter(feed => feed.refetch())
  expect(result.current.hasFailed).toBe(true)
  expect(types()).toEqual(all)
})

test('a refresh of a missing topic fetches only the topic', async () => {
  const { waitForRequests, requestsAfter } = renderComposer(
    () => useDetailTopicData({ slug: 'hilang' }),
    {
      findTopicBySlug: new Error('not found'),
    },
  )
  expect(await waitForRequests()).toEqual(['findTopicBySlug'])
  expect(await requestsAfter(feed => feed.refetch())).toEqual(['findTopicBySlug'])
})

test('for a missing channel no query is sent that needs its id', async () => {
  const { waitForRequests, requestsAfter } = renderComposer(
    () => useComposeDetailChannelSectionData({ slug: 'hilang' }),
    {
      FindChannelBySlug: { FindChannelBySlug: null },
      FindAllVideoStories: { FindAllVideoStories: null },
    },
  )
  const known = ['FindChannelBySlug', 'FindAllVideoStories']
  expect(await waitForRequests()).toEqual(known)
  expect(await requestsAfter(feed => feed.refetch())).toEqual(known)
})

test('the "For You" feed ends after fifty entries, even if the server has more', async () => {
  const { waitForRequests, requestsAfter, result } = renderComposer(useComposeForYouSectionData, {
    FindPersonalisedTopics: { FindPersonalisedTopics: null },
    FindMostCommentedStoryFeed: { FindMostCommentedStoryFeed: null },
    FindPollingSectionWidgetOnHomepage: { FindPollingSectionWidgetOnHomepage: null },
    FindTrendingUGCFeed: { FindTrendingUGCFeed: null },
    FindPersonalisedContentFeed: ({ cursor }) => ({
      FindPersonalisedContentFeed: {
        edges: Array.from({ length: 25 }, (_, index) => ({
          object: { __typename: 'Story', id: `${cursor}-${index}`, slug: `${cursor}-${index}` },
        })),
        cursorInfo: { cursor, nextCursor: String(Number(cursor) + 1), hasMore: true },
      },
    }),
  })
  await waitForRequests()
  expect(result.current.sectionData).toHaveLength(25)
  expect(await requestsAfter(feed => feed.fetchMore())).toContain('FindPersonalisedContentFeed')
  expect(result.current.sectionData).toHaveLength(50)
  expect(await requestsAfter(feed => feed.fetchMore())).toEqual([])
})
