import { useLayoutEffect, useRef, useState } from 'react'

export interface VisibleRows<Row> {
  /** `item` is missing if the list has become shorter than `index`. */
  viewableItems: { item?: Row; index: number | null }[]
}

interface Impression {
  /** The event is sent once for each key, until `reset` is called. */
  key: string
  send: () => void
}

/**
 * Sends an event for each row of a list when the row is first visible. `getImpression` returns undefined for a row
 * without an event.
 */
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
