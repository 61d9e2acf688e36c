/** Minutes and seconds; the minutes go on counting past an hour. */
export const formatSecond = (seconds: number) =>
  [seconds / 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':')
