/** Minutes and seconds. After an hour the minutes go on from 60. */
export const formatSecond = (seconds: number) =>
  [seconds / 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':')
