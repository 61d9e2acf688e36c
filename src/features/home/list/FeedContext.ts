import { createContext } from 'react'

/** What a row can learn from the feed that it stands in, and ask of it. */
export interface Feed {
  isRefreshing: boolean
  refetch: () => void
  fetchMore?: () => void
}

export const FeedContext = createContext<Feed>({ isRefreshing: false, refetch() {} })
