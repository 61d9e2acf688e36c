import { createContext, type ReactNode, use, useEffect, useReducer } from 'react'
import { Tracker } from './Tracker'
import type { UserIdentity } from './trackerRecords'

/**
 * The tracker stays the same object when the reader's identity changes. Without the counter `changes` the consumers of
 * this context wouldn't re-render.
 */
const TrackerContext = createContext({ tracker: createDefaultTracker(), changes: 0 })

/**
 * Provides the tracker, and re-renders its consumers when the reader's identity has changed. A logout doesn't re-render
 * them.
 */
export function TrackerProvider({
  tracker,
  onIdentityChange,
  children,
}: {
  tracker: Tracker
  onIdentityChange?: (identity: UserIdentity) => Promise<unknown>
  children: () => ReactNode
}) {
  const [changes, rerender] = useReducer((count: number) => count + 1, 0)
  useEffect(
    () =>
      tracker.onChange(async identity => {
        await onIdentityChange?.(identity)
        rerender()
      }),
    [tracker, onIdentityChange],
  )
  return <TrackerContext value={{ tracker, changes }}>{children()}</TrackerContext>
}

export const useTrackerConsumer = () => use(TrackerContext).tracker

/** Calls its child function with the tracker. Not used by the app itself. */
export const TrackerConsumer = ({ children }: { children: (tracker: Tracker) => ReactNode }) => (
  <TrackerContext.Consumer>{({ tracker }) => children(tracker)}</TrackerContext.Consumer>
)

/** The default outside a provider. It stores nothing, and throws an error when it has to send something. */
function createDefaultTracker() {
  const throwMissing = (what: string) => () => {
    throw new Error(`Please set the tracker ${what}`)
  }
  const device = { id: '', model: '', brand: '', carrier: '', screenWidth: '', screenHeight: '' }
  return new Tracker(
    { getItem: async () => null, setItem: async () => false },
    throwMissing('fetch'),
    async () => throwMissing('alias')(),
    async () => throwMissing('linker')(),
    {
      getBrowser: () => ({ name: null, version: null }),
      getDevice: () => device,
      getOS: () => ({ name: '', version: '' }),
    },
  )
}
