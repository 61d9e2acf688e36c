/*
 * Tests following from the press of a button to the Apollo cache, with `mockClient` answering by
 * operation name. The first and last tests render `FollowHandler` and read its state from the
 * button's label. The middle one calls the cache update directly, to check the reader's own count.
 */
import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import FindCountFollowedByUserIDAndObjectTypeQuery from '@/features/profile/operations/FindCountFollowedByUserIDAndObjectTypeQuery'
import { mockClient } from '@/testing/mockClient'
import { FollowHandler } from './FollowHandler'
import {
  readFollowerCount,
  updateFollowerCountCache,
  writeFollowerCount,
} from './updateFollowingStatusCache'

const topic = { objectID: 't1', objectType: 'TOPIC' } as const
const reader = { FindCurrentUser: { __typename: 'User', id: 'u1' } }

/**
 * The label stands for the handler's state: `memuat` while loading or sending, `diikuti` when
 * followed, `ikuti` when not. Rejections are swallowed in the press handler, since a failed follow
 * would otherwise be an unhandled rejection.
 */
function renderButton(responses: Parameters<typeof mockClient>[0]) {
  const server = mockClient(responses)
  render(
    <ApolloProvider client={server.client}>
      <FollowHandler {...topic}>
        {(toggleFollow, isFollowing, loading) => (
          <Pressable onPress={() => toggleFollow().catch(() => {})}>
            <Text>{loading ? 'memuat' : isFollowing ? 'diikuti' : 'ikuti'}</Text>
          </Pressable>
        )}
      </FollowHandler>
    </ApolloProvider>,
  )
  return server
}

test('a follow is sent once, appears on all screens, and only changes a count that is cached', async () => {
  const { cache, sent } = renderButton({
    findCurrentUser: reader,
    isUserFollowingObjectIDAndObjectType: { IsUserFollowingObjectIDAndObjectType: false },
    follow: { Follow: { id: 'f1' } },
    unfollow: { Unfollow: { id: 'f1' } },
  })
  fireEvent.press(await screen.findByText('ikuti'))
  // A second press while the first is under way, which must not send another request.
  fireEvent.press(screen.getByText('memuat'))
  expect(await screen.findByText('diikuti')).toBeTruthy()
  // The first two requests ask for the reader and the follow status. The rest must be exactly one
  // `follow`, as an array pattern also fixes the length.
  expect(sent.slice(2)).toMatchObject([{ name: 'follow', variables: { follow: topic } }])
  // No count was cached, so the follow must not invent one.
  expect(readFollowerCount(cache, topic)).toBeUndefined()

  act(() => void writeFollowerCount(cache, topic, 1))
  fireEvent.press(screen.getByText('diikuti'))
  expect(await screen.findByText('ikuti')).toBeTruthy()
  expect(readFollowerCount(cache, topic)).toBe(0)
  // Another unfollow at 0 must leave 0, not -1.
  act(() => updateFollowerCountCache(false, topic, cache))
  expect(readFollowerCount(cache, topic)).toBe(0)
})

test('following a user also increases the number of users whom the reader follows', async () => {
  const { client, cache } = mockClient({ findCurrentUser: reader })
  // Puts the reader into the cache. The update below is handed only the cache, and needs the
  // reader's id to find the right count.
  await client.query({ query: FindCurrentUserQuery.query })
  const { query } = FindCountFollowedByUserIDAndObjectTypeQuery
  const own = { query, variables: { userID: 'u1', objectType: 'USER' } }
  const user = { objectID: 'u2', objectType: 'USER' } as const
  updateFollowerCountCache(true, user, cache)
  // `readQuery` gives null for data that isn't cached, so the update has written no count.
  expect(cache.readQuery(own)).toBeNull()

  cache.writeQuery({ ...own, data: { FindCountFollowedByUserIDAndObjectType: 4 } })
  updateFollowerCountCache(true, user, cache)
  updateFollowerCountCache(true, topic, cache)
  // Two updates raise 4 only to 5, because following a topic doesn't count as following a user.
  expect(cache.readQuery(own)).toEqual({ FindCountFollowedByUserIDAndObjectType: 5 })
})

test('a rejected follow changes nothing', async () => {
  const { sent } = renderButton({
    findCurrentUser: { FindCurrentUser: null },
    follow: new Error('Unauthenticated'),
  })
  fireEvent.press(await screen.findByText('ikuti'))
  // Without a reader the status query is skipped, so `follow` is the second request rather than
  // the third.
  await waitFor(() => expect(sent[1]?.name).toBe('follow'))
  expect(await screen.findByText('ikuti')).toBeTruthy()
})
