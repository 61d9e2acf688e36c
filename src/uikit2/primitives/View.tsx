import type { Ref } from 'react'
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native'
import { qaProps } from './qaProps'
import { useTheme } from './ThemeProvider'
import { splitViewProps, type ViewStyleProps } from './viewStyle'

export type ViewProps = ViewStyleProps &
  Omit<NativeViewProps, keyof ViewStyleProps> & {
    qaTag?: string
    ref?: Ref<NativeView>
  }

/** The layout box: every look and every distance is a prop. */
export function View({ qaTag, style, ...props }: ViewProps) {
  const theme = useTheme()
  const { style: computed, others } = splitViewProps(props, theme)
  return <NativeView {...qaProps(qaTag)} {...others} style={style ? [computed, style] : computed} />
}

View.displayName = 'View'
