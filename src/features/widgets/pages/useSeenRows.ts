import { useLayoutEffect, useRef, useState } from 'react'

export interface VisibleRows<Row> {
  /** An index that the list no longer has comes without an item. */
  viewableItems: { item?: Row; index: number | null }[]
}

interface Impression {
  /** Only the first visible row with each key sends its event. */
  key: string
  send: () => void
}

/** Sends an event for each row of a list, once. `getImpression` returns undefined for a row without an event. */
export function useSeenRows<Row>(
  getImpression: (row: Row, index: number) => Impression | undefined,
) {
  const latestGetImpression = useRef(getImpression)
  useLayoutEffect(() => {
    latestGetImpression.current = getImpression
  })
  // A stable object that reads the latest `getImpression` from a ref, because `FlatList` throws an error if its
  // `onViewableItemsChanged` changes.
  const [seen] = useState(() => {
    const sentKeys = new Set<string>()
    return {
      reset: () => sentKeys.clear(),
      onViewableItemsChanged({ viewableItems }: VisibleRows<Row>) {
        for (const { item, index } of viewableItems) {
          const impression = item && index !== null && latestGetImpression.current(item, index)
          if (!impression || sentKeys.has(impression.key)) continue
          sentKeys.add(impression.key)
          impression.send()
        }
      },
    }
  })
  return seen
}
