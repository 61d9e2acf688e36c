import { FilterColor } from './FilterColor'
import { FilterSolver } from './FilterSolver'
import { hexToRgb } from './hexToRgb'

/** CSS filters that paint a black picture in the colour; null when it isn't one. */
export function hexToFilter(color: string): string | null {
  if (!/^#?(?:[\da-f]{3}|[\da-f]{6})$/i.test(color)) return null
  return new FilterSolver(new FilterColor(...hexToRgb(color))).solve().filter
}
