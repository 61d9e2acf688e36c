import type { Ref } from 'react'
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native'
import { createStyleCache } from '@/uikit/core/primitives/createStyleCache'
import { type TextTransform, transformText } from '@/uikit/core/utils/transformText'
import { qaProps } from './qaProps'
import { useTheme } from './ThemeProvider'
import { fontOf, type TextStyleProps, textStyle, textStyleNames } from './textStyle'
import { useUikit } from './UikitContext'

export type TextProps = TextStyleProps &
  Omit<NativeTextProps, keyof TextStyleProps> & {
    textTransform?: TextTransform
    qaTag?: string
    ref?: Ref<NativeText>
  }

const splitLook = createStyleCache<TextStyle>(textStyleNames)

/** Every run of text of the kit. Nested texts take the defaults too, not the look around them. */
export function Text({ qaTag, textTransform, style, children, ...props }: TextProps) {
  const theme = useTheme()
  const { fontFamily } = useUikit()
  const font = fontOf(props, fontFamily)
  const { style: computed, others } = splitLook(props, `${theme.type} ${font}`, () =>
    textStyle(props, theme, font),
  )
  return (
    <NativeText
      {...qaProps(qaTag)}
      // A phone knows no white space setting, one line comes to the same.
      numberOfLines={props.whiteSpace === 'nowrap' ? 1 : undefined}
      {...others}
      style={style ? [computed, style] : computed}
    >
      {transformText(children, textTransform)}
    </NativeText>
  )
}

Text.displayName = 'Text'
