import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Blur, type BlurProps } from '@/platform/blur'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'

export interface BlurViewProps extends Omit<BlurProps, 'type'> {
  /** "solid" is opaque, a text with "dark" in it darkens, any other lightens what lies behind. */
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
  const veil = `${dark ? colors.gray90 : colors.gray5}BB`
  return (
    <Blur
      type={dark ? 'dark' : 'light'}
      amount={10}
      fallbackColor={veil}
      {...others}
      style={[{ backgroundColor: veil }, style]}
    />
  )
}
