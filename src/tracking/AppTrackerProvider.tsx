import { type ReactNode, useEffect } from 'react'
import { appState } from '@/platform/appState'
import { flushBatchTrack } from './BatchTracker'
import { TrackerProvider } from './TrackerProvider'
import { trackerInstance } from './trackerInstance'

/** Provides the app's tracker, and sends the queued events whenever the app loses focus or goes to the background. */
export function AppTrackerProvider({ children }: { children?: ReactNode }) {
  useEffect(() => appState.onBlur(flushBatchTrack), [])
  useEffect(() => appState.onChange(state => state !== 'active' && flushBatchTrack()), [])
  return <TrackerProvider tracker={trackerInstance}>{() => children}</TrackerProvider>
}
