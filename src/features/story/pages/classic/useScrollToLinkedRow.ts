import { useEffect, useEffectEvent } from 'react'

/** The list needs this time to measure the rows above the target. An earlier scroll would miss the target. */
const DELAY_MS = 1000

/** Scrolls to the row index in the query of the link that opened the page. */
export function useScrollToLinkedRow(query: unknown, scrollToRow: (index: number) => void) {
  const row = getRowOfQuery(query)
  const scroll = useEffectEvent(scrollToRow)
  useEffect(() => {
    if (row === undefined) return
    const timer = setTimeout(() => scroll(row), DELAY_MS)
    return () => clearTimeout(timer)
  }, [row])
}

export function getRowOfQuery(query: unknown) {
  const [, row] = /(?:^|[?&])scrollToIndex=(\d+)/.exec(String(query ?? '')) ?? []
  return row === undefined ? undefined : Number(row)
}
