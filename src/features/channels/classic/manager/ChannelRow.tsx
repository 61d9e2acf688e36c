import type { ReactNode } from 'react'
import { View as NativeView, StyleSheet, TouchableOpacity } from 'react-native'
import type { Channel } from '@/core/data/types'
import { Icon, LabelLink, Text, View } from '@/uikit'

export const ROW_HEIGHT = 50

interface Props {
  /** Without a channel the row is a skeleton. */
  channel?: Channel
  action: 'add' | 'remove'
  /** Without it the button is disabled. */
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

// The padding is inside the buttons at both ends of the row, so that they are large enough to press.
const styles = StyleSheet.create({
  target: { height: ROW_HEIGHT, paddingHorizontal: 12, justifyContent: 'center' },
  action: { paddingRight: 8 },
})
