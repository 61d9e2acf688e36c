import { createContext, type ReactNode } from 'react'

/** What a row can learn from the feed that it stands in, and ask of it. */
export interface Feed {
  isRefreshing: boolean
  /** When the reader last asked for everything anew, in milliseconds since the epoch. */
  refreshedAt?: number
  /** Something couldn't be read, so that an empty feed doesn't mean that there is nothing. */
  hasFailed?: boolean
  refetch: () => void
  fetchMore?: () => void
  /** Stands below the rows. */
  footer?: ReactNode
}

export const FeedContext = createContext<Feed>({ isRefreshing: false, refetch() {} })
