/** In milliseconds. With a longer delay browsers call the callback at once. */
const LONGEST_DELAY = 2 ** 31 - 1

/** `setTimeout` for a delay of any length. With NaN it fires at once. Returns a function that clears it. */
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
