import { Children, type ReactNode } from 'react'
import { View } from '../../core/primitives/View'

/** Avatars in a row, which overlap a little. */
export function AvatarGroup({ children }: { children?: ReactNode }) {
  return (
    <View flexDirection="row">
      {Children.map(children, avatar => avatar && <View marginLeft={-12}>{avatar}</View>)}
    </View>
  )
}
