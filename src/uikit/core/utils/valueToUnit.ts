/** A number with its unit. A text such as "100%" stays as it is. */
export function valueToUnit(value: number | string = 0, unit = 'px'): string {
  return typeof value === 'number' && !Number.isNaN(value) ? `${value}${unit || 'px'}` : `${value}`
}
