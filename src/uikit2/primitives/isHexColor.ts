/** "#" and exactly six hexadecimal digits: the form that every prop with "Hex" in its name takes. */
export function isHexColor(value: unknown): value is string {
  return typeof value === 'string' && /^#[\da-f]{6}$/i.test(value)
}
