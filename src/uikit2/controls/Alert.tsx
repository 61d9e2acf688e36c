/*
 * Shows a coloured banner until the reader or a timer closes it. Both ways run the same `close`,
 * which tells the caller and then hides the banner; hiding also cancels a pending timer, so one
 * closing gives one `onClose`. The action button only calls its own handler and leaves the banner
 * open.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import Animated from 'react-native-reanimated'
import { Icon } from '../primitives/Icon'
import type { IconName } from '../primitives/icons'
import { Text } from '../primitives/Text'
import { ThemeProvider } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import {
  type AlertAnimation,
  type AlertVariant,
  alertAnimations,
  qaTagMap,
  variantColor,
} from './alertConfig'
import { Button } from './Button'

export interface AlertProps {
  variant?: AlertVariant
  children?: ReactNode
  leftIcon?: IconName
  actionButton?: { text: string; onClick?: () => void }
  hideCloseIcon?: boolean
  /** After how many milliseconds the alert closes by itself. Only the value of the first render is used. */
  closeTimer?: number
  /**
   * Not called if the alert is unmounted while still open.
   */
  onClose?: () => void
  animation?: AlertAnimation
}

/** A banner with one message. A closed `Alert` never reopens: for the next message, render one with a new `key`. */
export function Alert({
  variant = 'other',
  children,
  leftIcon,
  actionButton,
  hideCloseIcon,
  closeTimer,
  onClose,
  animation,
}: AlertProps) {
  const [visible, setVisible] = useState(true)
  // State keeps the first `closeTimer`, so a parent that renders again with another value can't
  // restart the countdown.
  const [delay] = useState(closeTimer)
  const close = () => {
    onClose?.()
    setVisible(false)
  }
  // Lets the timer call the latest `onClose` without making `close` a dependency of the effect.
  // `close` is a new function on each render, so as a dependency it would restart the timer each
  // time.
  const closeByTimer = useEffectEvent(close)

  useEffect(() => {
    // Without `closeTimer`, or with 0, no timer is set.
    if (!visible || !delay) return
    const timer = setTimeout(closeByTimer, delay)
    // Runs on unmount and when `visible` turns false. Without it, an alert closed by hand after
    // 2000 of 5000 ms would call `onClose` again 3000 ms later.
    return () => clearTimeout(timer)
  }, [visible, delay])

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!visible) return null
  return (
    <Animated.View {...(animation && alertAnimations[animation])}>
      <View
        flexDirection="row"
        flexAlignItems="center"
        paddingX={20}
        paddingY={8}
        backgroundColor={variantColor[variant]}
        qaTag={qaTagMap[variant]}
      >
        {leftIcon && (
          <View marginRight={16}>
            <Icon name={leftIcon} tintColor="white" size="small" />
          </View>
        )}
        <View flex={1} flexJustifyContent="center" marginRight={16}>
          <Text color="white" textAlign="left" fontWeight="medium" size="small">
            {children}
          </Text>
        </View>
        <ThemeProvider theme="dark">
          {actionButton && (
            <View marginRight={16}>
              <Button
                size="small"
                variant={variant === 'other' ? 'white-glass' : 'glass'}
                qaTag="alert-action-button"
                onClick={actionButton.onClick}
              >
                <Text size="micro" color="white">
                  {actionButton.text}
                </Text>
              </Button>
            </View>
          )}
          {!hideCloseIcon && (
            <Button
              qaTag="alert-close-button"
              icon={{ name: 'close' }}
              variant="transparent"
              size="x-small"
              onClick={close}
            />
          )}
        </ThemeProvider>
      </View>
    </Animated.View>
  )
}
