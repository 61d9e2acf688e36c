/** Where a sheet that is let go at `offset`, moving at `speed` points per millisecond, comes to rest. */
export function nearestRest(offset: number, speed: number, rests: readonly number[]): number {
  'worklet'
  const heading = offset + speed * 150
  const distances = rests.map(rest => Math.abs(rest - heading))
  return distances.indexOf(Math.min(...distances))
}
