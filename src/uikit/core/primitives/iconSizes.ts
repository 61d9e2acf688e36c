/** The width and height of each icon size, in layout units. */
export const iconSizesMap = {
  'display-large': 64,
  'x-large': 48,
  large: 32,
  default: 24,
  small: 20,
  'm-small': 18,
  'x-small': 16,
  micro: 12,
} as const

export type IconSize = keyof typeof iconSizesMap
