import type { RefObject } from 'react'
import type { View } from 'react-native'

export interface ViewShot {
  /** Renders the view into a temporary PNG file. Resolves to its URI. `quality` is from 0 to 1. */
  capture(view: RefObject<View | null>, quality?: number): Promise<string>
}
