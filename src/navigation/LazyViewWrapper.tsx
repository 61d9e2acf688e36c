import { type ReactNode, useEffect, useState } from 'react'

/** Renders its children in a later task, so that they don't delay the screen transition. */
export function LazyViewWrapper({
  fallback = null,
  children,
}: {
  fallback?: ReactNode
  children?: ReactNode
}) {
  const [isDue, setIsDue] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), 0)
    return () => clearTimeout(timer)
  }, [])
  return isDue ? children : fallback
}
