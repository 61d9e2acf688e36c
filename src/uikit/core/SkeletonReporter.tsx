import { createContext, use, useEffect } from 'react'

/** Called with 1 when a skeleton mounts on the page, and with -1 when it unmounts. */
export const SkeletonContext = createContext((_change: 1 | -1) => {})

/**
 * Rendered inside of each skeleton. Screen readers don't read the skeletons themselves. Instead the page says once that
 * it is loading.
 */
export function SkeletonReporter() {
  const report = use(SkeletonContext)
  useEffect(() => {
    report(1)
    return () => report(-1)
  }, [report])
  return null
}
