import { mockClient } from '@/testing/mockClient'
import { blockOrUnblock } from './blockOrUnblock'

test.each([
  ['counts when the server has it', ['u1', 'u2'], 'success'],
  ['has failed when the server lacks it', ['u1'], 'danger'],
])('a block without a response %s', async (_name, blockedUserIDs, variant) => {
  const { client } = mockClient({
    blockUser: new Error('no connection'),
    findCurrentUser: { FindCurrentUser: { __typename: 'User', id: 'u9', blockedUserIDs } },
  })
  expect(await blockOrUnblock(client, 'u2', true)).toMatchObject({ variant })
})
