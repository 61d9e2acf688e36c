import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { Channel } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { mockClient } from '@/testing/mockClient'
import { useGetDetailStoryChannelStories } from './useGetDetailStoryChannelStories'
import { useRunningNewsData } from './useRunningNewsData'

const object = (__typename: string, id: string) => ({ __typename, id, slug: id })
const feed = (...objects: { __typename: string; id: string }[]) => ({
  FindContentFeed: {
    edges: objects.map(entry => ({ objectID: entry.id, objectType: 'STORY', object: entry })),
    cursorInfo: { cursor: '' },
  },
})

const withServer =
  ({ client }: ReturnType<typeof mockClient>) =>
  ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  )

const storyAt = (id: string, publishedAt: string) =>
  ({ ...object('Story', id), publishedAt }) as unknown as LoadedStory

test('each story of a collection has its own previous and next story', async () => {
  // The ids of the collection's stories, newest first. In this test an id is also the story's cursor.
  const published = ['4', '3', '2', '1']
  const server = mockClient({
    findCollectionBySlug: {
      FindCollectionBySlug: { id: 'c1', slug: 'gempa', updatedAt: '2026-01-01' },
    },
    FindContentFeed({ cursor, cursorType }) {
      const position = published.indexOf(String(cursor))
      const neighbours =
        cursorType === 'AFTER' ? [position, position - 1] : [position, position + 1]
      return feed(
        ...neighbours.flatMap(index => (published[index] ? object('Story', published[index]) : [])),
      )
    },
  })
  const { result, rerender } = renderHook(
    (id: string) => useRunningNewsData('gempa', { story: storyAt(id, id) }),
    { wrapper: withServer(server), initialProps: '3' },
  )
  const ids = () => result.current.data?.feed.map(({ objectID }) => objectID)
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(ids()).toEqual(['4', '3', '2'])
  rerender('1')
  await waitFor(() => expect(ids()).toEqual(['2', '1']))
  expect(server.sent.filter(({ name }) => name === 'findCollectionBySlug')).toHaveLength(1)
})

test('a story is shown alone if its neighbours fail to load', async () => {
  const server = mockClient({
    findCollectionBySlug: { FindCollectionBySlug: { id: 'c1', slug: 'gempa' } },
    FindContentFeed: ({ cursorType }) =>
      cursorType === 'AFTER'
        ? feed(object('Story', 's'), object('VideoStory', 'v'))
        : new Error('down'),
  })
  const { result } = renderHook(() => useRunningNewsData('gempa', { story: storyAt('s', '') }), {
    wrapper: withServer(server),
  })
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(result.current.data?.feed).toMatchObject([{ objectID: 's', objectType: 'STORY' }])
})

const channel = { id: 'k1', name: 'News', slug: 'news' } as Channel

test('a channel shows four other stories, and nothing if it fails to load', async () => {
  const entries = ['1', '2', '3', '4', '5'].map(id => object('Story', id))
  const server = mockClient({
    FindContentFeed: ({ filters }) =>
      (filters as { channelID: string }).channelID === 'k1' ? feed(...entries) : new Error('down'),
  })
  const { result, rerender } = renderHook(
    (page: { channel?: Channel; story: string }) =>
      useGetDetailStoryChannelStories(page.channel, { filterOutIds: [page.story] }),
    { wrapper: withServer(server), initialProps: { channel, story: '2' } as never },
  )
  const ids = () => result.current.data?.stories.map(({ id }) => id)
  expect(result.current.loading).toBe(true)
  await waitFor(() => expect(ids()).toEqual(['1', '3', '4', '5']))
  rerender({ channel, story: '9' } as never)
  expect(ids()).toEqual(['1', '2', '3', '4'])

  const other = renderHook(() => useGetDetailStoryChannelStories(brokenChannel), {
    wrapper: withServer(server),
  })
  await waitFor(() => expect(other.result.current.loading).toBe(false))
  expect(other.result.current.data).toBeUndefined()
})

const brokenChannel = { ...channel, id: 'k2' }

test.each([
  ['stays in the same channel', { ...channel }, ['1']],
  ['moves to another channel', brokenChannel, undefined],
  ['leaves its channel', undefined, undefined],
])(
  'after a failed refresh, a story that %s shows no other channel’s stories',
  async (_name, next, ids) => {
    let response: object = feed(object('Story', '1'))
    const server = mockClient({ FindContentFeed: () => response })
    const { result, rerender } = renderHook(useGetDetailStoryChannelStories, {
      wrapper: withServer(server),
      initialProps: channel as Channel | undefined,
    })
    await waitFor(() => expect(result.current.data?.stories).toHaveLength(1))
    server.cache.reset()
    response = new Error('down')
    rerender(next)
    await waitFor(() => expect(result.current.loading).toBe(false))
    expect(result.current.data?.stories.map(({ id }) => id)).toEqual(ids)
  },
)
