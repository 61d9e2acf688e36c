import type { ReactNode } from 'react'
import { View as NativeView, StyleSheet, TouchableOpacity } from 'react-native'
import type { Channel } from '@/core/data/types'
import { Icon, LabelLink, Text, View } from '@/uikit'

export const ROW_HEIGHT = 50

interface Props {
  /** Without one the row shows that it is loading. */
  channel?: Channel
  action: 'add' | 'remove'
  /** Without one the action isn't allowed. */
  onAction?: () => void
  isDragged?: boolean
  handle?: ReactNode
}

export function ChannelRow({ channel, action, onAction, isDragged, handle }: Props) {
  const removeIcon = onAction ? 'ic-remove-red' : 'ic-remove-grey'
  return (
    <View
      height={ROW_HEIGHT}
      flexDirection="row"
      flexAlignItems="center"
      backgroundColorScheme={isDragged ? 'secondary' : 'primary'}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${action === 'add' ? 'Tambah' : 'Hapus'} ${channel?.name ?? 'kanal'}`}
        disabled={!onAction}
        onPress={onAction}
        style={[styles.target, styles.action]}
      >
        {action === 'add' ? <Icon name="ic-add" tintColor="primary" /> : <Icon name={removeIcon} />}
      </TouchableOpacity>
      <View flex={1} flexAlignItems="flex-start">
        {channel ? (
          <LabelLink to={`/channel/${channel.slug}`}>
            <Text>{channel.name}</Text>
          </LabelLink>
        ) : (
          <Text placeholder>Loading result...............</Text>
        )}
      </View>
      {handle}
    </View>
  )
}

export const DragHandle = ({ name }: Pick<Channel, 'name'>) => (
  <NativeView accessibilityLabel={`Geser ${name}`} style={styles.target}>
    <Icon name="two-line" tintColor="primary" />
  </NativeView>
)

// The row's padding belongs to what stands at its ends, so that a finger finds them.
const styles = StyleSheet.create({
  target: { height: ROW_HEIGHT, paddingHorizontal: 12, justifyContent: 'center' },
  action: { paddingRight: 8 },
})
