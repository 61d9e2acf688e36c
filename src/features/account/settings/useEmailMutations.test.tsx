import type { ApolloClient } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import { act, type ReactNode } from 'react'
import type { UserUpdate } from '@/core/data/schemaTypes'
import type { CurrentUser } from '@/core/data/types'
import { mockClient } from '@/testing/mockClient'
import { useEmailMutations } from './useEmailMutations'

function renderMutations(client: ApolloClient, isBackup: boolean) {
  const user = { id: 'u1', emails: [{ email: 'lama@surel.example' }] } as CurrentUser
  const managed = { isBackup, stored: 'lama@surel.example', isVerified: isBackup }
  const { result } = renderHook(() => useEmailMutations(user, managed), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  })
  return result
}

test('isBusy stays true while the outcome of a lost response is looked up', async () => {
  const { client, sent } = mockClient({
    deleteUserEmail: new Error('The response was lost'),
    findCurrentUser: new Promise(() => {}),
  })
  const result = renderMutations(client, true)
  act(() => void result.current.submit('baru@surel.example').catch(() => {}))
  await waitFor(() => expect(sent.at(-1)?.name).toBe('findCurrentUser'))
  await act(async () => {})
  expect(result.current.isBusy).toBe(true)
})

// Otherwise the form would still have the old email as the stored one, and couldn't change it back.
test('a main email is saved if only the response was lost', async () => {
  let email = 'lama@surel.example'
  const { client } = mockClient({
    findCurrentUser: () => ({ FindCurrentUser: { id: 'u1', email } }),
    updateCurrentUser({ user }) {
      email = (user as UserUpdate).email ?? ''
      return new Error('The response was lost')
    },
  })
  const result = renderMutations(client, false)
  await act(() => expect(result.current.submit('baru@surel.example')).resolves.toBe(true))
})
