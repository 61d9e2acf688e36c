import { FilterColor } from './FilterColor'
import { FilterSolver } from './FilterSolver'
import { hexToRgb } from './hexToRgb'

/** CSS filters that turn a black picture into the colour, or null for an invalid colour. */
export function hexToFilter(color: string): string | null {
  if (!/^#?(?:[\da-f]{3}|[\da-f]{6})$/i.test(color)) return null
  return new FilterSolver(new FilterColor(...hexToRgb(color))).solve().filter
}
