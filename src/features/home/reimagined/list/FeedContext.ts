import { createContext, type ReactNode } from 'react'

/** The state and the callbacks of a feed, for its rows. */
export interface Feed {
  isRefreshing: boolean
  /** When the reader last refreshed the feed, in milliseconds since the epoch. */
  refreshedAt?: number
  /** A query has failed, so an empty feed doesn't mean that there is no content. */
  hasFailed?: boolean
  refetch: () => void
  fetchMore?: () => void
  /** Rendered below the rows. */
  footer?: ReactNode
}

export const FeedContext = createContext<Feed>({ isRefreshing: false, refetch() {} })
