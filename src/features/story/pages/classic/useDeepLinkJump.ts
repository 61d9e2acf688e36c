import { useEffect, useEffectEvent } from 'react'

/** Lets the rows above the target find their height. */
const DELAY_MS = 1000

/** Scrolls to the row that the link to the page names in its query. */
export function useDeepLinkJump(query: unknown, scrollToRow: (index: number) => void) {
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
