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
  /** The rows whose end has been reached, until the page is called. */
  const reached = useRef<Rows>(undefined)
  /** The rows for which the page has been called, and when that call or its request ended. */
  const called = useRef({ rows: undefined as Rows, time: 0 })

  function callPage() {
    const { rows, isLoading, onEndReached } = committed.current
    if (isLoading || !reached.current || reached.current !== rows) return
    reached.current = undefined
    called.current = { rows, time: Date.now() }
    onEndReached?.()
  }

  // After the layout effects, in which pages update the callbacks that they pass.
  useEffect(() => {
    if (committed.current.isLoading && !isLoading) called.current.time = Date.now()
    committed.current = { rows, isLoading, onEndReached }
    callPage()
  })

  /** `latest` are the rows of the latest render, which React may not have committed yet. */
  return (latest: Rows) => {
    const { rows, time } = called.current
    const isPaused = committed.current.isLoading || Date.now() - time < RETRY_PAUSE
    if (latest === rows && isPaused) return
    reached.current = latest
    callPage()
  }
}
