import { Children, type ReactNode } from 'react'
import { View } from '../../core/primitives/View'

/** Avatars in a row, each over the edge of the one before it. */
export function AvatarGroup({ children }: { children?: ReactNode }) {
  return (
    <View flexDirection="row">
      {Children.map(children, avatar => avatar && <View marginLeft={-12}>{avatar}</View>)}
    </View>
  )
}
