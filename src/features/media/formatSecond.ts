/** Formats minutes and seconds. An hour and a quarter is "75:00". */
export const formatSecond = (seconds: number) =>
  [seconds / 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':')
