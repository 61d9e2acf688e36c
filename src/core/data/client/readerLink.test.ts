import { gql } from '@/core/data/gql'
import { keyValues } from '@/platform/keyValues'
import { fakeFetch } from '@/testing/fakeFetch'
import { AuthHelper } from '../AuthHelper'
import { lookUpContext } from '../lookUpOutcome'
import { apolloClient } from './apolloClient'

const client = apolloClient({ cache: { setItem: async () => true } })
const userQuery = gql`query findCurrentUser { FindCurrentUser { id } }`
const mutation = gql`mutation updateCurrentUser { UpdateCurrentUser { id } }`

const user = { __typename: 'User', id: 'u1' }
const success = { body: { data: { FindCurrentUser: user, UpdateCurrentUser: user } } }
const rejection = {
  body: { errors: [{ message: 'no entry', extensions: { code: 'Unauthenticated' } }] },
}

const save = () => client.mutate({ mutation })
const findUser = () =>
  client.query({ query: userQuery, fetchPolicy: 'network-only', context: lookUpContext })

function logIn(readerID: string) {
  keyValues.set('access_token', `of ${readerID}`)
  AuthHelper.readerID = readerID
}

beforeEach(() => logIn('u1'))

test.each([
  ['query', findUser],
  ['mutation', save],
])('a save ends if another user logs in during its first %s', async (_kind, firstStep) => {
  const requests = fakeFetch(() => {
    logIn('u2')
    return success
  })
  await expect(firstStep().then(save)).rejects.toThrow('Another user has logged in')
  expect(requests).toHaveLength(1)
  expect(AuthHelper.readerID).toBe('u2')
})

test('a save that is sent after its session has ended isn’t sent again for the next user', async () => {
  keyValues.remove('access_token')
  const requests = fakeFetch(() => {
    logIn('u2')
    return rejection
  })
  await expect(save()).rejects.toThrow('Another user has logged in')
  expect(requests).toHaveLength(1)
})

describe.each([
  ['another user', 'u2', []],
  ['the same user', 'u1', ['Bearer new']],
])('during a login of %s', (_name, readerID, tokens) => {
  let finishLogin = () => {}

  function startLogin() {
    keyValues.set('access_token', 'new')
    AuthHelper.login = new Promise<void>(resolve => {
      finishLogin = () => {
        AuthHelper.readerID = readerID
        resolve()
      }
    })
  }

  test.each([
    ['new', []],
    ['rejected', ['Bearer of u1']],
  ])('a %s mutation waits until the user is known', async (kind, earlierTokens) => {
    const requests = fakeFetch(({ headers }) => {
      if (headers.authorization === 'Bearer new') return success
      startLogin()
      return rejection
    })
    if (kind === 'new') startLogin()
    const result = save().catch(() => {})
    // Long enough for a request that doesn't wait.
    await new Promise(resolve => setTimeout(resolve, 50))
    expect(requests).toHaveLength(earlierTokens.length)
    finishLogin()
    await result
    expect(requests.map(({ headers }) => headers.authorization)).toEqual([
      ...earlierTokens,
      ...tokens,
    ])
  })
})
