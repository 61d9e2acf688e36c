import type { IconProps } from '../../core/primitives/Icon'
import type { IconSize } from '../../core/primitives/iconSizes'
import type { TextSize } from '../../core/primitives/textStyleMaps'
import type { PaletteName } from '../../core/theme/colors'

export type ButtonVariant = 'default' | 'primary' | 'line' | 'danger' | 'text'
export type ButtonSize = 'default' | 'x-small' | 'small' | 'large' | 'x-large' | 'display-large'

interface VariantColors {
  background: PaletteName
  border: PaletteName
  /** By default the theme's text colour. */
  label?: PaletteName
  icon: IconProps['tintColor']
}

interface SizeStyle {
  labelSize: TextSize
  paddingX: number
  paddingY: number
  iconSize: IconSize
}

export const buttonVariantConfigMap: Record<ButtonVariant, VariantColors> = {
  default: { background: 'smokeLight', border: 'gray20', label: 'black', icon: 'black' },
  primary: { background: 'cyanDark', border: 'transparent', label: 'white', icon: 'white' },
  line: { background: 'transparent', border: 'cyanDark', label: 'cyanDark', icon: 'cyanDark' },
  danger: { background: 'red', border: 'transparent', label: 'white', icon: 'white' },
  text: { background: 'transparent', border: 'transparent', icon: 'primary' },
}

export const buttonSizeStyleMap: Record<ButtonSize, SizeStyle> = {
  default: { labelSize: 'regular', paddingX: 16, paddingY: 8, iconSize: 'default' },
  'x-small': { labelSize: 'micro', paddingX: 12, paddingY: 6, iconSize: 'x-small' },
  small: { labelSize: 'small', paddingX: 14, paddingY: 6, iconSize: 'small' },
  large: { labelSize: 'regular', paddingX: 12, paddingY: 8, iconSize: 'large' },
  'x-large': { labelSize: 'regular', paddingX: 12, paddingY: 8, iconSize: 'x-large' },
  'display-large': { labelSize: 'regular', paddingX: 12, paddingY: 8, iconSize: 'display-large' },
}
