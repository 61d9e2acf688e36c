import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

/** Keeps touches of what it holds, also of disabled controls, from the touchable area around it. */
export function TouchShield({ children }: { children: ReactNode }) {
  return (
    <Pressable accessible={false} focusable={false} onPress={ignore}>
      {children}
    </Pressable>
  )
}

const ignore = () => {}
