import type { ReactNode } from 'react'
import { KeyboardAvoidingView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { device } from '@/platform/device'

/** A bar over the lower end of its page, which rises with the keyboard. */
export function StickyViewWrapper({ height, children }: { height: number; children?: ReactNode }) {
  const { top } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView
      // Android makes the whole window smaller instead.
      behavior={device.systemName === 'ios' ? 'padding' : undefined}
      keyboardVerticalOffset={top + height}
      style={bar}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const bar = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const
