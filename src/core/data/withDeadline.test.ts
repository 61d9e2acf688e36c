import { fetchInTime } from './withDeadline'

afterEach(() => jest.useRealTimers())

test('a reply whose rest never comes ends at the deadline', async () => {
  jest.useFakeTimers()
  // As on a phone, where ending the request hands over what had come of the text.
  globalThis.fetch = jest.fn(async (_url: string, { signal }: { signal: AbortSignal }) => ({
    status: 200,
    text: () => new Promise(resolve => signal.addEventListener('abort', () => resolve('{"a":1}'))),
  })) as never
  const outcome = expect(fetchInTime('https://a.test')).rejects.toThrow('broke off')
  await jest.advanceTimersByTimeAsync(30_000)
  await outcome
})
