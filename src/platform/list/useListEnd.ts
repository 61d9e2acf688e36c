import { useEffect, useRef } from 'react'

type Rows = ArrayLike<unknown> | null | undefined

export interface ListEnd {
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
 * until the request has ended and the rows are committed. If `rows` has changed by then, the call is dropped, because
 * the list reports the end of the new rows itself.
 */
export function useListEnd(rows: Rows, { isLoading = false, onEndReached }: ListEnd) {
  const committed = useRef({ rows, isLoading, onEndReached })
  /** The rows whose end has been reached, until `onEndReached` is called. */
  const reachedRows = useRef<Rows>(undefined)
  /**
   * The last `onEndReached` call: the number of rows at that time, whether its request is still running, and when the
   * request was sent or ended. The array itself can't be compared, because after a failed request the page can
   * re-render with a new array of the same rows.
   */
  const lastCall = useRef({ length: -1, isRunning: false, time: 0 })

  function callOnEndReached() {
    const { rows, isLoading, onEndReached } = committed.current
    if (isLoading || !reachedRows.current || reachedRows.current !== rows) return
    reachedRows.current = undefined
    lastCall.current = { length: rows?.length ?? 0, isRunning: true, time: Date.now() }
    onEndReached?.()
  }

  // Not a layout effect: the page's layout effects run after those of the list, and can still update values that
  // `onEndReached` uses.
  useEffect(() => {
    if (committed.current.isLoading && !isLoading && lastCall.current.isRunning) {
      lastCall.current = { ...lastCall.current, isRunning: false, time: Date.now() }
    }
    committed.current = { rows, isLoading, onEndReached }
    callOnEndReached()
  })

  /** `latest` are the rows of the latest render, which React may not have committed yet. */
  return (latest: Rows) => {
    const { length, isRunning, time } = lastCall.current
    const isPaused = (committed.current.isLoading && isRunning) || Date.now() - time < RETRY_PAUSE
    if (latest?.length === length && isPaused) return
    reachedRows.current = latest
    callOnEndReached()
  }
}
