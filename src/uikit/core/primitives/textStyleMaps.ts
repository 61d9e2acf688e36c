/** The font size of every text size, in layout units. */
export const fontSizeMap = {
  xmicro: 10,
  micro: 12,
  small: 14,
  regular: 16,
  large: 18,
  'extra-large': 20,
  'display-small': 24,
  'display-medium': 32,
  'display-semilarge': 34,
  'display-large': 40,
} as const

export const fontLineHeight = {
  xmicro: 14,
  micro: 16,
  small: 18,
  regular: 24,
  large: 28,
  'extra-large': 30,
  'display-small': 30,
  'display-medium': 40,
  'display-semilarge': 42,
  'display-large': 60,
} as const

export const fontWeightMap = { regular: '400', medium: '500', bold: '700' } as const

export type TextSize = keyof typeof fontSizeMap
export type FontWeight = keyof typeof fontWeightMap
