import { fakeFetch } from '@/testing/fakeFetch'
import { fetchRetry } from './fetchRetry'

test.each([
  ['returns a boolean', (attempt: number) => attempt < 2, 3],
  ['returns a promise', async (attempt: number) => attempt < 1, 2],
  [
    'throws',
    () => {
      throw new Error('no rule')
    },
    1,
  ],
])('fetchRetry obeys a retryOn that %s', async (_when, retryOn, count) => {
  const requests = fakeFetch(() => ({ status: 401, body: {} }))
  expect((await fetchRetry('https://akun.example/masuk', { retryOn })).status).toBe(401)
  expect(requests).toHaveLength(count)
})
