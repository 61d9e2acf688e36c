import type { ReactNode } from 'react'
import { View as NativeView, StyleSheet, type ViewProps } from 'react-native'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { colors, type PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { stringToColor } from './stringToColor'

const avatarConfigMap = {
  micro: { edge: 16, letter: 10, border: 1 },
  mini: { edge: 24, letter: 14, border: 2 },
  small: { edge: 32, letter: 18, border: 2 },
  medium: { edge: 48, letter: 28, border: 3 },
  big: { edge: 64, letter: 40, border: 3.5 },
  'extra-big': { edge: 80, letter: 48, border: 4 },
} as const

export type AvatarSize = keyof typeof avatarConfigMap

export interface AvatarProps extends Omit<ViewProps, 'children'> {
  size?: AvatarSize
  src?: string | null
  /** Without a picture the first letter of the name is shown, in colours that depend on the name. */
  name?: string | null
  bordered?: boolean
  /** A small mark in the corner. Avatars that are smaller than "medium" don't show it. */
  badge?: ReactNode
  qaTag?: string
  withPadding?: boolean
  defaultBackground?: PaletteName
  /** Shows an empty shape while the user's data is loading. */
  placeholder?: boolean
  square?: boolean
}

export function Avatar(props: AvatarProps) {
  const {
    size = 'medium',
    src,
    name,
    bordered,
    badge,
    qaTag,
    withPadding,
    defaultBackground,
    placeholder,
    square,
    style,
    ...others
  } = props
  const theme = useTheme()
  const { toCDN } = useUikit()
  const { edge, letter, border } = avatarConfigMap[size] ?? avatarConfigMap.medium
  const [nameBackground, letterColor] = name ? stringToColor(name) : [colors.cyan, colors.white]
  const background = () => {
    if (placeholder) return colors[theme.common.component.placeholder]
    if (!defaultBackground) return src ? colors.smokeLight : nameBackground
    return colors[defaultBackground] ?? colors[theme.common.background.secondary]
  }
  const padding = withPadding ? edge / 4.5 : 0
  const hasBadge = Boolean(badge) && ['medium', 'big', 'extra-big'].includes(size)

  return (
    <NativeView
      accessible
      accessibilityLabel={qaTag ?? 'avatar-image'}
      style={{ width: edge, height: edge }}
    >
      <NativeView
        {...others}
        style={[
          styles.inner,
          {
            width: edge,
            height: edge,
            backgroundColor: background(),
            borderRadius: square ? 6 : edge,
            padding,
            borderWidth: bordered ? border : 0,
            borderColor: colors[theme.common.component.outline],
          },
          style,
        ]}
      >
        {!placeholder &&
          (src ? (
            <Image
              background={toCDN(src, 'best', edge * 2, [1, 1])}
              width={edge - 2 * padding}
              height={edge - 2 * padding}
              defaultBackground="transparent"
            />
          ) : (
            <Text
              allowFontScaling={false}
              fontWeight="medium"
              style={{ fontSize: letter, lineHeight: letter * 1.5, color: letterColor }}
            >
              {name ? [...name][0] : 'U'}
            </Text>
          ))}
      </NativeView>
      {hasBadge && <NativeView style={styles.badge}>{badge}</NativeView>}
    </NativeView>
  )
}

const styles = StyleSheet.create({
  inner: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  badge: {
    position: 'absolute',
    right: 1,
    bottom: 1,
    zIndex: 1,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: 14,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
})
