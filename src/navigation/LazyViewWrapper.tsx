import { type ReactNode, useEffect, useState } from 'react'

/** Draws its children one turn later, so that a screen change doesn't wait for them. */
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
