import { memo, type ReactNode, useEffect, useState } from 'react'
import { LoadingView } from './LoadingView'

interface Props {
  /** Read once, when the component appears. */
  shouldDeferRender?: boolean
  placeholder?: ReactNode
  children?: ReactNode
}

/** Lets the placeholder reach the display before a heavy subtree is built. */
export const DeferRender = memo(function DeferRender({
  shouldDeferRender = true,
  placeholder,
  children,
}: Props) {
  const [loading, setLoading] = useState(shouldDeferRender)

  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing is held back a second time
  useEffect(() => {
    if (!loading) return
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setLoading(false))
    })
    return () => cancelAnimationFrame(frame)
  }, [])

  return loading ? (placeholder ?? <LoadingView />) : children
})
