import { View as NativeView } from 'react-native'
import { Icon } from '../../core/primitives/Icon'

/** `iconOffset` moves the icon to the right. */
export function VideoStoryPlayOverlay({ iconOffset }: { iconOffset?: number }) {
  return (
    <NativeView
      style={{
        width: 64,
        height: 64,
        borderRadius: 32,
        paddingLeft: iconOffset,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'rgba(0, 0, 0, 0.2)',
      }}
    >
      <Icon name="play" size="large" tintColor="white" />
    </NativeView>
  )
}
