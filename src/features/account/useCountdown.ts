import { useEffect, useState } from 'react'

/** Counts seconds down to 0. With a `start` it begins on mount. */
export function useCountdown(start = 0) {
  // A phone pauses timers while the reader is in the mail app, so the time left is computed from the clock.
  const [endsAt, setEndsAt] = useState(() => Date.now() + start * 1000)
  const [seconds, setSeconds] = useState(start)
  const started = seconds > 0

  useEffect(() => {
    if (!started) return
    const tick = () => setSeconds(Math.max(Math.round((endsAt - Date.now()) / 1000), 0))
    const timer = setInterval(tick, 1000)
    return () => clearInterval(timer)
  }, [started, endsAt])

  const startCountdown = (from = start) => {
    setEndsAt(Date.now() + from * 1000)
    setSeconds(from)
  }
  return { seconds, started, startCountdown }
}

/** Formats 245 seconds as "4:05". */
export const formatCountdown = (seconds: number) =>
  `${Math.floor(seconds / 60) % 60}:${String(seconds % 60).padStart(2, '0')}`
