import type { RefObject } from 'react'
import type { View } from 'react-native'

export interface ViewShot {
  /** Draws the view into a temporary PNG file and answers its address. Quality is 0 to 1. */
  capture(view: RefObject<View | null>, quality?: number): Promise<string>
}
