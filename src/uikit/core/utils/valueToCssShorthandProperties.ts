import { shorthandSides } from './shorthandSides'
import { valueToUnit } from './valueToUnit'

type Length = number | string

/** Returns CSS for one to four lengths: `margin: 4px` for a single one, otherwise a declaration for each side. */
export function valueToCssShorthandProperties(
  property: 'margin' | 'padding',
  values: Length | readonly Length[],
  unit = 'px',
): string {
  const [top, right, bottom, left] = shorthandSides(values).map(value => valueToUnit(value, unit))
  const count = Array.isArray(values) ? values.length : 1
  if (count === 1) return `${property}: ${top}`
  const sides = { top, right, bottom, left }
  return orders[count - 2].map(side => `${property}-${side}: ${sides[side]};`).join('\n')
}

const orders = [
  ['top', 'bottom', 'left', 'right'],
  ['top', 'left', 'right', 'bottom'],
  ['top', 'right', 'bottom', 'left'],
] as const
