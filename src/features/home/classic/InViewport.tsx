import { useEffect, useEffectEvent, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { getWindowSize, onWindowSizeChange } from '@/platform/window'
import { isInViewport, type Rectangle } from './isInViewport'

interface Props extends ViewProps {
  onChange: (isVisible: boolean) => void
  /** The share of the height that must be inside the window, from 0 to 1. Without it `onChange` is never called. */
  threshold?: number
  /** How often the position is measured, in milliseconds. */
  delay?: number
  disabled?: boolean
}

const REPORT_DELAY = 200
const nowhere: Rectangle = { top: 0, bottom: 0, height: 0, right: 0 }

/**
 * Calls `onChange` when its content enters or leaves the window. It measures its position, because it can be inside
 * several lists.
 */
export function InViewport({ onChange, threshold, delay, disabled, ...view }: Props) {
  const box = useRef<View>(null)
  const place = useRef(nowhere)
  const reported = useRef<boolean>(undefined)
  const reportTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const report = useEffectEvent((isVisible: boolean) => onChange(isVisible))
  const check = useEffectEvent(() => {
    if (!threshold) return
    const isVisible = isInViewport(place.current, threshold, getWindowSize())
    if (isVisible === reported.current) return
    reported.current = isVisible
    clearTimeout(reportTimer.current)
    reportTimer.current = setTimeout(() => report(isVisible), REPORT_DELAY)
  })

  useEffect(() => {
    if (disabled) return
    const timer = setInterval(() => {
      // `measureInWindow` is asynchronous, so `check` uses the previous measurement.
      box.current?.measureInWindow((x, y, width, height) => {
        place.current = { top: y, bottom: y + height, height, right: x + width }
      })
      check()
    }, delay || 1000)
    return () => {
      clearInterval(timer)
      reported.current = undefined
    }
  }, [disabled, delay])

  useEffect(() => onWindowSizeChange(() => check()), [])
  useEffect(() => () => clearTimeout(reportTimer.current), [])

  return <View {...view} ref={box} collapsable={false} />
}
