import type { Ref } from 'react'
import { View as NativeView, type ViewProps as NativeViewProps, type ViewStyle } from 'react-native'
import { createStyleCache } from '@/uikit/core/primitives/createStyleCache'
import { qaProps } from './qaProps'
import { useTheme } from './ThemeProvider'
import { type ViewStyleProps, viewStyle, viewStyleNames } from './viewStyle'

export type ViewProps = ViewStyleProps &
  Omit<NativeViewProps, keyof ViewStyleProps> & {
    qaTag?: string
    ref?: Ref<NativeView>
  }

const splitStyleProps = createStyleCache<ViewStyle>(viewStyleNames)

/** A box with props for its layout, spacing, colours and borders. */
export function View({ qaTag, style, ...props }: ViewProps) {
  const theme = useTheme()
  const { style: propsStyle, others } = splitStyleProps(props, theme.type, () =>
    viewStyle(props, theme),
  )
  return (
    <NativeView {...qaProps(qaTag)} {...others} style={style ? [propsStyle, style] : propsStyle} />
  )
}

View.displayName = 'View'
