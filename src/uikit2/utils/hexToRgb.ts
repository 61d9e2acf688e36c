export type Rgb = [red: number, green: number, blue: number]

/** Reads three or six hexadecimal digits, with or without "#". */
export function hexToRgb(text: string): Rgb | null {
  const digits = text.replace(/^#?([\da-f])([\da-f])([\da-f])$/i, '$1$1$2$2$3$3')
  const channels = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(digits)
  if (!channels) return null
  const [, red, green, blue] = channels
  return [Number.parseInt(red, 16), Number.parseInt(green, 16), Number.parseInt(blue, 16)]
}
