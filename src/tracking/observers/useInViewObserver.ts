import { createContext, use, useEffect, useRef, useState } from 'react'
import type { ViewportObserver } from './ViewportObserver'

/** The observer of the nearest list around a row. */
export const ViewportObserverContext = createContext<ViewportObserver | null>(null)

interface Row {
  index: number
  onInviewChanged?: (isInView: boolean) => void
}

/** Whether the row at `index` of the surrounding list is in view. Always false outside an observed list. */
export function useInViewObserver({ index, onInviewChanged }: Row) {
  const [inView, setInView] = useState(false)
  useInViewListener({
    index,
    onInviewChanged: isInView => {
      setInView(isInView)
      onInviewChanged?.(isInView)
    },
  })
  return { inView }
}

/** Like `useInViewObserver`, but without a state: it only calls `onInviewChanged`, and the row doesn't re-render. */
export function useInViewListener({ index, onInviewChanged }: Row) {
  const observer = use(ViewportObserverContext)
  const latest = useRef(onInviewChanged)
  useEffect(() => {
    latest.current = onInviewChanged
  })
  useEffect(() => {
    const listener = (isInView: boolean) => latest.current?.(isInView)
    observer?.registerOnViewportListener(index, listener)
    return () => observer?.unregisterOnViewportListener(index, listener)
  }, [observer, index])
}
