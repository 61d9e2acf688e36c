import { hexToRgb } from './hexToRgb'

/** The colour with an opacity, or undefined for "transparent" and invalid colours. */
export function withAlpha(color: string | undefined, alpha: number): string | undefined {
  try {
    return color && `rgba(${hexToRgb(color).join(', ')}, ${alpha})`
  } catch {
    return undefined
  }
}
