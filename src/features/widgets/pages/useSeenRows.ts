import { useLayoutEffect, useRef, useState } from 'react'

export interface Sight<Row> {
  /** A place that the list has lost meanwhile has no item. */
  viewableItems: { item?: Row; index: number | null }[]
}

interface Impression {
  /** Of the rows with one mark, only the first that is seen is reported. */
  mark: string
  send: () => void
}

/** Reports each row of a list once. `describe` gives nothing for a row that isn't counted. */
export function useSeenRows<Row>(describe: (row: Row, index: number) => Impression | undefined) {
  const latest = useRef(describe)
  useLayoutEffect(() => {
    latest.current = describe
  })
  // Lists refuse another listener than the one they began with.
  const [seen] = useState(() => {
    const marks = new Set<string>()
    return {
      forget: () => marks.clear(),
      onViewableItemsChanged({ viewableItems }: Sight<Row>) {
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
