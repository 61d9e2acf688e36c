import { createContext, type ReactNode, use, useEffect, useReducer } from 'react'
import { Tracker } from './Tracker'
import type { UserIdentity } from './trackerRecords'

const TrackerContext = createContext(createDefaultTracker())

/** Provides the tracker and draws its content again whenever the reader's identity has changed. */
export function TrackerProvider({
  tracker,
  onIdentityChange,
  children,
}: {
  tracker: Tracker
  onIdentityChange?: (identity: UserIdentity) => Promise<unknown>
  children: () => ReactNode
}) {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0)
  useEffect(
    () =>
      tracker.onChange(async identity => {
        await onIdentityChange?.(identity)
        drawAgain()
      }),
    [tracker, onIdentityChange],
  )
  return <TrackerContext value={tracker}>{children()}</TrackerContext>
}

export const useTrackerConsumer = () => use(TrackerContext)

/** Hands the tracker to its child function. The app itself doesn't use it. */
export const TrackerConsumer = TrackerContext.Consumer

/** Stands in outside a provider: it keeps nothing and refuses to send. */
function createDefaultTracker() {
  const refuse = (what: string) => () => {
    throw new Error(`Please set the tracker ${what}`)
  }
  const device = { id: '', model: '', brand: '', carrier: '', screenWidth: '', screenHeight: '' }
  return new Tracker(
    { getItem: async () => null, setItem: async () => false },
    refuse('fetch'),
    async () => refuse('alias')(),
    async () => refuse('linker')(),
    {
      getBrowser: () => ({ name: null, version: null }),
      getDevice: () => device,
      getOS: () => ({ name: '', version: '' }),
    },
  )
}
