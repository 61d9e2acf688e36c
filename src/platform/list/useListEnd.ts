import { useEffect, useRef } from 'react'

export interface ListEnd<Row> {
  /** Use the records' ids if the mounted list can switch to other records, for example with a tab. */
  keyExtractor: (row: Row, index: number) => string
  /** A request for the list is running, or new rows are still being rendered. */
  isLoading?: boolean
  /** Called once for each arrival at the end of the rows, never while `isLoading`. Undefined after the last page. */
  onEndReached?: (() => void) | null
}

/**
 * In milliseconds. After a failed request the height of the footer changes, so FlatList calls `onEndReached` again at
 * once. Without this pause the list would send one failing request after another.
 */
const RETRY_PAUSE = 1000

/**
 * Decides when a page's `onEndReached` is called. FlashList and FlatList report the end only once while the reader
 * stays there, and often too early: during a request, or before the last rows are committed. Then the call is postponed
 * until the request has ended and the rows are committed. If `end` has changed by then, the call is dropped, because
 * the list reports the end of the new rows itself.
 */
export function useListEnd<Row>(
  rows: ArrayLike<Row> | null | undefined,
  { keyExtractor, isLoading = false, onEndReached }: ListEnd<Row>,
  end: unknown = rows,
) {
  const last = (rows?.length ?? 0) - 1
  const lastKey = rows && last >= 0 ? keyExtractor(rows[last], last) : undefined
  const committed = useRef({ end, lastKey, isLoading, onEndReached })
  /** The `end` that has been reached, until `onEndReached` is called. */
  const reachedEnd = useRef<unknown>(undefined)
  /**
   * The last `onEndReached` call: the key of the last row at that time, whether its request is still running, and when
   * the request was sent or ended. After a failed request the last row has the same key. The array can't be compared,
   * because the page can re-render with a new array of the same rows, nor its length, because the page may have switched
   * to another list with as many rows.
   */
  const lastCall = useRef({ lastKey, isRunning: false, time: 0 })

  function callOnEndReached() {
    const { end, lastKey, isLoading, onEndReached } = committed.current
    if (isLoading || reachedEnd.current == null || reachedEnd.current !== end) return
    reachedEnd.current = undefined
    const isSameEnd = lastKey === lastCall.current.lastKey
    if (isSameEnd && Date.now() - lastCall.current.time < RETRY_PAUSE) return
    lastCall.current = { lastKey, isRunning: true, time: Date.now() }
    onEndReached?.()
  }

  // Not a layout effect: the page's layout effects run after those of the list, and can still update values that
  // `onEndReached` uses.
  useEffect(() => {
    if (committed.current.isLoading && !isLoading && lastCall.current.isRunning) {
      lastCall.current = { ...lastCall.current, isRunning: false, time: Date.now() }
    }
    committed.current = { end, lastKey, isLoading, onEndReached }
    callOnEndReached()
  })

  /** `latest` is the `end` of the latest render, which React may not have committed yet. */
  return (latest: unknown) => {
    reachedEnd.current = latest
    callOnEndReached()
  }
}
