import { shorthandSides } from './shorthandSides'
import { valueToUnit } from './valueToUnit'

type Length = number | string

/** One to four lengths as CSS: one is a shorthand, several have a declaration for each side. */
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
