/*
 * Makes a follow fail on a mock client, then checks which error is shown and which follower count
 * the cache ends up with. Each row pairs an error message with the state that the follow-up query
 * returns, so the rows take the different paths through the `catch` block of `followOrUnfollow`.
 */
import type { FollowObjectType } from '@/core/data/schemaTypes'
import { dialogs } from '@/platform/dialogs'
import { mockClient } from '@/testing/mockClient'
import { followOrUnfollow } from './followOrUnfollow'
import {
  readFollowerCount,
  updateFollowingStatusCache,
  writeFollowerCount,
} from './updateFollowingStatusCache'

jest.mock('@/platform/dialogs', () => ({ dialogs: { alert: jest.fn() } }))

// `isFollowing` is the server's state after the failed follow. Without it the query for that state fails, too.
test.each<[string, FollowObjectType, { isFollowing?: boolean }, string, number]>([
  ['timeout', 'USER', { isFollowing: true }, 'no error', 10],
  ['timeout', 'TOPIC', { isFollowing: true }, 'no error', 10],
  ['timeout', 'USER', { isFollowing: false }, 'a banner', 9],
  ['timeout', 'TOPIC', { isFollowing: false }, 'a dialog', 9],
  ['timeout', 'PUBLISHER', {}, 'a banner', 9],
  ['duplicate key value', 'TOPIC', {}, 'no error', 9],
])('after a "%s" for a %s, with %j on the server, a follow shows %s', async (...row) => {
  const [message, objectType, { isFollowing }, shown, count] = row
  jest.mocked(dialogs.alert).mockClear()
  const triggerAlert = jest.fn()
  const object = { objectID: '1', objectType }
  const { client, cache } = mockClient({
    follow: new Error(message),
    ...(isFollowing !== undefined && {
      isUserFollowingObjectIDAndObjectType: { IsUserFollowingObjectIDAndObjectType: isFollowing },
    }),
  })
  // Starting from 9, a final 10 proves that `update` ran after the lookup. The duplicate-key row
  // stays at 9, because that path writes only the following flag.
  writeFollowerCount(cache, object, 9)
  const next = { ...object, isFollowing: true }
  const update = updateFollowingStatusCache(next)
  // The promise rejects in every row but those where the lookup finds the follow, and the checks
  // below must still run.
  await followOrUnfollow(client, { ...next, update }, triggerAlert).catch(() => {})
  expect(triggerAlert).toHaveBeenCalledTimes(shown === 'a banner' ? 1 : 0)
  expect(dialogs.alert).toHaveBeenCalledTimes(shown === 'a dialog' ? 1 : 0)
  expect(readFollowerCount(cache, object)).toBe(count)
})
