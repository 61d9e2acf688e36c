import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { FindCurrentUser, User } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { userFragment } from '@/core/records/user'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { SearchResultRow } from './SearchResultRow'

test('a follow that waits for a login isn’t sent for another profile in a recycled row', async () => {
  jest.spyOn(AuthHelper, 'requireLogin').mockImplementation(() => {})
  const { client, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    findCountFollowerByObjectIDAndObjectType: { FindCountFollowerByObjectIDAndObjectType: 7 },
    isUserFollowingObjectIDAndObjectType: { IsUserFollowingObjectIDAndObjectType: false },
    follow: { Follow: { id: 'f1' } },
  })
  const row = (id: string) => (
    <ApolloProvider client={client}>
      <SearchResultRow
        index={0}
        item={{
          type: 'user',
          value: completeRecord<User>(userFragment, { id, name: id }),
          position: null,
        }}
      />
    </ApolloProvider>
  )
  render(row('ani'))
  await screen.findByText('7 Pengikut')
  fireEvent.press(screen.getByText('Ikuti'))
  screen.rerender(row('budi'))
  const { query } = FindCurrentUserQuery
  const reader = { FindCurrentUser: { __typename: 'User', id: 'u1' } }
  await act(async () => {
    client.writeQuery<FindCurrentUser>({ query, data: completeRecord(query, reader) })
  })
  const names = () => sent.map(({ name }) => name)
  await waitFor(() => expect(names()).toContain('isUserFollowingObjectIDAndObjectType'))
  expect(names()).not.toContain('follow')
})
