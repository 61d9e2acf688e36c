import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Blur, type BlurProps } from '@/platform/blur'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'

export interface BlurViewProps extends Omit<BlurProps, 'type'> {
  /** "solid" is opaque, any text with "dark" in it darkens what is behind the view, and any other text lightens it. */
  blurType?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function BlurView({ blurType, style, ...others }: BlurViewProps) {
  const theme = useTheme()
  if (blurType === 'solid') {
    const backgroundColor = colors[theme.common.background.primary]
    return <View {...others} style={[{ backgroundColor }, style]} />
  }
  const dark = /dark/i.test(blurType ?? '')
  const tint = `${dark ? colors.gray90 : colors.gray5}BB`
  return (
    <Blur
      type={dark ? 'dark' : 'light'}
      amount={10}
      fallbackColor={tint}
      {...others}
      style={[{ backgroundColor: tint }, style]}
    />
  )
}
