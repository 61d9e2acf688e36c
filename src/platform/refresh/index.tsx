import { RefreshControl as System } from 'react-native'
import type { RefreshControlProps } from './types'

export * from './types'

export function RefreshControl({ color, ...rest }: RefreshControlProps) {
  return <System {...rest} colors={color ? [color] : undefined} tintColor={color} />
}
