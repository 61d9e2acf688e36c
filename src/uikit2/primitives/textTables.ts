export const fontSizeMap = {
  micro: 12,
  small: 14,
  regular: 16,
  large: 18,
  'extra-large': 20,
  'display-small': 24,
  'display-medium': 28,
  'display-semilarge': 32,
  'display-large': 40,
} as const

export type TextSize = keyof typeof fontSizeMap

export const fontLineHeight: Record<TextSize, number> = {
  micro: 16,
  small: 20,
  regular: 24,
  large: 28,
  'extra-large': 30,
  'display-small': 32,
  'display-medium': 38,
  'display-semilarge': 42,
  'display-large': 52,
}

export const fontWeightMap = { regular: 400, medium: 500, bold: 700 } as const
export type TextWeight = keyof typeof fontWeightMap

export const textAlignMap = ['left', 'center', 'right', 'justify'] as const
export type TextAlign = (typeof textAlignMap)[number]

export const whiteSpaceMap = [
  'normal',
  'nowrap',
  'pre',
  'pre-line',
  'pre-wrap',
  'initial',
  'inherit',
] as const
export type WhiteSpace = (typeof whiteSpaceMap)[number]

export type TextFamily = 'default' | 'serif'
