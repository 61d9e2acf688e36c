import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { AlertContext } from '@/shell/alerts/second'
import { quietAlert } from '@/shell/alerts/useBanner'
import { answeringClient } from '@/testing/answeringClient'
import { completeRecord } from '@/testing/completeRecord'
import { useFollowHandler } from './useFollowHandler'

const triggerAlert = jest.fn()
const { query } = FindCurrentUserQuery
const reader = { FindCurrentUser: { __typename: 'User', id: 'u1' } }

beforeEach(() => triggerAlert.mockClear())

function open(user: object, fetchFollowerStats?: boolean) {
  const server = answeringClient({
    findCurrentUser: user,
    isUserFollowingObjectIDAndObjectType: { IsUserFollowingObjectIDAndObjectType: false },
    findCountFollowerByObjectIDAndObjectType: { FindCountFollowerByObjectIDAndObjectType: 7 },
    follow: { Follow: { id: 'f1' } },
    unfollow: new Error('deadline exceeded'),
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={server.client}>
      <AlertContext value={{ ...quietAlert, triggerAlert }}>{children}</AlertContext>
    </ApolloProvider>
  )
  const options = { id: 'p1', type: 'PUBLISHER', options: { fetchFollowerStats } } as const
  const { result } = renderHook(() => useFollowHandler(options), { wrapper })
  const count = (name: string) => server.sent.filter(request => request.name === name).length
  return { ...server, result, count }
}

test('a follow moves the shown count and says so; a failed unfollow is told and changes nothing', async () => {
  const { result, count } = open(reader, true)
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, followerCount: 7 }))
  act(() => result.current.toogleFollow())
  await waitFor(() => expect(result.current).toMatchObject({ isFollowed: true, followerCount: 8 }))
  expect(triggerAlert.mock.calls).toEqual([
    [{ message: 'Succeed follow publisher', variant: 'success' }],
  ])

  act(() => result.current.toogleFollow())
  await waitFor(() => expect(count('unfollow')).toBe(1))
  await waitFor(() => expect(result.current).toMatchObject({ isFollowed: true, loading: false }))
  expect(triggerAlert.mock.calls.map(([{ variant }]) => variant)).toEqual(['success', 'danger'])
})

test('a signed-out tap opens the login and follows once after it', async () => {
  const requireLogin = jest.spyOn(AuthHelper, 'requireLogin').mockImplementation(() => {})
  const { client, result, count } = open({ FindCurrentUser: null })
  await waitFor(() => expect(result.current.followerCount).toBe(7))
  act(() => result.current.toogleFollow())
  expect(requireLogin).toHaveBeenCalledTimes(1)
  expect(count('follow')).toBe(0)

  const signIn = (name: string) =>
    client.writeQuery<FindCurrentUser>({
      query,
      data: completeRecord(query, { FindCurrentUser: { ...reader.FindCurrentUser, name } }),
    })
  act(() => void signIn('Sari'))
  await waitFor(() => expect(result.current.isFollowed).toBe(true))
  await act(async () => void signIn('Sari Dewi'))
  expect(count('follow')).toBe(1)
})
