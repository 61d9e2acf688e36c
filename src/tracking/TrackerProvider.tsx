import { createContext, type ReactNode, use, useEffect, useReducer } from 'react'
import { Tracker } from './Tracker'
import type { UserIdentity } from './trackerRecords'

/** The tracker stays the same when its identity changes, so the count tells the screens of it. */
const TrackerContext = createContext({ tracker: createDefaultTracker(), changes: 0 })

/** Provides the tracker and draws whatever uses it again when the reader's identity has changed. */
export function TrackerProvider({
  tracker,
  onIdentityChange,
  children,
}: {
  tracker: Tracker
  onIdentityChange?: (identity: UserIdentity) => Promise<unknown>
  children: () => ReactNode
}) {
  const [changes, drawAgain] = useReducer((count: number) => count + 1, 0)
  useEffect(
    () =>
      tracker.onChange(async identity => {
        await onIdentityChange?.(identity)
        drawAgain()
      }),
    [tracker, onIdentityChange],
  )
  return <TrackerContext value={{ tracker, changes }}>{children()}</TrackerContext>
}

export const useTrackerConsumer = () => use(TrackerContext).tracker

/** Hands the tracker to its child function. The app itself doesn't use it. */
export const TrackerConsumer = ({ children }: { children: (tracker: Tracker) => ReactNode }) => (
  <TrackerContext.Consumer>{({ tracker }) => children(tracker)}</TrackerContext.Consumer>
)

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
