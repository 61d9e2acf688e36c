/**
 * The index of the position where a sheet stops that is released at `offset` with `speed`, in points per millisecond.
 */
export function nearestRest(offset: number, speed: number, rests: readonly number[]): number {
  'worklet'
  const heading = offset + speed * 150
  const distances = rests.map(rest => Math.abs(rest - heading))
  return distances.indexOf(Math.min(...distances))
}
