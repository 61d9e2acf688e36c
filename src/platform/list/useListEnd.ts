import { useEffect, useRef } from 'react'

type Rows = ArrayLike<unknown> | null | undefined

export interface ListEnd {
  /** A request for the list is running, or new rows are still being rendered. */
  isLoading?: boolean
  /** Called once for each arrival at the end of the rows, never while `isLoading`. Undefined after the last page. */
  onEndReached?: (() => void) | null
}

/** Milliseconds. After a failed page the footer has another height, so FlatList calls `onEndReached` again at once. */
const RETRY_PAUSE = 1000

/**
 * The one place that decides when a page's `onEndReached` is called. The lists' own call comes only once while the reader
 * stays at the end, and often too early: during a request, or before the last rows are committed. It is postponed until
 * then. If the rows have changed by that time it is dropped, because the list then calls again by itself.
 */
export function useListEnd(rows: Rows, { isLoading = false, onEndReached }: ListEnd) {
  const committed = useRef({ rows, isLoading, onEndReached })
  /** The rows whose end has been reached, until `onEndReached` is called. */
  const reachedRows = useRef<Rows>(undefined)
  /**
   * The last `onEndReached` call: at how many rows, whether its request is running, and when that ended. A number, because
   * a failed request can re-render the page with a new array of the same rows.
   */
  const lastCall = useRef({ length: -1, isRunning: false, time: 0 })

  function callOnEndReached() {
    const { rows, isLoading, onEndReached } = committed.current
    if (isLoading || !reachedRows.current || reachedRows.current !== rows) return
    reachedRows.current = undefined
    lastCall.current = { length: rows?.length ?? 0, isRunning: true, time: Date.now() }
    onEndReached?.()
  }

  // After the layout effects, in which pages update the callbacks that they pass.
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
