import { cache } from '@/core/data/client/cache'
import type { HasCurrentUserVotedPolling, Polling } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { pollingFragment } from '@/core/records/storyAddOn'
import { completeRecord } from '@/testing/completeRecord'
import FindAllUserVotesByUserIDAndPollingIDQuery from '../operations/FindAllUserVotesByUserIDAndPollingIDQuery'
import HasCurrentUserVotedPollingQuery from '../operations/HasCurrentUserVotedPollingQuery'
import { updatePollingResult } from './updatePollingResult'

const polling = { id: 'Polling:p1', fragment: pollingFragment, fragmentName: 'Polling' }
const readStats = () =>
  cache
    .readFragment<Polling>(polling)
    ?.questions?.map(({ choices }) => choices?.map(({ stats }) => stats))
const hasVoted = () =>
  cache.readQuery<HasCurrentUserVotedPolling>({
    query: HasCurrentUserVotedPollingQuery.query,
    variables: { pollingID: 'p1' },
  })?.HasCurrentUserVotedPolling

beforeEach(() => {
  cache.reset()
})

test('a vote only increases the count of the chosen answer', () => {
  const question = (id: string) => ({
    id,
    choices: [
      { id: `${id}a`, stats: 4 },
      { id: `${id}b`, stats: null },
    ],
  })
  const data = { id: 'p1', questions: [question('q1'), question('q2')] }
  cache.writeFragment({ ...polling, data: completeRecord<Polling>(pollingFragment, data) })
  updatePollingResult('p1', [
    { questionID: 'q1', choiceID: 'q1b' },
    { questionID: 'q2', choiceID: 'gone' },
  ])(cache)
  expect(readStats()).toEqual([
    [4, 1],
    [4, null],
  ])
  expect(hasVoted()).toBe(true)
})

test('a vote is stored as the reader’s own, also if the cache has an empty list of their votes', () => {
  const { query } = FindCurrentUserQuery
  const FindCurrentUser = { __typename: 'User', id: 'u1' }
  cache.writeQuery({ query, data: completeRecord(query, { FindCurrentUser }) })
  const own = {
    query: FindAllUserVotesByUserIDAndPollingIDQuery.query,
    variables: { pollingID: 'p1', userID: 'u1' },
  }
  cache.writeQuery({ ...own, data: { FindAllUserVotesByUserIDAndPollingID: [] } })
  updatePollingResult('p1', [{ questionID: 'q1', choiceID: 'q1a' }])(cache)
  expect(cache.readQuery(own)).toMatchObject({
    FindAllUserVotesByUserIDAndPollingID: [{ votes: [{ choiceID: 'q1a' }] }],
  })
})

test('for a poll that isn’t cached, only the vote is stored', () => {
  updatePollingResult('p1', [{ questionID: 'q1', choiceID: 'q1a' }])(cache)
  expect(readStats()).toBeUndefined()
  expect(hasVoted()).toBe(true)
})
