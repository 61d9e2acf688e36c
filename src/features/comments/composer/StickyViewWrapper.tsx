import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardRoom } from '@/platform/keyboard'

/** A bar over the lower end of its page, which rises with the keyboard. */
export const StickyViewWrapper = ({ children }: { children?: ReactNode }) => (
  <KeyboardRoom pointerEvents="box-none" style={overPage}>
    <View>{children}</View>
  </KeyboardRoom>
)

const overPage = { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' } as const
