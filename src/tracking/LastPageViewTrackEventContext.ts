import { createContext } from 'react'
import type { TrackingPart } from './layer'

/**
 * The last page view whose page stayed open for a moment (`onStay`). Popups above the page add it to their own events.
 */
export const LastPageViewTrackEventContext = createContext<TrackingPart | null>(null)
