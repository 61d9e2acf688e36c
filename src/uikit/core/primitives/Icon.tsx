import { memo } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { colors, type PaletteName } from '../theme/colors'
import type { Theme } from '../theme/createTheme'
import { useTheme } from '../theme/ThemeProvider'
import { useUikit } from '../UikitContext'
import { Image } from './Image'
import { type IconSize, iconSizesMap } from './iconSizes'

const tintRoles = ['primary', 'secondary', 'accent', 'placeholder'] as const

export interface IconProps {
  name: string
  size?: IconSize
  /** A role of the theme such as "accent", or a palette name. Without a colour the icon keeps its own colours. */
  tintColor?: (typeof tintRoles)[number] | PaletteName
  /** A colour such as "#FFFFFF". It overrides `tintColor`. */
  hexTintColor?: string
  /** The accessibility label, by default the icon's name. */
  qaTag?: string
  opacity?: number
  style?: StyleProp<ImageStyle>
}

export const Icon = memo(function Icon(props: IconProps) {
  const theme = useTheme()
  const pixels = iconSizesMap[props.size ?? 'default']
  return (
    <Image
      background={useUikit().getUrl(`assets/icons-mobile/${props.name}.png`)}
      width={pixels}
      height={pixels}
      tintColor={props.hexTintColor || resolveTint(props.tintColor, theme)}
      qaTag={props.qaTag ?? props.name}
      style={[props.style, { opacity: props.opacity }]}
      defaultBackground="transparent"
    />
  )
})

function resolveTint(name: IconProps['tintColor'], theme: Theme) {
  if (!name) return undefined
  const role = tintRoles.find(candidate => candidate === name)
  return colors[role ? theme.scheme[role] : (name as PaletteName)]
}
