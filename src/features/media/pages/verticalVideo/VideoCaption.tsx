import { useState } from 'react'
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useOpenPath } from '@/navigation/useOpenPath'
import { CachedImage } from '@/platform/images'
import { formatDate, Icon, Text, useRelativeTimeText } from '@/uikit'
import type { VerticalVideoItem } from './verticalVideoItem'

/** The author, title and description of a video. A tap expands the description. */
export function VideoCaption({ item }: { item: VerticalVideoItem }) {
  const { author, title, description, date } = item
  const age = useRelativeTimeText(() =>
    formatDate(date, 'd MMM yyyy', { withAfterwardsCopyIfLessThanOneDay: true }),
  )
  const openPath = useOpenPath()
  const [isUnfolded, setUnfolded] = useState(false)
  return (
    <View style={styles.caption}>
      <TouchableOpacity
        accessibilityRole="link"
        disabled={!author.path}
        style={styles.author}
        onPress={() => openPath(`/${author.path}`)}
      >
        {author.profilePicture !== '' && (
          <CachedImage uri={author.profilePicture} style={styles.picture} />
        )}
        <Text size="small" fontWeight="bold" color="white" numberOfLines={1} style={styles.name}>
          {author.name}
        </Text>
        {author.isVerified && <Icon name="verified-round" size="x-small" />}
      </TouchableOpacity>
      <Pressable style={styles.texts} onPress={() => setUnfolded(!isUnfolded)}>
        <Text
          accessibilityRole="header"
          fontWeight="bold"
          color="white"
          numberOfLines={isUnfolded ? undefined : 2}
        >
          {title}
        </Text>
        <Text size="small" color="white" numberOfLines={isUnfolded ? 14 : 2}>
          {isUnfolded ? description : description.replace(/\s+/g, ' ')}
        </Text>
        <Text size="micro" color="gray30">
          {age}
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  caption: { flex: 1, gap: 8 },
  author: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    maxWidth: '100%',
  },
  picture: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
  name: { flexShrink: 1 },
  texts: { gap: 4 },
})
