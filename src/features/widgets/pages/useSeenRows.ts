import { useLayoutEffect, useRef, useState } from 'react'

export interface VisibleRows<Row> {
  /** An index that the list no longer has comes without an item. */
  viewableItems: { item?: Row; index: number | null }[]
}

interface Impression {
  /** Only the first visible row with each mark sends its event. */
  mark: string
  send: () => void
}

/** Sends an event for each row of a list, once. `describe` returns undefined for a row without an event. */
export function useSeenRows<Row>(describe: (row: Row, index: number) => Impression | undefined) {
  const latest = useRef(describe)
  useLayoutEffect(() => {
    latest.current = describe
  })
  // A stable object that reads the latest `describe` from a ref, because `FlatList` throws an error if its
  // `onViewableItemsChanged` changes.
  const [seen] = useState(() => {
    const marks = new Set<string>()
    return {
      forget: () => marks.clear(),
      onViewableItemsChanged({ viewableItems }: VisibleRows<Row>) {
        for (const { item, index } of viewableItems) {
          const impression = item && index !== null && latest.current(item, index)
          if (!impression || marks.has(impression.mark)) continue
          marks.add(impression.mark)
          impression.send()
        }
      },
    }
  })
  return seen
}
