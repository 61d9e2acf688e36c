import { afterInteractions, startInteraction } from './afterInteractions'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('callbacks wait for the running animations, but no longer than the limit', () => {
  const calls: string[] = []
  const wait = (name: string) => afterInteractions(() => calls.push(name))
  wait('idle')
  jest.advanceTimersByTime(20)
  expect(calls).toEqual(['idle'])

  wait('busy')
  wait('cancelled')()
  const end = startInteraction()
  startInteraction()
  end()
  end()
  jest.advanceTimersByTime(900)
  expect(calls).toEqual(['idle'])
  jest.advanceTimersByTime(100)
  expect(calls).toEqual(['idle', 'busy'])
})
