import type { ReactNode } from 'react'
import {
  type GestureResponderEvent,
  View as NativeView,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native'
import { fadedStyle } from '../../core/primitives/fadedStyle'
import { Icon, type IconProps } from '../../core/primitives/Icon'
import type { IconSize } from '../../core/primitives/iconSizes'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import {
  type ButtonSize,
  type ButtonVariant,
  buttonSizeStyleMap,
  buttonVariantConfigMap,
} from './buttonMaps'

export interface ButtonProps extends Omit<TouchableOpacityProps, 'children'> {
  variant?: ButtonVariant
  size?: ButtonSize
  children?: ReactNode
  icon?: string
  iconPosition?: 'left' | 'right'
  /** "default" leaves the icon in its own colours. */
  iconColor?: IconProps['tintColor'] | 'default'
  iconSize?: IconSize
  round?: boolean
  /** Makes the button as wide as its parent. */
  block?: boolean
  noPadding?: boolean
  onClick?: (event: GestureResponderEvent) => void
  /** A path inside the app that a press opens. */
  to?: string
  qaTag?: string
}

export function Button(props: ButtonProps) {
  const {
    variant,
    size,
    children,
    icon,
    iconPosition,
    iconColor,
    iconSize,
    round,
    block,
    disabled,
    noPadding,
    onClick,
    to,
    qaTag,
    style,
    ...others
  } = props
  const theme = useTheme()
  const variantColors =
    buttonVariantConfigMap[variant || 'default'] ?? buttonVariantConfigMap.default
  const sizeStyle = buttonSizeStyleMap[size || 'default'] ?? buttonSizeStyleMap.default
  const iconOnly = Boolean(icon && !children)
  const isIconOnRight = !iconOnly && iconPosition === 'right'

  const containerProps = {
    accessibilityLabel: qaTag,
    ...others,
    style: [
      styles.box,
      {
        backgroundColor: colors[variantColors.background],
        borderColor: colors[variantColors.border],
        borderRadius: round ? 80 : 3,
      },
      disabled && fadedStyle,
      block && styles.block,
      style,
    ],
  }
  const content = (
    <View
      flexDirection={isIconOnRight ? 'row-reverse' : 'row'}
      flexAlignItems="center"
      paddingX={noPadding ? 0 : iconOnly ? sizeStyle.paddingY : sizeStyle.paddingX}
      paddingY={noPadding ? 0 : sizeStyle.paddingY}
    >
      {icon && (
        <View marginLeft={isIconOnRight ? 8 : 0} marginRight={iconOnly || isIconOnRight ? 0 : 8}>
          <Icon
            name={icon}
            size={iconSize ?? sizeStyle.iconSize}
            tintColor={iconColor === 'default' ? undefined : iconColor || variantColors.icon}
          />
        </View>
      )}
      {children && (
        <View flexAlignItems="center" flexJustifyContent="center" flexShrink={1}>
          {typeof children === 'string' ? (
            <Text
              size={sizeStyle.labelSize}
              fontWeight="bold"
              textAlign="center"
              color={variantColors.label ?? theme.common.component.text}
            >
              {children}
            </Text>
          ) : (
            children
          )}
        </View>
      )}
    </View>
  )

  const button = to ? (
    <LabelLink to={to} onClick={onClick} disabled={disabled}>
      <NativeView {...containerProps}>{content}</NativeView>
    </LabelLink>
  ) : (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={iconOnly ? 10 : touchMargin}
      {...containerProps}
      disabled={disabled}
      onPress={onClick}
    >
      {content}
    </TouchableOpacity>
  )
  return block ? button : <NativeView style={styles.wrapper}>{button}</NativeView>
}

/** Small buttons are too low for a finger. Buttons with only an icon are also too narrow, so their `hitSlop` is 10. */
const touchMargin = { top: 8, bottom: 8 }

const styles = StyleSheet.create({
  box: {
    // On a phone a long label would otherwise make the button wider than its parent.
    maxWidth: '100%',
    borderWidth: 1,
    borderStyle: 'solid',
    alignItems: 'center',
    justifyContent: 'center',
  },
  block: { width: '100%' },
  wrapper: { alignItems: 'flex-start' },
})
