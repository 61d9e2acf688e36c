import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import Animated from 'react-native-reanimated'
import { Icon } from '../../core/primitives/Icon'
import { Text, type TextProps } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { Button } from '../buttons/Button'
import { entranceAnimations } from './entranceAnimations'

const variantColor = {
  info: 'blue',
  warn: 'orange',
  danger: 'red',
  success: 'green',
  other: 'gray30',
} satisfies Record<string, PaletteName>

export interface AlertProps {
  variant?: keyof typeof variantColor
  children?: ReactNode
  textAlign?: TextProps['textAlign']
  hideCloseIcon?: boolean
  /** Called when the banner is pressed. Only a banner with `hideCloseIcon` can be pressed. */
  onClick?: () => void
  onClose?: () => void
  /** The banner closes this many milliseconds after the first render. */
  closeTimer?: number
  animation?: keyof typeof entranceAnimations
}

/** A banner with one message. A closed banner can't be opened again, so render a new one for the next message. */
export function Alert(props: AlertProps) {
  const { variant = 'other', children, hideCloseIcon, onClick, onClose } = props
  const [isShowing, setIsShowing] = useState(true)
  const [delay] = useState(props.closeTimer)
  const close = () => {
    onClose?.()
    setIsShowing(false)
  }
  const closeByTimer = useEffectEvent(close)

  useEffect(() => {
    if (!isShowing || !delay) return
    const timer = setTimeout(closeByTimer, delay)
    return () => clearTimeout(timer)
  }, [isShowing, delay])

  if (!isShowing) return null

  const press = () => {
    onClick?.()
    close()
  }
  const row = (
    <View flexDirection="row" flexAlignItems="center">
      <View flex={1} paddingY={10} paddingX={6}>
        {typeof children === 'string' ? (
          <View accessible accessibilityLabel={children} accessibilityRole="alert" paddingX={6}>
            <Text size="micro" fontWeight="bold" color="white" textAlign={props.textAlign}>
              {children}
            </Text>
          </View>
        ) : (
          children
        )}
      </View>
      {!hideCloseIcon && (
        <Button size="small" variant="text" accessibilityLabel="Tutup" onClick={close}>
          <Icon name="close" size="small" tintColor="white" />
        </Button>
      )}
    </View>
  )
  return (
    <Animated.View style={entranceAnimations[props.animation ?? 'slideInDown']}>
      <View
        width="95%"
        marginTop={10}
        borderRadius={6}
        flexAlignSelf="center"
        backgroundColor={variantColor[variant] ?? variantColor.other}
      >
        {hideCloseIcon && onClick ? (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={activeOpacity}
            onPress={press}
          >
            {row}
          </TouchableOpacity>
        ) : (
          row
        )}
      </View>
    </Animated.View>
  )
}
