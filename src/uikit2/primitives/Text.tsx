import type { ReactNode, Ref } from 'react'
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native'
import { qaProps } from './qaProps'
import { spacingPropNames } from './spacingStyle'
import { useTheme } from './ThemeProvider'
import { type TextStyleProps, textStyle } from './textStyle'
import type { TextTransform } from './textTables'
import { useUikit } from './UikitContext'

export type TextProps = TextStyleProps &
  Omit<NativeTextProps, keyof TextStyleProps> & {
    textTransform?: TextTransform
    qaTag?: string
    ref?: Ref<NativeText>
  }

/** Every run of text of the kit. Nested texts take the defaults too, not the look around them. */
export function Text({ qaTag, textTransform, style, children, ...props }: TextProps) {
  const theme = useTheme()
  const { fontFamily } = useUikit()
  const computed = textStyle(props, theme, fontFamily)
  return (
    <NativeText
      {...qaProps(qaTag)}
      // A phone knows no white space setting, one line comes to the same.
      numberOfLines={props.whiteSpace === 'nowrap' ? 1 : undefined}
      {...omitOwnProps(props)}
      style={style ? [computed, style] : computed}
    >
      {transform(children, textTransform)}
    </NativeText>
  )
}

Text.displayName = 'Text'

const ownPropNames = new Set<string>([
  ...spacingPropNames,
  'size',
  'fontWeight',
  'family',
  'color',
  'colorScheme',
  'hexColor',
  'placeholder',
  'overridePlaceholderColor',
  'italic',
  'underline',
  'lineThrough',
  'textAlign',
  'whiteSpace',
])

function omitOwnProps(props: Omit<TextProps, 'style' | 'children'>): NativeTextProps {
  const others: Record<string, unknown> = {}
  for (const name in props) {
    if (!ownPropNames.has(name)) others[name] = props[name as keyof typeof props]
  }
  return others
}

function transform(children: ReactNode, kind: TextTransform | undefined): ReactNode {
  if (typeof children !== 'string') return children ?? ''
  switch (kind) {
    case 'capitalize':
      return children.charAt(0).toUpperCase() + children.slice(1)
    case 'uppercase':
      return children.toUpperCase()
    case 'lowercase':
      return children.toLowerCase()
    default:
      return children
  }
}
