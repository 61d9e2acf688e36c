/**
 * Writes each channel as two hexadecimal digits: 5, 160, 255 gives "#05a0ff".
 */
export function rgbToHex(red: number, green: number, blue: number): string {
  return `#${[red, green, blue].map(channel => channel.toString(16).padStart(2, '0')).join('')}`
}
