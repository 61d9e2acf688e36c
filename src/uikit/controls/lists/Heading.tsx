import type { ReactNode } from 'react'
import { type GestureResponderEvent, View as NativeView } from 'react-native'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { TextBox } from '../../core/primitives/TextBox'
import type { TextSize } from '../../core/primitives/textStyleMaps'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

interface SizeStyle {
  title: TextSize
  bar: number
  description: TextSize
}

const headingSizeConfig = {
  small: { title: 'regular', bar: 12, description: 'small' },
  regular: { title: 'extra-large', bar: 18, description: 'small' },
  large: { title: 'display-small', bar: 24, description: 'small' },
} satisfies Record<string, SizeStyle>

export interface HeadingProps {
  children?: ReactNode
  size?: keyof typeof headingSizeConfig
  /** "red" for a red bar, anything else for a green one. */
  variant?: string
  /** The colour of the bar. It overrides `variant`. */
  hexColor?: string
  description?: string | null
  rightElement?: ReactNode
  /** A path inside the app that the title opens. */
  to?: string
  /** Called when a title with `to` is pressed. */
  onClick?: (event: GestureResponderEvent) => void
  qaTag?: string
  placeholder?: boolean
}

const longestTitle = 30

/** The title of a section, with an accent bar before it. */
export function Heading(props: HeadingProps) {
  const { children, description, placeholder, to } = props
  const theme = useTheme()
  const size = headingSizeConfig[props.size ?? 'regular'] ?? headingSizeConfig.regular
  const barColor = props.hexColor || colors[props.variant === 'red' ? 'red' : 'green']
  const title =
    typeof children === 'string' ? (
      <Text
        accessibilityRole="header"
        size={size.title}
        fontWeight="bold"
        color={theme.common.component.text}
        placeholder={placeholder}
        qaTag={props.qaTag}
      >
        {children.length > longestTitle ? `${children.slice(0, longestTitle)}...` : children}
      </Text>
    ) : (
      <TextBox>{children}</TextBox>
    )
  return (
    <View>
      <View paddingY={12} flexDirection="row" flexAlignItems="center">
        <View flex={1} flexDirection="row" flexAlignItems="center">
          <NativeView
            style={{ width: 6, height: size.bar, marginRight: 6, backgroundColor: barColor }}
          />
          <View flexShrink={1}>
            {to ? (
              <LabelLink to={to} onClick={props.onClick}>
                {title}
              </LabelLink>
            ) : (
              title
            )}
          </View>
        </View>
        {props.rightElement}
      </View>
      {description ? (
        <Text size={size.description} color={theme.heading.description} placeholder={placeholder}>
          {description}
        </Text>
      ) : null}
    </View>
  )
}
