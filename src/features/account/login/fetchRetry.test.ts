import { fakeFetch } from '@/testing/fakeFetch'
import { fetchRetry } from './fetchRetry'

test.each([
  ['at once', (attempt: number) => attempt < 2, 3],
  ['later', async (attempt: number) => attempt < 1, 2],
  [
    'with an error',
    () => {
      throw new Error('no rule')
    },
    1,
  ],
])('a rule may answer %s', async (_when, retryOn, count) => {
  const requests = fakeFetch(() => ({ status: 401, body: {} }))
  expect((await fetchRetry('https://akun.example/masuk', { retryOn })).status).toBe(401)
  expect(requests).toHaveLength(count)
})
