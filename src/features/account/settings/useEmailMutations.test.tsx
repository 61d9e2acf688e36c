import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import { act, type ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { mockClient } from '@/testing/mockClient'
import { useEmailMutations } from './useEmailMutations'

test('isBusy stays true while the outcome of a lost response is looked up', async () => {
  const { client, sent } = mockClient({
    deleteUserEmail: new Error('The response was lost'),
    findCurrentUser: new Promise(() => {}),
  })
  const user = { id: 'u1', emails: [{ email: 'lama@surel.example' }] } as CurrentUser
  const managed = { isBackup: true, stored: 'lama@surel.example', isVerified: true }
  const { result } = renderHook(() => useEmailMutations(user, managed), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  })
  act(() => void result.current.submit('baru@surel.example').catch(() => {}))
  await waitFor(() => expect(sent.at(-1)?.name).toBe('findCurrentUser'))
  await act(async () => {})
  expect(result.current.isBusy).toBe(true)
})
