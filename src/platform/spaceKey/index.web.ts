import type { GestureResponderEvent } from 'react-native'
import type { SpaceKey } from './types'

export * from './types'

export const pressOnSpace: SpaceKey['pressOnSpace'] = onPress => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ') return
    event.preventDefault()
    onPress?.(event as unknown as GestureResponderEvent)
  },
})
