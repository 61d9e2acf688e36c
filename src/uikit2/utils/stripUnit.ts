/** The number at the start of a length such as "16px". Percentages such as "30%" stay as they are. */
export function stripUnit(value: number | string): number | string {
  if (typeof value === 'number' || value.trimEnd().endsWith('%')) return value
  const number = Number.parseFloat(value)
  return Number.isNaN(number) ? value : number
}
