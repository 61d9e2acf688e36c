/** A phone's scroll views take their own drags before anything around them can. */
export function scrollsUnder(_target: unknown, _distance: number) {
  return false
}
