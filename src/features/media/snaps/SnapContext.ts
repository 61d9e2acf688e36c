import { createContext } from 'react'

/** Names one item of a snap. */
export interface SnapContentRef {
  id: string
  type: string
  createdAt: string
}

/** One snap of the strip. */
export interface SnapListItem {
  id: string
  imageURL: string
  title: string
  newestContent: SnapContentRef
  oldestContent: SnapContentRef
  status?: 'LIVE' | 'FINISHED'
}

export interface SnapContextValue {
  /** Null until the first answer has been sorted. */
  data: SnapListItem[] | null
  loading: boolean
  /** There is no list, since it couldn't be read. */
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
