/** A whole number with a dot before every group of three digits. */
export function thousandSeparator(number: number): string {
  return String(number).replace(/\B(?=(\d{3})+(?!\d))/g, '.')
}
