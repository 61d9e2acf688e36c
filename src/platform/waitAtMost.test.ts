import { waitAtMost } from './waitAtMost'

test.each([
  ['has succeeded', () => Promise.resolve()],
  ['has failed', () => Promise.reject(new Error('down'))],
])('the wait ends as soon as the work %s', async (_end, work) => {
  await waitAtMost(2 ** 31 - 1, work())
})

test('the wait ends in time although the work doesn’t', async () => {
  await waitAtMost(1, new Promise(() => {}))
})
