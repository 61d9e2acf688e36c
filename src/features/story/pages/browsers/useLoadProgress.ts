import { useEffect, useEffectEvent, useRef, useState } from 'react'

const STALL_TIME = 2000
const STEP_TIME = 500

/**
 * Returns the progress of a page that is loading, and a function to report it. If the next report takes longer than
 * `STALL_TIME`, the progress also advances by random steps until the page has loaded.
 */
export function useLoadProgress() {
  const [progress, setProgress] = useState(0)
  const timeout = useRef<ReturnType<typeof setTimeout>>(undefined)
  const interval = useRef<ReturnType<typeof setInterval>>(undefined)

  const stop = () => {
    clearTimeout(timeout.current)
    clearInterval(interval.current)
  }
  const simulateProgress = () => {
    clearInterval(interval.current)
    interval.current = setInterval(() => setProgress(current => current + randomStep()), STEP_TIME)
  }
  const updateProgress = (newProgress: number) => {
    setProgress(newProgress)
    clearTimeout(timeout.current)
    if (newProgress < 1) timeout.current = setTimeout(simulateProgress, STALL_TIME)
    else stop()
  }

  const isDone = progress >= 1
  const onEnd = useEffectEvent(stop)
  useEffect(() => {
    if (isDone) onEnd()
  }, [isDone])
  useEffect(() => () => onEnd(), [])
  return [progress, updateProgress] as const
}

const randomStep = () => Math.floor(Math.random() * 5) / 10
