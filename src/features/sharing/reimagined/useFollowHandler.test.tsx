import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { removeItem, setString } from '@/core/data/store'
import type { FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { AlertContext } from '@/shell/alerts/second'
import { emptyAlert } from '@/shell/alerts/useBanner'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { useFollowHandler } from './useFollowHandler'

const triggerAlert = jest.fn()
const { query } = FindCurrentUserQuery
const reader = { FindCurrentUser: { __typename: 'User', id: 'u1' } }

beforeEach(() => triggerAlert.mockClear())

function open(user: object, fetchFollowerStats?: boolean) {
  let isFollowing = false
  const server = mockClient({
    findCurrentUser: user,
    isUserFollowingObjectIDAndObjectType: () => ({
      IsUserFollowingObjectIDAndObjectType: isFollowing,
    }),
    findCountFollowerByObjectIDAndObjectType: { FindCountFollowerByObjectIDAndObjectType: 7 },
    follow() {
      isFollowing = true
      return { Follow: { id: 'f1' } }
    },
    unfollow: new Error('deadline exceeded'),
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={server.client}>
      <AlertContext value={{ ...emptyAlert, triggerAlert }}>{children}</AlertContext>
    </ApolloProvider>
  )
  const options = { id: 'p1', type: 'PUBLISHER', options: { fetchFollowerStats } } as const
  const { result } = renderHook(() => useFollowHandler(options), { wrapper })
  const count = (name: string) => server.sent.filter(request => request.name === name).length
  return { ...server, result, count }
}

test('a follow changes the visible count and shows a banner, and a failed unfollow shows an error and changes nothing', async () => {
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

test('a reader whose record is still loading follows without another login', async () => {
  const requireLogin = jest.spyOn(AuthHelper, 'requireLogin').mockImplementation(() => {})
  setString('access_token', 'a1')
  const { result, count } = open(new Promise(() => {}))
  act(() => result.current.toogleFollow())
  await waitFor(() => expect(count('follow')).toBe(1))
  expect(requireLogin).not.toHaveBeenCalled()
  removeItem('access_token')
})

test('a guest’s follow isn’t sent after a later login, and after a logout nothing is shown as followed', async () => {
  const requireLogin = jest.spyOn(AuthHelper, 'requireLogin').mockImplementation(() => {})
  const { client, result, count } = open({ FindCurrentUser: null })
  await waitFor(() => expect(result.current.followerCount).toBe(7))
  act(() => result.current.toogleFollow())
  const action = {
    actionName: 'FOLLOW',
    variables: { follow: { objectID: 'p1', objectType: 'PUBLISHER' } },
    notice: 'Succeed follow publisher',
  }
  expect(requireLogin.mock.calls).toEqual([[{ ref: { action } }]])

  const signIn = (user: object | null) =>
    act(async () => {
      const data = completeRecord<FindCurrentUser>(query, { FindCurrentUser: user })
      client.writeQuery<FindCurrentUser>({ query, data })
    })
  // The guest has closed the login that the tap opened, and signs in later.
  await signIn(reader.FindCurrentUser)
  await waitFor(() => expect(count('isUserFollowingObjectIDAndObjectType')).toBe(1))
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(count('follow')).toBe(0)

  act(() => result.current.toogleFollow())
  await waitFor(() => expect(result.current.isFollowed).toBe(true))
  await signIn(null)
  expect(result.current.isFollowed).toBe(false)
})
