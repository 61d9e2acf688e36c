import { hexToRgb } from '../../core/utils/hexToRgb'

/** The background and the letter's colour for a name, always the same for the same name. */
export function stringToColor(text: string): [background: string, letter: '#000000' | '#FFFFFF'] {
  let hash = 0
  for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0

  const bytes = [hash & 0xff, (hash >> 8) & 0xff, (hash >> 16) & 0xff]
  const background = `#${bytes.map(byte => byte.toString(16).padStart(2, '0')).join('')}`
  const [red, green, blue] = hexToRgb(background)
  const isLight = 0.299 * red + 0.587 * green + 0.114 * blue > 186
  return [background, isLight ? '#000000' : '#FFFFFF']
}
