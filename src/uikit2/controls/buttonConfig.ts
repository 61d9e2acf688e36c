import type { ThemeType } from '../primitives/buildTheme'
import type { ColorName } from '../primitives/colors'
import type { IconSize } from '../primitives/icons'
import type { Space } from '../primitives/spaces'
import type { TextSize } from '../primitives/textTables'

interface ButtonColors {
  background: ColorName
  outline: ColorName
  textColor: ColorName
  activeBackground: ColorName
  activeOutline: ColorName
}

const none: ButtonColors = {
  background: 'transparent',
  outline: 'transparent',
  textColor: 'black',
  activeBackground: 'transparent',
  activeOutline: 'transparent',
}

const buttonVariantConfigMap = {
  primary: { ...none, background: 'cyan70', textColor: 'white', activeBackground: 'cyan80' },
  line: { ...none, outline: 'cyan70', textColor: 'cyan70', activeOutline: 'cyan80' },
  danger: { ...none, background: 'red60', textColor: 'white', activeBackground: 'red70' },
  transparent: none,
  glass: none,
  'white-glass': { ...none, textColor: 'white' },
} satisfies Record<string, ButtonColors>

export type ButtonVariant = keyof typeof buttonVariantConfigMap

/** The variant "line" in the dark theme, where its usual colours could hardly be seen. */
const lineOnDark: ButtonColors = {
  ...none,
  outline: 'cyan30',
  textColor: 'cyan30',
  activeOutline: 'cyan50',
}

export function getButtonColors(variant: ButtonVariant, theme: ThemeType): ButtonColors {
  return variant === 'line' && theme === 'dark' ? lineOnDark : buttonVariantConfigMap[variant]
}

interface ButtonSizeStyle {
  fontSize: TextSize
  paddingX: number
  paddingY: number
  iconSize: IconSize
  iconToLabelSpacing: Space
}

export const buttonSizeStyleMap = {
  regular: {
    fontSize: 'regular',
    paddingX: 16,
    paddingY: 8,
    iconSize: 'default',
    iconToLabelSpacing: 12,
  },
  small: {
    fontSize: 'small',
    paddingX: 16,
    paddingY: 6,
    iconSize: 'small',
    iconToLabelSpacing: 8,
  },
  'x-small': {
    fontSize: 'micro',
    paddingX: 16,
    paddingY: 6,
    iconSize: 'x-small',
    iconToLabelSpacing: 8,
  },
} satisfies Record<string, ButtonSizeStyle>

export type ButtonSize = keyof typeof buttonSizeStyleMap
