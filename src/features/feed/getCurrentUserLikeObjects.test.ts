import type { LikeInput } from '@/core/data/schemaTypes'
import { writeLike } from '@/features/comments/writeLike'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'
import { answeringClient } from '@/testing/answeringClient'
import { getCurrentUserLikeObjects } from './getCurrentUserLikeObjects'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const stories = ['a', 'b'].map((objectID): LikeInput => ({ objectID, objectType: 'STORY' }))

function start(user: object | null = { id: 'u' }) {
  const { client, cache, sent } = answeringClient({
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
    ask: (likeObjects = stories) => getCurrentUserLikeObjects({ client, likeObjects }),
    write: () => jest.advanceTimersByTime(400),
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

test('one request tells the like buttons what is liked, and nothing else', async () => {
  const { ask, write, flags, sent } = start()
  await ask()
  expect(flags()).toEqual([undefined, undefined])
  write()
  expect(flags()).toEqual([true, undefined])
  expect(sent.map(({ name }) => name)).toEqual(['findCurrentUser', 'doesCurrentUserLikeObjects'])
})

test('an answer from the cache leaves an unlike alone', async () => {
  const { ask, write, flags, setFlag, sent } = start()
  await ask()
  write()
  setFlag('a', false)
  await ask()
  write()
  expect(flags()).toEqual([false, undefined])
  expect(sent).toHaveLength(2)
})

test('so does an answer that was on its way when the reader unliked', async () => {
  const { ask, write, flags, setFlag } = start()
  setFlag('b', true)
  await ask()
  setFlag('a', false)
  write()
  expect(flags()).toEqual([false, true])
})

test('a fresh answer corrects an old flag', async () => {
  const { ask, write, flags, setFlag } = start()
  setFlag('a', false)
  await ask()
  write()
  expect(flags()[0]).toBe(true)
})

test('nobody is asked for a visitor or for an empty page', async () => {
  const visitor = start(null)
  await visitor.ask()
  const reader = start()
  await reader.ask([])
  expect([...visitor.sent, ...reader.sent].map(({ name }) => name)).toEqual([
    'findCurrentUser',
    'findCurrentUser',
  ])
})
