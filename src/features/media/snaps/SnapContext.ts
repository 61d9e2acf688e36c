import { createContext } from 'react'

/** A reference to an item of a snap. */
export interface SnapContentRef {
  id: string
  type: string
  createdAt: string
}

/** A snap in the horizontal list of the home page. */
export interface SnapListItem {
  id: string
  imageURL: string
  title: string
  newestContent: SnapContentRef
  oldestContent: SnapContentRef
  status?: 'LIVE' | 'FINISHED'
}

export interface SnapContextValue {
  /** Null until the first response has been processed. */
  data: SnapListItem[] | null
  loading: boolean
  /** Whether the first request has failed. There is no list then. */
  hasFailed: boolean
  updateSnapItemStatus: (item: SnapListItem) => void
  refreshStatusWithSorting: () => void
  refreshStatusWithoutSorting: () => void
  removeSnapDataBySnapID: (snapID: string) => void
}

export const SnapContext = createContext<SnapContextValue>({
  data: null,
  loading: false,
  hasFailed: false,
  updateSnapItemStatus() {},
  refreshStatusWithSorting() {},
  refreshStatusWithoutSorting() {},
  removeSnapDataBySnapID() {},
})
