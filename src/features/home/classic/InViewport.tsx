import { useEffect, useEffectEvent, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { getWindowSize, onWindowSizeChange } from '@/platform/window'
import { isInViewport, type Rectangle } from './isInViewport'

interface Props extends ViewProps {
  onChange: (isVisible: boolean) => void
  /** The share of the height that must be inside the window, from 0 to 1. Without it `onChange` is never called. */
  threshold?: number
  /** The time between two measurements of the position, in milliseconds. The default is 1000. */
  delay?: number
  disabled?: boolean
}

const REPORT_DELAY = 200
const notMeasured: Rectangle = { top: 0, bottom: 0, height: 0, right: 0 }

/**
 * Calls `onChange` when its content enters or leaves the window. The position is measured again and again, because the
 * content can be inside several nested lists, each with its own scroll events.
 */
export function InViewport({ onChange, threshold, delay, disabled, ...view }: Props) {
  const viewRef = useRef<View>(null)
  const rectangle = useRef(notMeasured)
  const lastReported = useRef<boolean>(undefined)
  const reportTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const report = useEffectEvent((isVisible: boolean) => onChange(isVisible))
  const reportIfChanged = useEffectEvent(() => {
    if (!threshold) return
    const isVisible = isInViewport(rectangle.current, threshold, getWindowSize())
    if (isVisible === lastReported.current) return
    lastReported.current = isVisible
    clearTimeout(reportTimer.current)
    reportTimer.current = setTimeout(() => report(isVisible), REPORT_DELAY)
  })

  useEffect(() => {
    if (disabled) return
    const timer = setInterval(() => {
      // `measureInWindow` is asynchronous, so `reportIfChanged` uses the previous measurement.
      viewRef.current?.measureInWindow((x, y, width, height) => {
        rectangle.current = { top: y, bottom: y + height, height, right: x + width }
      })
      reportIfChanged()
    }, delay || 1000)
    return () => {
      clearInterval(timer)
      lastReported.current = undefined
    }
  }, [disabled, delay])

  useEffect(() => onWindowSizeChange(() => reportIfChanged()), [])
  useEffect(() => () => clearTimeout(reportTimer.current), [])

  return <View {...view} ref={viewRef} collapsable={false} />
}
