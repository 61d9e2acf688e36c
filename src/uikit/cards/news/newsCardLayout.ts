import type { AspectRatio } from '../../core/CdnPattern'

/** The ratio in the smallest whole numbers, such as [16, 9]. */
export function getAspectRatio(width: number, height: number): AspectRatio {
  const divisor = greatestCommonDivisor(width, height)
  return [width / divisor, height / divisor]
}

/** The ratio as a number, for the style property `aspectRatio`. */
export const getNativeAspectRatio = ([width, height]: AspectRatio) => width / height

/** The height as a percentage of the width. Not used by the app itself. */
export const calculateHeight = (width: number, height: number) => `${(height / width) * 100}%`

/** The padding of the box around a card. */
export function getNewsCardPadding(
  variant?: string,
  fullWidth?: boolean,
  unindent?: boolean,
  embed?: boolean,
) {
  if (variant === 'HERO') return { paddingX: 0, paddingY: 0, paddingBottom: 0 }
  if (variant === 'BIG' && (fullWidth || unindent)) {
    return { paddingX: 0, paddingY: 0, paddingBottom: 16 }
  }
  if (variant !== 'BIG' && fullWidth) return { paddingX: 0, paddingY: 0, paddingBottom: 0 }
  if (variant !== 'BIG' && embed) return { paddingX: 10, paddingY: 10, paddingBottom: 10 }
  return { paddingX: 20, paddingY: 16, paddingBottom: 16 }
}

function greatestCommonDivisor(one: number, other: number): number {
  return other === 0 ? one : greatestCommonDivisor(other, one % other)
}
