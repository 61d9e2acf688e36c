import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

/**
 * Keeps a touch on a disabled control from opening the card around it. Needed for every button in a card that can be
 * disabled: a browser stops such touches by itself, but a phone doesn't.
 */
export function TouchShield({ children }: { children: ReactNode }) {
  return (
    <Pressable accessible={false} focusable={false} onPress={ignore}>
      {children}
    </Pressable>
  )
}

const ignore = () => {}
