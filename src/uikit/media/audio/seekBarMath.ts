/** Not rounded. The result is 0 if `max` is 0. */
export function valueToPercentage(value: number, max: number): number {
  return max ? (value / max) * 100 : 0
}

/** Not used by the app itself. */
export function percentageToValue(percentage: number, max: number): number {
  return Math.round((percentage * max) / 100)
}
