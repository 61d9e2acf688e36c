const day = 86400

/** Seconds as on a clock: 1:02:05, and 01:05 below an hour. A day starts over at 00:00. */
export function getTimeDuration(seconds: number) {
  const whole = Math.floor(seconds) % day
  const hours = Math.floor(whole / 3600)
  const rest = [Math.floor(whole / 60) % 60, whole % 60].map(part => String(part).padStart(2, '0'))
  return hours > 0 ? [hours, ...rest].join(':') : rest.join(':')
}
