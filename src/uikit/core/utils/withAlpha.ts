import { hexToRgb } from './hexToRgb'

/** A translucent form of a colour. "transparent", and what isn't a colour, gives none. */
export function withAlpha(color: string | undefined, alpha: number): string | undefined {
  try {
    return color && `rgba(${hexToRgb(color).join(', ')}, ${alpha})`
  } catch {
    return undefined
  }
}
