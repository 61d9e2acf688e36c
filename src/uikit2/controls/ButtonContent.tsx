import type { ReactNode } from 'react'
import type { Theme } from '../primitives/buildTheme'
import type { ColorName } from '../primitives/colors'
import { Icon, type IconProps } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import {
  type ButtonSize,
  type ButtonVariant,
  buttonSizeStyleMap,
  getButtonColors,
} from './buttonConfig'
import { Spinner } from './Spinner'

export interface ButtonContentProps {
  variant?: ButtonVariant
  size?: ButtonSize
  /** The icon of a button without a label. An icon named "loader" spins, also as `leftIcon` or `rightIcon`. */
  icon?: IconProps
  leftIcon?: IconProps
  rightIcon?: IconProps
  children?: ReactNode
}

export function ButtonContent({
  variant = 'primary',
  size = 'regular',
  icon,
  leftIcon,
  rightIcon,
  children,
}: ButtonContentProps) {
  const color = contentColor(variant, useTheme())
  const sizeStyle = buttonSizeStyleMap[size]
  const labelled = !icon || (children !== null && children !== undefined)
  const leading = labelled ? leftIcon : icon
  const iconStyle = { tintColor: color, size: sizeStyle.iconSize }
  return (
    <View
      maxWidth="100%"
      flexDirection="row"
      flexAlignItems="center"
      flexGap={sizeStyle.iconToLabelSpacing}
      paddingX={labelled ? sizeStyle.paddingX : sizeStyle.paddingY}
      paddingY={sizeStyle.paddingY}
    >
      {leading && <ButtonIcon {...iconStyle} {...leading} />}
      {children ? (
        <View flexShrink={1} flexAlignItems="center" flexJustifyContent="center">
          {typeof children === 'string' ? (
            <Text color={color} size={sizeStyle.fontSize} fontWeight="medium">
              {children}
            </Text>
          ) : (
            children
          )}
        </View>
      ) : null}
      {rightIcon && <ButtonIcon {...iconStyle} {...rightIcon} />}
    </View>
  )
}

function ButtonIcon(props: IconProps) {
  return props.name === 'loader' ? <Spinner {...props} /> : <Icon {...props} />
}

function contentColor(variant: ButtonVariant, theme: Theme): ColorName {
  if (variant === 'transparent' || variant === 'glass') return theme.common.component.text
  return getButtonColors(variant, theme.type).textColor
}
