import { hexToRgb } from './hexToRgb'

/** A translucent form of a palette colour; nothing for "transparent" or an unknown colour. */
export function withAlpha(color: string | undefined, alpha: number): string | undefined {
  if (!color || color === 'transparent') return undefined
  return `rgba(${hexToRgb(color).join(', ')}, ${alpha})`
}
