import { createContext } from 'react'
import type { TrackingPart } from './layer'

/** The last page view whose page the reader stayed on, for what shows on top of the current page. */
export const LastPageViewTrackEventContext = createContext<TrackingPart | null>(null)
