import type { LikeInput } from '@/core/data/schemaTypes'
import { writeLike } from '@/features/comments/writeLike'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'
import { mockClient } from '@/testing/mockClient'
import { getCurrentUserLikeObjects } from './getCurrentUserLikeObjects'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const stories = ['a', 'b'].map((objectID): LikeInput => ({ objectID, objectType: 'STORY' }))

function setUpLikes(user: object | null = { id: 'u' }) {
  const { client, cache, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: user },
    doesCurrentUserLikeObjects: {
      DoesCurrentUserLikeObjects: stories.map(story => ({
        __typename: 'LikedObject',
        ...story,
        userFlag: { __typename: 'LikeFlag', isLiked: story.objectID === 'a' },
      })),
    },
  })
  return {
    sent,
    fetchLikes: (likeObjects = stories) => getCurrentUserLikeObjects({ client, likeObjects }),
    waitForWrite: () => jest.advanceTimersByTime(400),
    setFlag: (objectID: string, flag: boolean) =>
      writeLike(cache, { objectID, objectType: 'STORY' }, { flag, count: 1 }),
    flags: () =>
      stories.map(variables => {
        const { query } = IsCurrentUserLikeObjectIDAndObjectTypeQuery
        const stored = cache.readQuery<Record<string, boolean>>({ query, variables })
        return stored?.IsCurrentUserLikeObjectIDAndObjectType
      }),
  }
}

test('one request puts the likes of all objects into the cache', async () => {
  const { fetchLikes, waitForWrite, flags, sent } = setUpLikes()
  await fetchLikes()
  expect(flags()).toEqual([undefined, undefined])
  waitForWrite()
  expect(flags()).toEqual([true, undefined])
  expect(sent.map(({ name }) => name)).toEqual(['findCurrentUser', 'doesCurrentUserLikeObjects'])
})

test('a cached result doesn’t overwrite an unlike', async () => {
  const { fetchLikes, waitForWrite, flags, setFlag, sent } = setUpLikes()
  await fetchLikes()
  waitForWrite()
  setFlag('a', false)
  await fetchLikes()
  waitForWrite()
  expect(flags()).toEqual([false, undefined])
  expect(sent).toHaveLength(2)
})

test('a result doesn’t overwrite an unlike that happens while it is fetched', async () => {
  const { fetchLikes, waitForWrite, flags, setFlag, sent } = setUpLikes()
  setFlag('a', true)
  const fetched = fetchLikes()
  while (sent.length < 2) await Promise.resolve()
  setFlag('a', false)
  await fetched
  waitForWrite()
  expect(flags()[0]).toBe(false)
})

test('a result doesn’t overwrite an unlike that happens before it is written', async () => {
  const { fetchLikes, waitForWrite, flags, setFlag } = setUpLikes()
  setFlag('b', true)
  await fetchLikes()
  setFlag('a', false)
  waitForWrite()
  expect(flags()).toEqual([false, true])
})

test('a new result overwrites an old unlike', async () => {
  const { fetchLikes, waitForWrite, flags, setFlag } = setUpLikes()
  setFlag('a', false)
  await fetchLikes()
  waitForWrite()
  expect(flags()[0]).toBe(true)
})

test('nothing is fetched for a guest or for an empty page', async () => {
  const visitor = setUpLikes(null)
  await visitor.fetchLikes()
  const reader = setUpLikes()
  await reader.fetchLikes([])
  expect([...visitor.sent, ...reader.sent].map(({ name }) => name)).toEqual([
    'findCurrentUser',
    'findCurrentUser',
  ])
})
