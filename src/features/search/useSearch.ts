import type { ReactNode } from 'react'

interface Options {
  /** Identity of the floating search, the route's name unless given. */
  tag?: string
  enabled?: boolean
  restoreOnFocus?: boolean
  initialPosition?: { x: number; y: number }
}

interface FloatingSearch {
  /** Takes every scroll event of the screen's list. */
  onScroll: () => void
  /** Drawn before the list, which it floats over. */
  SearchComponents: ReactNode
}

/** The floating search of one screen. So far nothing floats. */
export const useSearch = (_options?: Options): FloatingSearch => nothing

const nothing: FloatingSearch = { onScroll() {}, SearchComponents: null }
