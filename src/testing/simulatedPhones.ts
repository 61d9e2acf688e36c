// Several phones in one process: storage, timers and connection are those of the phone whose code runs. Only `passTime`
// lets time pass.
import { AuthHelper } from '@/core/data/AuthHelper'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { keyValues } from '@/platform/keyValues'

interface App {
  storage: Map<string, string>
  device: { isFull: boolean; isOffline: boolean; returnedAt: number }
}

/** The app whose code runs now. */
let running: App | undefined

export const runOn = (app: App) => {
  running = app
}

export function startClock() {
  // The real setImmediate lets all promises go on between two timers.
  jest.useFakeTimers({
    now: new Date('2026-01-01T10:00:00Z'),
    doNotFake: ['setImmediate', 'nextTick'],
  })
  AuthHelper.readerID = '1'
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = globalThis[name] as (run: () => void, delay?: number) => unknown
    globalThis[name] = ((run: () => void, delay?: number) => {
      const owner = running
      return start(() => {
        running = owner
        run()
      }, delay)
    }) as never
  }
}

const settlePromises = () => new Promise(resolve => setImmediate(resolve))

export async function passTime(seconds: number) {
  let isOver = false
  setTimeout(() => {
    isOver = true
  }, seconds * 1000)
  await settlePromises()
  while (!isOver) {
    jest.advanceTimersToNextTimer()
    await settlePromises()
  }
}

Object.assign(keyValues, {
  get: (key: string) => running?.storage.get(key),
  set(key: string, value: string) {
    if (running?.device.isFull) throw new Error('The storage is full')
    running?.storage.set(key, value)
  },
  remove: (key: string) => running?.storage.delete(key),
  keys: () => [...(running?.storage.keys() ?? [])],
})

Object.defineProperties(ConnectionIndicatorHelper, {
  isConnected: { get: () => !running?.device.isOffline },
  returnedAt: { get: () => running?.device.returnedAt },
})
