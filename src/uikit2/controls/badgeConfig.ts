import { type ColorShade, getColorShadeLevel } from '../primitives/colorShades'
import type { ColorName } from '../primitives/colors'

export const badgeConfig = {
  regular: { height: 28, gap: 8, textSize: 'small', iconSize: 'small' },
  small: { height: 24, gap: 6, textSize: 'micro', iconSize: 'x-small' },
} as const

export type BadgeSize = keyof typeof badgeConfig
export type BadgeType = 'basic' | 'light' | 'outline'

interface BadgeColors {
  content: ColorName
  background: ColorName
  border?: ColorName
}

export function getBadgeColorConfig(
  color: ColorShade,
  type?: BadgeType,
  isDark = false,
): BadgeColors {
  const strong = getColorShadeLevel(color, 50)
  if (type === 'outline') {
    // The strong grey is nearly that of the dark background.
    const line = isDark && color === 'gray' ? 'gray20' : strong
    return { content: line, background: 'transparent', border: line }
  }
  // On its own lightest shade the strong one can hardly be read.
  if (type === 'light') {
    return { content: getColorShadeLevel(color, 70), background: getColorShadeLevel(color, 5) }
  }
  return { content: 'white', background: strong }
}
