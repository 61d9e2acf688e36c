import type { ImageStyle, StyleProp } from 'react-native'
import type { Theme } from './buildTheme'
import { type ColorName, resolveColor } from './colors'
import { Image } from './Image'
import { type IconName, type IconSize, iconSizesMap } from './icons'
import { isHexColor } from './isHexColor'
import { useTheme } from './ThemeProvider'
import { useUikit } from './UikitContext'

export interface IconProps {
  name: IconName
  size?: IconSize
  tintColor?: 'primary' | 'secondary' | 'placeholder' | ColorName
  hexTintColor?: string
  opacity?: number
  qaTag?: string
  style?: StyleProp<ImageStyle>
}

export function Icon({
  name,
  size = 'default',
  tintColor,
  hexTintColor,
  opacity,
  qaTag,
  style,
}: IconProps) {
  const theme = useTheme()
  const { getUrl } = useUikit()
  const edge = iconSizesMap[size]
  return (
    <Image
      qaTag={qaTag ?? name}
      background={getUrl(`assets/icons-mobile/${name}.png`)}
      width={edge}
      height={edge}
      objectFit="contain"
      defaultBackground="transparent"
      tintColor={
        isHexColor(hexTintColor) ? hexTintColor : tint(tintColor ?? ownColor(name, theme), theme)
      }
      style={opacity === undefined ? style : [style, { opacity }]}
    />
  )
}

Icon.displayName = 'Icon'

/** Most icons are drawn in black, which a dark page would swallow. */
function ownColor(name: IconName, { type }: Theme) {
  return type === 'dark' && !/colorful|^lorvanta/.test(name) ? 'primary' : undefined
}

function tint(name: IconProps['tintColor'], { scheme }: Theme) {
  if (name === 'primary') return resolveColor(scheme.textPrimary)
  if (name === 'secondary') return resolveColor(scheme.textSecondary)
  if (name === 'placeholder') return resolveColor(scheme.placeholder)
  return resolveColor(name)
}
