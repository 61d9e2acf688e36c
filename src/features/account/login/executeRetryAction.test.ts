import { AuthHelper } from '@/core/data/AuthHelper'
import { apolloClient } from '@/core/data/client/apolloClient'
import { cache } from '@/core/data/client/cache'
import { getRetryActionFromOperation } from '@/core/data/client/getRetryActionFromOperation'
import type { ReplayableAction } from '@/core/data/ReplayableAction'
import type { CompactComment } from '@/core/data/types'
import { storyStatisticFragment } from '@/core/records/story'
import { pollingFragment } from '@/core/records/storyAddOn'
import { compactCommentFragment } from '@/features/comments/operations/commentFragments'
import GetRetriedNewCommentLoadingQuery from '@/features/comments/operations/GetRetriedNewCommentLoadingQuery'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'
import IsUserFollowingObjectIDAndObjectTypeQuery from '@/features/sharing/operations/IsUserFollowingObjectIDAndObjectTypeQuery'
import {
  readFollowerCount,
  writeFollowerCount,
  writeFollowingFlag,
} from '@/features/sharing/updateFollowingStatusCache'
import HasCurrentUserVotedPollingQuery from '@/features/widgets/operations/HasCurrentUserVotedPollingQuery'
import { completeRecord } from '@/testing/completeRecord'
import { fakeFetch } from '@/testing/fakeFetch'
import { executeRetryAction } from './executeRetryAction'

jest.mock('@/platform/dialogs', () => ({ dialogs: { alert: jest.fn() } }))

const client = apolloClient({ cache: { setItem: async () => true } })
const triggerAlert = jest.fn()
const dispatch = jest.fn()
const getCurrentRoute = () => ({ name: 'Report' })

const replay = (actionName: ReplayableAction['actionName'], variables: object, notice?: string) => {
  const stored = JSON.parse(JSON.stringify({ actionName, variables, notice }))
  return executeRetryAction(stored, client, { triggerAlert }, { dispatch, getCurrentRoute })
}

const respond = (data: object, status = 200) => fakeFetch(() => ({ status, body: { data } }))

beforeEach(async () => {
  jest.clearAllMocks()
  await cache.reset()
})

test('only mutations that can be replayed have an action', () => {
  const variables = { like: { objectID: 's1' } }
  const actionOf = (operationName: string) =>
    getRetryActionFromOperation({ operationName, variables })
  expect(actionOf('createLike')).toEqual({ actionName: 'LIKE', variables })
  expect(actionOf('deleteReaction')?.actionName).toBe('DELETE_REACTION')
  expect(actionOf('findCurrentUser')).toBeNull()
})

test.each([
  ['LIKE', 8],
  ['UNLIKE', 6],
] as const)('%s sets the like count to %i and the like flag', async (actionName, count) => {
  const statistic = { id: 'StoryStatistic:s1:STORY', fragment: storyStatisticFragment }
  cache.writeFragment({
    ...statistic,
    data: {
      __typename: 'StoryStatistic',
      storyID: 's1',
      storyType: 'STORY',
      commentCount: 1,
      likeCount: 7,
      reactionCount: null,
    },
  })
  const requests = respond({ [actionName === 'LIKE' ? 'CreateLike' : 'Unlike']: null })
  const like = { objectID: 's1', objectType: 'STORY' }
  await replay(actionName, { like: { ...like, extra: 1 } })

  expect(requests[0].body).toMatchObject({ variables: { like } })
  expect(cache.readFragment(statistic)).toMatchObject({ likeCount: count })
  expect(
    cache.readQuery({
      query: IsCurrentUserLikeObjectIDAndObjectTypeQuery.query,
      variables: like,
    }),
  ).toEqual({ IsCurrentUserLikeObjectIDAndObjectType: actionName === 'LIKE' })
})

test('a replayed like of a comment and a replayed follow update the cached counts', async () => {
  const stats = { __typename: 'CommentStats', likeCount: 2 }
  const comment = {
    id: 'Comment:c1',
    fragment: compactCommentFragment,
    fragmentName: 'CompactComment',
  }
  cache.writeFragment({
    ...comment,
    data: completeRecord<CompactComment>(compactCommentFragment, { id: 'c1', stats }),
  })
  const user = { objectID: 'u2', objectType: 'USER' } as const
  writeFollowerCount(cache, user, 9)
  respond({ CreateLike: null, Follow: null })
  await replay('LIKE', { like: { objectID: 'c1', objectType: 'COMMENT' } })
  await replay('FOLLOW', { follow: user })
  expect(cache.readFragment<CompactComment>(comment)?.stats?.likeCount).toBe(3)
  expect(readFollowerCount(cache, user)).toBe(10)
})

test.each([
  ['oops', [[{ variant: 'danger' }]], false],
  ['duplicate key value', [], true],
])('a replayed follow that fails (%s) shows an error, unless already followed', async (...row) => {
  const [message, alerts, isFollowing] = row
  const publisher = { objectID: 'p1', objectType: 'PUBLISHER' } as const
  writeFollowingFlag(cache, publisher, false)
  fakeFetch(() => ({ body: { errors: [{ message }] } }))
  await replay('FOLLOW', { follow: publisher }, 'Diikuti')
  expect(triggerAlert.mock.calls).toMatchObject(alerts)
  const { query } = IsUserFollowingObjectIDAndObjectTypeQuery
  expect(cache.readQuery({ query, variables: publisher })).toEqual({
    IsUserFollowingObjectIDAndObjectType: isFollowing,
  })
})

test('a replayed vote updates the cached poll, and marks a poll as voted even if it is not cached', async () => {
  const polling = { id: 'Polling:p1', fragment: pollingFragment, fragmentName: 'Polling' }
  const choice = (id: string) => ({
    __typename: 'Choice',
    id,
    questionID: 'q1',
    detail: '',
    mediaID: '',
    position: 1,
    stats: 3,
  })
  const question = { __typename: 'Question', id: 'q1', pollingID: 'p1', detail: '', position: 1 }
  const choices = ['a', 'b', 'c'].map(choice)
  cache.writeFragment({
    ...polling,
    data: {
      __typename: 'Polling',
      id: 'p1',
      name: '',
      mediaID: '',
      description: '',
      startsAt: '',
      endsAt: '',
      questions: [{ ...question, choices }],
    },
  })
  respond({ VotePolling: null })
  const votes = ['a', 'c'].map(choiceID => ({ questionID: 'q1', choiceID }))
  await replay('POLLING', { vote: { pollingID: 'p1', votes } })
  await replay('POLLING', { vote: { pollingID: 'unknown', votes } })

  const stored = cache.readFragment<{ questions: { choices: { stats: number }[] }[] }>(polling)
  expect(stored?.questions[0].choices.map(({ stats }) => stats)).toEqual([4, 3, 4])
  for (const pollingID of ['p1', 'unknown']) {
    const query = { query: HasCurrentUserVotedPollingQuery.query, variables: { pollingID } }
    expect(cache.readQuery(query)).toEqual({ HasCurrentUserVotedPolling: true })
  }
})

test('the comment composer shows its loading state during the request only, also when that fails', async () => {
  const loading = { query: GetRetriedNewCommentLoadingQuery.query, variables: { storyID: 's1' } }
  const isLoading = () => cache.readQuery<Record<string, boolean>>(loading)
  const during: unknown[] = []
  fakeFetch(() => {
    during.push(isLoading()?.GetRetriedNewCommentLoading)
    return { status: 400, body: 'no' }
  })
  await replay('CREATE_COMMENT', { comment: { storyID: 's1', document: {} } })
  expect([...during, isLoading()?.GetRetriedNewCommentLoading]).toEqual([true, false])
})

test('a replayed report opens ReportSuccess half a second after its response', async () => {
  jest.useFakeTimers()
  const report = { type: 'SPAM', objectType: 'COMMENT', objectID: 'm1', description: '' }
  const dates = { createdAt: null, updatedAt: null, deletedAt: null }
  respond({ CreateReport: { __typename: 'Report', id: 'r1', userID: 'u1', ...report, ...dates } })
  const done = replay('CREATE_REPORT', { report })
  await jest.advanceTimersByTimeAsync(100)
  await done
  expect(dispatch).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(500)
  jest.useRealTimers()
  expect(dispatch.mock.calls[0][0]).toMatchObject({
    type: 'REPLACE',
    payload: { name: 'ReportSuccess', params: { type: 'COMMENT', value: 'spam' } },
  })
})

const failed = 'Maaf, sedang terjadi kesalahan, silahkan coba beberapa saat lagi'
test.each([
  [{ data: { BlockUser: true } }, 'success', 'Berhasil memblokir pengguna'],
  [{ data: { BlockUser: false, FindCurrentUser: null } }, 'danger', failed],
  [
    { errors: [{ message: 'x', extensions: { message: 'reached maximum block count' } }] },
    'danger',
    'Gagal, kamu melebihi batas blokir pengguna',
  ],
])('a replayed block with the response %j shows its result', async (body, variant, message) => {
  fakeFetch(() => ({ body }))
  await replay('BLOCK_USER', { userID: 'u2' })
  expect(triggerAlert.mock.calls).toEqual([[{ message, position: 'sticky', variant }]])
})

test.each([
  ['the action of a reader is replayed when they log in again', 'u1', 'u1', 1],
  ['the action of a reader is discarded when another one logs in', 'u1', 'u2', 0],
  ['the action of a guest is replayed for any reader who logs in', undefined, 'u2', 1],
])('%s', async (_name, readerID, id, attempts) => {
  const requests = respond({ Follow: null })
  AuthHelper.readerID = id
  const variables = { follow: { objectID: 't1', objectType: 'TOPIC' } }
  const action = { actionName: 'FOLLOW', variables, readerID, notice: 'Diikuti' } as const
  await executeRetryAction(action, client, { triggerAlert }, { dispatch, getCurrentRoute })
  expect(requests).toHaveLength(attempts)
  expect(triggerAlert).toHaveBeenCalledTimes(attempts)
})

test('an action without variables sends no request', async () => {
  const requests = respond({})
  await replay('FOLLOW', {})
  await replay('ANSWER_FORM', {})
  await replay('UNKNOWN' as never, {})
  expect(requests).toHaveLength(0)
})
