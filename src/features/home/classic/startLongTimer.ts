/** In milliseconds. With a longer delay browsers call the callback at once. */
const MAX_DELAY = 2 ** 31 - 1

/** `setTimeout` for a delay of any length. With NaN it fires at once. Returns a function that clears it. */
export function startLongTimer(callback: () => void, delay: number) {
  let timer: ReturnType<typeof setTimeout>
  const startTimer = (remaining: number) => {
    const isLong = remaining > MAX_DELAY
    timer = isLong
      ? setTimeout(() => startTimer(remaining - MAX_DELAY), MAX_DELAY)
      : setTimeout(callback, remaining || 0)
  }
  startTimer(delay)
  return () => clearTimeout(timer)
}
