import type { RefObject } from 'react'
import type { View } from 'react-native'

export interface ViewShot {
  /** Draws the view into a temporary PNG file and answers its address. */
  capture(view: RefObject<View | null>): Promise<string>
}
