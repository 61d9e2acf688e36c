import type { ReactElement } from 'react'

export interface RefreshControlProps {
  refreshing: boolean
  onRefresh?: () => void
  /** How far below the list's upper edge the spinner rests, for lists under a transparent header. */
  progressViewOffset?: number
  color?: string
  enabled?: boolean
  testID?: string
  /** Put in by the list that owns the control. */
  children?: ReactElement
}

/** Goes into `refreshControl` of a scroll view, a flat list or a recycling list. */
