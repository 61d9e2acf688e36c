import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

/** Stops presses on its children, even on disabled controls, from reaching the touchable area around it. */
export function TouchShield({ children }: { children: ReactNode }) {
  return (
    <Pressable accessible={false} focusable={false} onPress={ignore}>
      {children}
    </Pressable>
  )
}

const ignore = () => {}
