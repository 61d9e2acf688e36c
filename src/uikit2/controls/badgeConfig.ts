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
  const normal = getColorShadeLevel(color, 50)
  if (type === 'outline') {
    // The normal grey could hardly be seen on the dark theme's background.
    const line = isDark && color === 'gray' ? 'gray20' : normal
    return { content: line, background: 'transparent', border: line }
  }
  // The normal colour could hardly be read on its lightest shade.
  if (type === 'light') {
    return { content: getColorShadeLevel(color, 70), background: getColorShadeLevel(color, 5) }
  }
  return { content: 'white', background: normal }
}
