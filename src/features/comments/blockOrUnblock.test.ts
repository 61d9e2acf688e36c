import { mockClient } from '@/testing/mockClient'
import { blockOrUnblock } from './blockOrUnblock'

test.each([
  ['succeeds if the server has saved it', ['u1', 'u2'], 'success'],
  ['fails if the server has not saved it', ['u1'], 'danger'],
])('a block without a response %s', async (_name, blockedUserIDs, variant) => {
  const { client } = mockClient({
    blockUser: new Error('no connection'),
    findCurrentUser: { FindCurrentUser: { __typename: 'User', id: 'u9', blockedUserIDs } },
  })
  expect(await blockOrUnblock(client, 'u2', true)).toMatchObject({ variant })
})
