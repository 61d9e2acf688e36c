import { AuthHelper } from '@/core/data/AuthHelper'
import { setString } from '@/core/data/store'
import { fakeFetch } from '@/testing/fakeFetch'
import { savePassword } from './savePassword'

const passwords = { new_password: 'Baru12345' }
const tracker = { cache: { setItem: async () => {} } }

afterEach(() => jest.restoreAllMocks())

test.each([
  ['a rejected token is refreshed', [401, 200], true, ['old', 'new'], 'fulfilled'],
  [
    'the request is sent three times at most',
    [401, 401, 401, 200],
    true,
    ['old', 'new', 'new'],
    'rejected',
  ],
  ['a failed refresh ends the retries', [401, 200], false, ['old'], 'rejected'],
  ['a wrong password isn’t retried', [400, 200], true, ['old'], 'rejected'],
])('%s', async (_name, statuses, canRefresh, tokens, outcome) => {
  setString('access_token', 'old')
  jest.spyOn(AuthHelper, 'refreshingAccessToken').mockImplementation(async () => {
    if (!canRefresh) throw new Error('no session')
    setString('access_token', 'new')
    return undefined
  })
  const sent: unknown[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    sent.push(new Headers(request?.headers).get('Authorization'))
    return new Response('{}', { status: statuses[sent.length - 1] })
  })
  const [result] = await Promise.allSettled([savePassword(passwords, tracker)])
  expect(result.status).toBe(outcome)
  expect(sent).toEqual(tokens.map(token => `Bearer ${token}`))
})

test('a request that is rejected during the login of another user isn’t sent with their token', async () => {
  setString('access_token', 'old')
  AuthHelper.readerID = 'u1'
  const requests = fakeFetch(() => {
    setString('access_token', 'of the next user')
    AuthHelper.login = new Promise<void>(resolve => {
      setTimeout(() => {
        AuthHelper.readerID = 'u2'
        resolve()
      }, 20)
    })
    return { status: 401, body: {} }
  })
  await expect(savePassword(passwords, tracker)).rejects.toThrow()
  expect(requests).toHaveLength(1)
})
