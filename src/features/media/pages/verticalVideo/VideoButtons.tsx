import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { useReactionHandler } from '@/features/comments/useReactionHandler'
import { getBadgeCount, Icon, type IconSize, type PaletteName, Text } from '@/uikit'
import type { VerticalVideoItem, VideoActionName } from './verticalVideoItem'

interface ButtonProps {
  icon: string
  label: string
  size?: IconSize
  color?: PaletteName
  /** Rendered below the icon. */
  count?: number
  'aria-busy'?: boolean
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** Has a dark background, so that it is visible on any video. */
export function VideoButton({ icon, label, size, color = 'white', count, ...props }: ButtonProps) {
  return (
    <TouchableOpacity
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.button, props.style]}
    >
      <View style={styles.disc}>
        <Icon name={icon} size={size} tintColor={color} />
      </View>
      {count !== undefined && (
        <Text size="micro" fontWeight="bold" color="white">
          {getBadgeCount(count)}
        </Text>
      )}
    </TouchableOpacity>
  )
}

export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <VideoButton icon="close" size="small" label="Tutup" style={styles.close} onPress={onPress} />
)

interface ActionsProps {
  item: VerticalVideoItem
  /** In landscape a column would reach beyond the top of the page. */
  isRow: boolean
  onAction: (actionName: VideoActionName, isLiked?: boolean) => void
}

export function VideoActions({ item, isRow, onAction }: ActionsProps) {
  const { liked, count, loading, toggleLike } = useReactionHandler({
    objectID: item.id,
    objectType: 'VIDEO_STORY',
    likeCount: item.statistic.likeCount,
  })
  return (
    <View style={[styles.actions, isRow && styles.row]}>
      <VideoButton
        icon={liked ? 'like-active' : 'like'}
        color={liked ? 'red' : 'white'}
        label={liked ? 'Batal suka' : 'Suka'}
        count={count}
        aria-busy={loading}
        onPress={() => {
          if (loading) return
          onAction('TOGGLE LIKE', liked)
          toggleLike()
        }}
      />
      <VideoButton
        icon="comment"
        label="Komentar"
        count={item.statistic.commentCount}
        onPress={() => onAction('SHOW COMMENT')}
      />
      <VideoButton icon="send" label="Bagikan" onPress={() => onAction('SHARE')} />
      {!item.isSelf && (
        <VideoButton icon="flag" label="Laporkan" onPress={() => onAction('SHOW REPORT')} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 2 },
  disc: { padding: 11, borderRadius: 100, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  close: { position: 'absolute', top: 16, left: 16 },
  actions: { gap: 12 },
  row: { flexDirection: 'row' },
})
