/** Browsers run a timer at once when its delay is longer than this. */
const LONGEST_DELAY = 2 ** 31 - 1

/** Runs once after any time. A time that is no number has passed. Returns what stops it. */
export function startLongTimer(callback: () => void, delay: number) {
  let timer: ReturnType<typeof setTimeout>
  const wait = (left: number) => {
    const isLong = left > LONGEST_DELAY
    timer = isLong
      ? setTimeout(() => wait(left - LONGEST_DELAY), LONGEST_DELAY)
      : setTimeout(callback, left || 0)
  }
  wait(delay)
  return () => clearTimeout(timer)
}
