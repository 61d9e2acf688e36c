import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { KeyboardAvoidingPage } from '@/platform/keyboard'

interface Props {
  /** For a sheet, which itself moves up with the keyboard. */
  isInSheet?: boolean
  /** Called when the keyboard closes. Android's back button closes it without removing the focus from the field. */
  hideKeyboardEvent?: () => void
  children?: ReactNode
}

/** A bar at the bottom of the page, over its content. It moves up with the keyboard. */
export function StickyViewWrapper({ isInSheet, hideKeyboardEvent, children }: Props) {
  const onHidden = useEffectEvent(() => hideKeyboardEvent?.())
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onHidden())
    return () => subscription.remove()
  }, [])
  return (
    <KeyboardAvoidingPage enabled={!isInSheet} pointerEvents="box-none" style={overPage}>
      <View>{children}</View>
    </KeyboardAvoidingPage>
  )
}

const overPage = { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' } as const
