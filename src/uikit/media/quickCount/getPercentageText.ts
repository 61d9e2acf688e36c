/**
 * Accepts numeric text as well: "61.4" gives "61.40%". Text that doesn't start with a number gives
 * "NaN%".
 */
export function getPercentageText(value: number | string): string {
  return `${Number.parseFloat(String(value)).toFixed(2)}%`
}
