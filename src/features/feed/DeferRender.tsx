import { memo, type ReactNode, useEffect, useState } from 'react'
import { LoadingView } from './LoadingView'

interface Props {
  /** Read once, when the component appears. */
  shouldDeferRender?: boolean
  /** For how many frames. */
  frames?: number
  placeholder?: ReactNode
  children?: ReactNode
}

/** Lets the placeholder reach the display before a heavy subtree is built. */
export const DeferRender = memo(function DeferRender({
  shouldDeferRender = true,
  frames = 2,
  placeholder,
  children,
}: Props) {
  const [loading, setLoading] = useState(shouldDeferRender)

  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing is held back a second time
  useEffect(() => {
    if (!loading) return
    let frame = 0
    const wait = (left: number) => {
      frame = requestAnimationFrame(() => (left > 1 ? wait(left - 1) : setLoading(false)))
    }
    wait(frames)
    return () => cancelAnimationFrame(frame)
  }, [])

  return loading ? (placeholder ?? <LoadingView />) : children
})
