import { fetchWithDeadline } from './withDeadline'

afterEach(() => jest.useRealTimers())

test('a response that breaks off fails at the deadline', async () => {
  jest.useFakeTimers()
  // As on a phone, where a response resolves after `abort` with the part of its text that has arrived.
  globalThis.fetch = jest.fn(async (_url: string, { signal }: { signal: AbortSignal }) => ({
    status: 200,
    text: () => new Promise(resolve => signal.addEventListener('abort', () => resolve('{"a":1}'))),
  })) as never
  const outcome = expect(fetchWithDeadline('https://a.test')).rejects.toThrow('broke off')
  await jest.advanceTimersByTimeAsync(30_000)
  await outcome
})
