/*
 * Tests `useTopicContents` against a mocked client, with `rerender` playing the part of a list
 * that recycles its rows or refreshes. The number of requests in `sent` shows whether stored
 * contents were reused. The hook stores contents by `Topic` object outside the component, so each
 * test passes the same objects again and uses topics of its own.
 */
import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { Topic } from '@/core/data/types'
import { simpleTopicFragment } from '@/core/records/topic'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { FeedContext } from '../list/FeedContext'
import { useTopicContents } from './useTopicContents'

test('a recycled row shows only its own topic, and fetches again only what has failed', async () => {
  const failing = new Set(['b'])
  const { client, cache, sent } = mockClient({
    FindContentFeed: ({ filters }) => {
      const [id] = (filters as { topicIDs: string[] }).topicIDs
      // `delete` returns true only if the ID was still in the set, so the first request for `b`
      // fails and the second one succeeds.
      if (failing.delete(id)) return new Error('down')
      const object = { __typename: 'VideoStory', id: `video-${id}` }
      return { FindContentFeed: { edges: [{ objectID: id, objectType: 'VIDEO_STORY', object }] } }
    },
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  )
  const [a, b] = ['a', 'b'].map(id => completeRecord<Topic>(simpleTopicFragment, { id }))
  const { result, rerender } = renderHook(useTopicContents, { wrapper, initialProps: a })
  const getShown = () => result.current.contents?.map(({ object }) => object?.id)

  await waitFor(() => expect(getShown()).toEqual(['video-a']))
  rerender(b)
  // Checked without waiting: the contents of `a` must be gone in the very first render with `b`.
  expect(getShown()).toBeUndefined()
  await waitFor(() => expect(result.current.error?.message).toBe('down'))
  rerender(a)
  expect(getShown()).toEqual(['video-a'])
  expect(result.current.error).toBeUndefined()
  rerender(b)
  await waitFor(() => expect(getShown()).toEqual(['video-b']))
  // One request for `a` and two for `b`. The return to `a` sends none, because its contents are
  // stored.
  expect(sent).toHaveLength(3)

  // The page of a video reads its `VideoStory` from the cache.
  await waitFor(() =>
    expect(Object.keys(cache.extract())).toEqual(
      expect.arrayContaining(['VideoStory:video-a', 'VideoStory:video-b']),
    ),
  )
})

test('a refresh of the feed refetches the contents, also after a failure, and the old ones stay meanwhile', async () => {
  // One response for each request, in order: the first load and three refreshes.
  const responses = ['down', 'old', 'down', 'new']
  const { client, sent } = mockClient({
    FindContentFeed() {
      const id = responses.shift()
      if (id === 'down') return new Error('down')
      const object = { __typename: 'VideoStory', id }
      return { FindContentFeed: { edges: [{ objectID: id, objectType: 'VIDEO_STORY', object }] } }
    },
  })
  let refreshedAt = 0
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FeedContext value={{ isRefreshing: false, refetch() {}, refreshedAt }}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </FeedContext>
  )
  const topic = completeRecord<Topic>(simpleTopicFragment, { id: 'c' })
  const { result, rerender } = renderHook(useTopicContents, { wrapper, initialProps: topic })
  const getShown = () => result.current.contents?.map(({ object }) => object?.id)
  const refresh = () => {
    // Must be later than both the previous refresh and the time at which contents were stored,
    // even within the same millisecond. If contents were stored at 1000 and the clock still says
    // 1000, the refresh gets 1001, and the contents count as outdated.
    refreshedAt = Math.max(Date.now(), refreshedAt) + 1
    rerender(topic)
  }

  await waitFor(() => expect(result.current.error?.message).toBe('down'))
  refresh()
  await waitFor(() => expect(getShown()).toEqual(['old']))
  refresh()
  expect(getShown()).toEqual(['old'])
  await waitFor(() => expect(result.current.error?.message).toBe('down'))
  // The failed refresh reports its error but must not remove the contents that were loaded before.
  expect(getShown()).toEqual(['old'])
  refresh()
  await waitFor(() => expect(getShown()).toEqual(['new']))
  expect(sent).toHaveLength(4)
})
