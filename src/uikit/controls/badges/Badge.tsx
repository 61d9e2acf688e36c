import type { ReactNode } from 'react'
import { View as NativeView } from 'react-native'
import { Icon } from '../../core/primitives/Icon'
import type { IconSize } from '../../core/primitives/iconSizes'
import { Text, type TextProps } from '../../core/primitives/Text'
import type { TextSize } from '../../core/primitives/textStyleMaps'
import { View } from '../../core/primitives/View'
import { colors, type PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { withAlpha } from '../../core/utils/withAlpha'

interface SizeStyle {
  height: number
  labelSize: TextSize
  iconSize?: IconSize
  borderRadius: number
  borderWidth: number
  paddingX: number
  gap: number
}

const badgeSizeMap = {
  xs: { height: 14, labelSize: 'xmicro', borderRadius: 11, borderWidth: 2, paddingX: 4, gap: 0 },
  small: {
    height: 18,
    labelSize: 'micro',
    iconSize: 'micro',
    borderRadius: 19,
    borderWidth: 2,
    paddingX: 6,
    gap: 4,
  },
  default: {
    height: 24,
    labelSize: 'small',
    iconSize: 'x-small',
    borderRadius: 25,
    borderWidth: 2,
    paddingX: 8,
    gap: 4,
  },
  big: {
    height: 30,
    labelSize: 'extra-large',
    iconSize: 'small',
    borderRadius: 33,
    borderWidth: 2,
    paddingX: 10,
    gap: 6,
  },
} satisfies Record<string, SizeStyle>

export interface BadgeProps {
  size?: keyof typeof badgeSizeMap
  text?: string | number
  icon?: string
  iconPosition?: 'left' | 'right'
  /**
   * The colour of the text and the icon, by default white. With "default" the text has the theme's text colour and the
   * icon keeps its own colours.
   */
  color?: PaletteName | 'default'
  backgroundColor?: PaletteName
  /** Colours such as "#FFFFFF". They override `backgroundColor`, and `color` for the text. */
  customColor?: { background?: string; text?: string }
  /** The opacity of the background. */
  opacity?: number
  bordered?: boolean
  borderColor?: PaletteName
  containerStyle?: {
    paddingX?: number
    paddingLeft?: number
    paddingRight?: number
    borderRadius?: number
  }
  textStyle?: Partial<TextProps>
  qaTag?: string
  children?: ReactNode
}

/** A small rounded box with a text or an icon. Without either it is a dot. */
export function Badge(props: BadgeProps) {
  const { text, icon, color = 'white', customColor, containerStyle = {}, children } = props
  const theme = useTheme()
  const size: SizeStyle = badgeSizeMap[props.size ?? 'default'] ?? badgeSizeMap.default
  const border = props.bordered ? size.borderWidth : 0
  const height = size.height + 2 * border
  const hasText = text !== undefined && text !== ''
  const isDot = !hasText && !(icon && size.iconSize)
  const fill = customColor?.background || (props.backgroundColor && colors[props.backgroundColor])
  const tintColor = color === 'default' ? undefined : color

  const badge = (
    <NativeView
      accessibilityLabel={props.qaTag}
      testID={props.qaTag}
      style={{
        height,
        width: isDot ? height : undefined,
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        borderRadius: containerStyle.borderRadius || size.borderRadius,
        borderWidth: border,
        borderColor: colors[props.borderColor ?? theme.badge.outline],
        backgroundColor: withAlpha(fill, props.opacity || 1),
        paddingLeft: containerStyle.paddingLeft ?? containerStyle.paddingX ?? size.paddingX,
        paddingRight: containerStyle.paddingRight ?? containerStyle.paddingX ?? size.paddingX,
      }}
    >
      {children ?? (
        <View
          flexDirection={props.iconPosition === 'left' ? 'row' : 'row-reverse'}
          flexAlignItems="center"
        >
          {icon && size.iconSize && <Icon name={icon} size={size.iconSize} tintColor={tintColor} />}
          {hasText && (
            <Text
              // Larger letters or a second line would be cut off, because the badge has a fixed height.
              allowFontScaling={false}
              numberOfLines={1}
              size={size.labelSize}
              color={tintColor}
              {...props.textStyle}
              style={[
                gapBeside(props.iconPosition, size.gap),
                customColor?.text ? { color: customColor.text } : null,
                props.textStyle?.style,
              ]}
            >
              {String(text)}
            </Text>
          )}
        </View>
      )}
    </NativeView>
  )
  // Keeps the badge as wide as its content, even if the parent stretches its children.
  return <NativeView style={{ flexDirection: 'row' }}>{badge}</NativeView>
}

function gapBeside(icon: BadgeProps['iconPosition'], gap: number) {
  if (icon === 'left') return { marginLeft: gap }
  return icon === 'right' ? { marginRight: gap } : null
}
