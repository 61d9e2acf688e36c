/** An amount with Indonesian separators, 1.234.567,50. */
export function formatMoney(
  amount: number | string | null | undefined,
  decimalPlaces?: number | string,
  decimalSeparator = ',',
  thousandsSeparator = '.',
): string {
  const places = readPlaces(decimalPlaces)
  // `toFixed` throws a RangeError for more than 100 digits.
  if (places > 100) return ''
  // Text that is not a number counts as 0, so "gratis" gives "0".
  const value = Number(amount) || 0
  const [whole, decimals] = Math.abs(value).toFixed(places).split('.')
  // A function as replacement keeps a "$" in the separator literal.
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => thousandsSeparator)
  return `${value < 0 ? '-' : ''}${grouped}${decimals ? decimalSeparator + decimals : ''}`
}

function readPlaces(places?: number | string) {
  if (!places) return 0
  const number = Math.abs(Number(places))
  // Unreadable text such as "dua" means two decimals.
  if (Number.isNaN(number)) return typeof places === 'string' ? 2 : 0
  return Math.trunc(number)
}
