import type { ImageStyle, StyleProp } from 'react-native'
import { CachedImage } from '@/platform/images'
import type { Theme } from './buildTheme'
import { type ColorName, resolveColor } from './colors'
import { type IconName, type IconSize, iconSizesMap } from './icons'
import { isHexColor } from './isHexColor'
import { qaProps } from './qaProps'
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
    // Not the kit's `Image`, which takes longer to render: a card has up to ten icons.
    <CachedImage
      {...qaProps(qaTag ?? name)}
      uri={getUrl(`assets/icons-mobile/${name}.png`)}
      contentFit="contain"
      tintColor={
        isHexColor(hexTintColor)
          ? hexTintColor
          : resolveTint(tintColor ?? getDefaultTint(name, theme), theme)
      }
      style={[{ width: edge, height: edge }, style, opacity !== undefined && { opacity }]}
    />
  )
}

Icon.displayName = 'Icon'

/** Most icons are black, and could hardly be seen in the dark theme. */
function getDefaultTint(name: IconName, { type }: Theme) {
  return type === 'dark' && !/colorful|^lorvanta/.test(name) ? 'primary' : undefined
}

function resolveTint(name: IconProps['tintColor'], { scheme }: Theme) {
  if (name === 'primary') return resolveColor(scheme.textPrimary)
  if (name === 'secondary') return resolveColor(scheme.textSecondary)
  if (name === 'placeholder') return resolveColor(scheme.placeholder)
  return resolveColor(name)
}
