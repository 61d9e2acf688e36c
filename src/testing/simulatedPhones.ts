// Several phones in one process: storage, timers and connection are those of the phone whose code runs. Only `passTime`
// lets time pass.
import { AsyncLocalStorage } from 'node:async_hooks'
import { AuthHelper } from '@/core/data/AuthHelper'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { keyValues } from '@/platform/keyValues'

interface App {
  storage: Map<string, string>
  device: { isFull: boolean; isOffline: boolean; returnedAt: number }
}

/** The app whose code is running, also after an `await`. */
const runningApp = new AsyncLocalStorage<App | undefined>()

export const runOn = (app: App, run: () => void) => runningApp.run(app, run)

export function startClock() {
  // `settlePromises` needs the real `setImmediate` to let all promises settle between two timers.
  jest.useFakeTimers({
    now: new Date('2026-01-01T10:00:00Z'),
    doNotFake: ['setImmediate', 'nextTick'],
  })
  AuthHelper.readerID = '1'
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = globalThis[name] as (run: () => void, delay?: number) => unknown
    globalThis[name] = ((run: () => void, delay?: number) => {
      const app = runningApp.getStore()
      return start(() => runningApp.run(app, run), delay)
    }) as never
  }
}

const settlePromises = () => new Promise(resolve => setImmediate(resolve))

export async function passTime(seconds: number) {
  let hasPassed = false
  setTimeout(() => {
    hasPassed = true
  }, seconds * 1000)
  await settlePromises()
  while (!hasPassed) {
    jest.advanceTimersToNextTimer()
    await settlePromises()
  }
}

Object.assign(keyValues, {
  get: (key: string) => runningApp.getStore()?.storage.get(key),
  set(key: string, value: string) {
    if (runningApp.getStore()?.device.isFull) throw new Error('The storage is full')
    runningApp.getStore()?.storage.set(key, value)
  },
  remove: (key: string) => runningApp.getStore()?.storage.delete(key),
  keys: () => [...(runningApp.getStore()?.storage.keys() ?? [])],
})

Object.defineProperties(ConnectionIndicatorHelper, {
  isConnected: { get: () => !runningApp.getStore()?.device.isOffline },
  returnedAt: { get: () => runningApp.getStore()?.device.returnedAt },
})
