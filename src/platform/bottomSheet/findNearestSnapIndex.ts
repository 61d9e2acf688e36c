/**
 * The index of the snap point that a sheet moves to when the reader releases it at `offset`. `speed` is in points per
 * millisecond.
 */
export function findNearestSnapIndex(
  offset: number,
  speed: number,
  snapOffsets: readonly number[],
): number {
  'worklet'
  const heading = offset + speed * 150
  const distances = snapOffsets.map(snapOffset => Math.abs(snapOffset - heading))
  return distances.indexOf(Math.min(...distances))
}
