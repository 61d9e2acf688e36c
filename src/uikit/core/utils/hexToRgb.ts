/** The channels of a colour with three or six hexadecimal digits. Throws an error for anything else. */
export function hexToRgb(color: string): [red: number, green: number, blue: number] {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1]
  if (!digits) throw new Error('Invalid hex input for transformation')
  const size = digits.length / 3
  const channel = (at: number) =>
    Number.parseInt(digits.slice(at * size, (at + 1) * size).repeat(3 - size), 16)
  return [channel(0), channel(1), channel(2)]
}
