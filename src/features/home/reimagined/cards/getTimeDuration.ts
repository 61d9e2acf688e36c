const day = 86400

/** Formats seconds like a clock: 1:02:05, or 01:05 if it is less than an hour. After a day it starts again at 00:00. */
export function getTimeDuration(seconds: number) {
  const whole = Math.floor(seconds) % day
  const hours = Math.floor(whole / 3600)
  const rest = [Math.floor(whole / 60) % 60, whole % 60].map(part => String(part).padStart(2, '0'))
  return hours > 0 ? [hours, ...rest].join(':') : rest.join(':')
}
