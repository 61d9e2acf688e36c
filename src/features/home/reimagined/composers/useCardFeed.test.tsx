import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { Polling } from '@/core/data/types'
import { useLiveRecord } from '@/core/data/useLiveRecord'
import { pollingFragment } from '@/core/records/storyAddOn'
import { updatePollingResult } from '@/features/widgets/polls/updatePollingResult'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { useComposeLatestSectionData } from './useComposeLatestSectionData'

const older = '2020-01-01T00:00:00Z'

function mockServer(secondPage: string[] | Error = ['c', 'd']) {
  const server = mockClient({
    CountReactionOnObject: { CountReactionOnObject: null },
    FindContentFeed: ({ cursor }) => {
      const page = cursor ? secondPage : ['a', 'b']
      if (page instanceof Error) return page
      return {
        FindContentFeed: {
          edges: page.map(id => ({
            objectID: id,
            objectType: 'STORY',
            object: { __typename: cursor ? 'QuickStory' : 'Story', id, slug: id },
          })),
          cursorInfo: { hasMore: true, nextCursor: cursor ? '2019-01-01T00:00:00Z' : older },
        },
      }
    },
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={server.client}>{children}</ApolloProvider>
  )
  return { ...server, wrapper }
}

async function openTwoPages(secondPage?: string[] | Error) {
  const server = mockServer(secondPage)
  const { result } = renderHook(useComposeLatestSectionData, server)
  await waitFor(() => expect(result.current.loading).toBe(false))
  await act(async () => result.current.fetchMore())
  await waitFor(() => expect(result.current.loading).toBe(false))
  return { ...server, result }
}

test('the reaction counts of a later page are fetched at once, and its records stay in the cache until a refresh', async () => {
  const { result, sent, cache } = await openTwoPages()
  const stories = () => Object.keys(cache.extract()).filter(id => id.startsWith('QuickStory:'))
  expect(result.current.data).toHaveLength(4)
  expect(sent.slice(2).map(({ variables }) => variables)).toEqual([
    { objectID: 'c', objectType: 'QUICK_STORY' },
    { objectID: 'd', objectType: 'QUICK_STORY' },
  ])
  await waitFor(() => expect(stories()).toHaveLength(2))
  cache.gc()
  expect(stories()).toHaveLength(2)

  await act(async () => result.current.refetch())
  await waitFor(() => expect(result.current.data).toHaveLength(2))
  expect(stories()).toHaveLength(0)
})

test('a later page that has failed shows a button, and can be fetched again', async () => {
  const { result, sent } = await openTwoPages(new Error('down'))
  expect(result.current.error?.message).toBe('down')
  expect(result.current.data.at(-1)).toMatchObject({ type: 'loadmore', value: 'more' })
  await act(async () => result.current.fetchMore())
  expect(sent).toHaveLength(3)
})

test('a card that is on two pages is rendered once, and the card after it keeps its number', async () => {
  const { result } = await openTwoPages(['b', 'c'])
  const positions = result.current.data.map(({ position }) => position?.objectPosition)
  expect(positions).toEqual([1, 2, 4])
})

test('a vote updates a poll that came from a query without the cache', async () => {
  const { wrapper, cache } = mockServer()
  const poll = completeRecord<Polling>(pollingFragment, {
    id: 'p',
    questions: [{ id: 'q', choices: [{ id: 'yes', stats: 4 }] }],
  })
  const { result } = renderHook(() => useLiveRecord(poll, pollingFragment, 'Polling'), { wrapper })
  act(() => updatePollingResult('p', [{ questionID: 'q', choiceID: 'yes' }])(cache))
  await waitFor(() => expect(result.current.questions?.[0].choices?.[0].stats).toBe(5))
})
