import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { KeyboardRoom } from '@/platform/keyboard'

interface Props {
  /** Android's back button hides the keyboard, but leaves the focus where it is. */
  hideKeyboardEvent?: () => void
  children?: ReactNode
}

/** A bar over the lower end of its page, which rises with the keyboard. */
export function StickyViewWrapper({ hideKeyboardEvent, children }: Props) {
  const onHidden = useEffectEvent(() => hideKeyboardEvent?.())
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onHidden())
    return () => subscription.remove()
  }, [])
  return (
    <KeyboardRoom pointerEvents="box-none" style={overPage}>
      <View>{children}</View>
    </KeyboardRoom>
  )
}

const overPage = { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' } as const
