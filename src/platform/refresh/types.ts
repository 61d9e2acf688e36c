import type { ReactElement } from 'react'

/** Use `RefreshControl` as the `refreshControl` prop of a scroll view or a list. */
export interface RefreshControlProps {
  refreshing: boolean
  onRefresh?: () => void
  /** The distance of the spinner from the top of the list, for lists under a transparent header. */
  progressViewOffset?: number
  color?: string
  enabled?: boolean
  testID?: string
  /** Set by the list that the control belongs to. */
  children?: ReactElement
}
