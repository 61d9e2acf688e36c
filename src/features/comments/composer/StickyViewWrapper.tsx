import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardAvoidingPage, onKeyboardClose } from '@/platform/keyboard'

interface Props {
  /** For a sheet, which itself moves up with the keyboard. */
  isInSheet?: boolean
  /** Called when the reader closes the keyboard. After Android's back button the field would keep the focus. */
  hideKeyboardEvent?: () => void
  children?: ReactNode
}

/** A bar at the bottom of the page, over its content. It moves up with the keyboard. */
export function StickyViewWrapper({ isInSheet, hideKeyboardEvent, children }: Props) {
  const onHidden = useEffectEvent(() => hideKeyboardEvent?.())
  useEffect(() => onKeyboardClose(() => onHidden()), [])
  return (
    <KeyboardAvoidingPage enabled={!isInSheet} pointerEvents="box-none" style={overPage}>
      <View>{children}</View>
    </KeyboardAvoidingPage>
  )
}

const overPage = { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' } as const
