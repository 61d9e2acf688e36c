import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { fadedStyle } from '@/uikit/core/primitives/fadedStyle'
import { TouchMargin } from '@/uikit/core/primitives/TouchMargin'
import type { ThemeType } from '../primitives/buildTheme'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { BaseButton, type BaseButtonProps } from './BaseButton'
import { BlurView } from './BlurView'
import { ButtonContent, type ButtonContentProps } from './ButtonContent'
import { type ButtonVariant, getButtonColors } from './buttonConfig'

export type ButtonProps = ButtonContentProps &
  Pick<BaseButtonProps, 'to' | 'onClick' | 'onLongPress' | 'qaTag' | 'style'> & {
    disabled?: boolean
    rounded?: boolean
    /** As wide as its parent. */
    block?: boolean
  }

export function Button({
  to,
  onClick,
  onLongPress,
  qaTag,
  style,
  disabled,
  rounded = false,
  block = false,
  ...content
}: ButtonProps) {
  const { variant = 'primary' } = content
  const { type } = useTheme()
  const [active, setActive] = useState(false)
  const iconOnly = content.icon && !content.children
  const isGlass = variant === 'glass' || variant === 'white-glass'
  const corners = { borderRadius: rounded ? 80 : 4 }
  const buttonStyle: ViewStyle = {
    ...boxStyle,
    ...corners,
    ...(active ? pressedColors(variant, type) : restingColors(variant, type)),
    ...(disabled && fadedStyle),
    ...(block && { width: '100%' }),
  }
  return (
    <View>
      <BaseButton
        to={to}
        qaTag={qaTag}
        onClick={onClick}
        onLongPress={onLongPress}
        onPressIn={() => setActive(true)}
        onPressOut={() => setActive(false)}
        disabled={disabled}
        activeOpacity={isGlass ? 0.2 : 1}
        style={[buttonStyle, style]}
      >
        {isGlass ? (
          <BlurView
            blurType={variant === 'glass' && type === 'dark' ? 'dark' : 'xlight'}
            style={[blurStyle, corners, variant === 'white-glass' && whiteGlass]}
          >
            <ButtonContent {...content} />
          </BlurView>
        ) : (
          <ButtonContent {...content} />
        )}
        {/* A larger touchable area: small buttons are too low for a finger, and icon buttons too narrow. */}
        <TouchMargin x={iconOnly ? 10 : 0} y={iconOnly ? 10 : 8} />
      </BaseButton>
    </View>
  )
}

const boxStyle: ViewStyle = {
  alignSelf: 'flex-start',
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
}
const blurStyle: ViewStyle = {
  width: '100%',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
}

/** Mostly transparent: the button's text is white, and must be readable over a dark picture. */
const whiteGlass: ViewStyle = { backgroundColor: `${colors.white}33` }

function restingColors(variant: ButtonVariant, theme: ThemeType) {
  const { background, outline } = getButtonColors(variant, theme)
  return { backgroundColor: colors[background], borderColor: colors[outline] }
}

function pressedColors(variant: ButtonVariant, theme: ThemeType) {
  if (variant === 'transparent') {
    const tint = theme === 'dark' ? 'rgba(10, 10, 10, 0.2)' : 'rgba(247, 247, 247, 0.2)'
    return { backgroundColor: tint, borderColor: tint }
  }
  const { activeBackground, activeOutline } = getButtonColors(variant, theme)
  return { backgroundColor: colors[activeBackground], borderColor: colors[activeOutline] }
}
