import { cache } from '@/core/data/client/cache'
import type { UserReactionType } from '@/core/data/schemaTypes'
import type { CountReactionOnObject, FindCurrentUserReactionOnObject } from '@/core/data/types'
import CountReactionOnObjectQuery from './operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from './operations/FindCurrentUserReactionOnObjectQuery'
import { updateReactionCache } from './updateReactionCache'

const variables = { objectID: '1', objectType: 'STORY' } as const
const counts = { query: CountReactionOnObjectQuery.query, variables }
const own = { query: FindCurrentUserReactionOnObjectQuery.query, variables }

const readCounts = () => {
  const found = cache.readQuery<CountReactionOnObject>(counts)?.CountReactionOnObject
  return [found?.total, ...(found?.details ?? []).map(({ count }) => count)]
}
const readOwn = () =>
  cache.readQuery<FindCurrentUserReactionOnObject>(own)?.FindCurrentUserReactionOnObject
const response = { CreateReaction: { __typename: 'UserReaction', id: 'r2' } as const }

beforeEach(() => {
  cache.reset()
})

function store(like: number, sad: number, reaction?: UserReactionType) {
  const entry = (reactionType: UserReactionType, count: number) =>
    ({ __typename: 'ReactionCountEntry', reactionType, count }) as const
  cache.writeQuery<CountReactionOnObject>({
    ...counts,
    data: {
      CountReactionOnObject: {
        __typename: 'ReactionCount',
        total: 99,
        details: [entry('LIKE', like), entry('SAD', sad)],
      },
    },
  })
  cache.writeQuery<FindCurrentUserReactionOnObject>({
    ...own,
    data: {
      FindCurrentUserReactionOnObject: reaction
        ? { __typename: 'UserReaction', id: 'r1', objectType: 'STORY', reactionType: reaction }
        : null,
    },
  })
}

test.each([
  ['CREATE', undefined, 'LIKE', [4, 3, 1], 'LIKE'],
  ['CREATE', undefined, 'ANGRY', [3, 2, 1], 'ANGRY'],
  ['UPDATE', 'LIKE', 'SAD', [3, 1, 2], 'SAD'],
  ['UPDATE', 'SAD', 'SAD', [3, 2, 1], 'SAD'],
  ['DELETE', undefined, 'LIKE', [2, 1, 1], undefined],
] as const)(
  '%s from %s to %s leaves the counts %j',
  (type, prevReactionType, reactionType, expectedCounts, reaction) => {
    store(2, 1, prevReactionType)
    updateReactionCache({ type, prevReactionType, variables: { ...variables, reactionType } })(
      cache,
      { data: response },
    )
    expect(readCounts()).toEqual(expectedCounts)
    expect(readOwn()?.reactionType).toBe(reaction)
  },
)

test('a removed reaction leaves no record, and its count never falls below zero', () => {
  store(0, 1, 'LIKE')
  const update = { type: 'DELETE', variables: { ...variables, reactionType: 'LIKE' } } as const
  updateReactionCache(update)(cache, {
    data: { DeleteReaction: { __typename: 'UserReaction', id: 'r1' } },
  })
  expect(readCounts()).toEqual([1, 0, 1])
  expect(readOwn()).toBeNull()
  expect(Object.keys(cache.extract())).toEqual(['ROOT_QUERY'])
})

test('without cached counts the cache doesn’t change', () => {
  const update = { type: 'CREATE', variables: { ...variables, reactionType: 'LIKE' } } as const
  updateReactionCache(update)(cache, { data: response })
  expect(cache.extract()).toEqual({})
})
