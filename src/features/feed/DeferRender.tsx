import { memo, type ReactNode, useEffect, useState } from 'react'
import { LoadingView } from './LoadingView'

interface Props {
  /** A change after the first render has no effect. */
  shouldDeferRender?: boolean
  /** How many frames the placeholder stays. */
  frames?: number
  placeholder?: ReactNode
  children?: ReactNode
}

/** Renders the placeholder first, so that it is on the screen while the heavy children render. */
export const DeferRender = memo(function DeferRender({
  shouldDeferRender = true,
  frames = 2,
  placeholder,
  children,
}: Props) {
  const [loading, setLoading] = useState(shouldDeferRender)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the children are deferred only once
  useEffect(() => {
    if (!loading) return
    let frame = 0
    const waitFrames = (remaining: number) => {
      frame = requestAnimationFrame(() =>
        remaining > 1 ? waitFrames(remaining - 1) : setLoading(false),
      )
    }
    waitFrames(frames)
    return () => cancelAnimationFrame(frame)
  }, [])

  return loading ? (placeholder ?? <LoadingView />) : children
})
