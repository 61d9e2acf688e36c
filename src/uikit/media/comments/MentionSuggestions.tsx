import { ScrollView, TouchableOpacity } from 'react-native'
import { keepFocus } from '@/platform/textField'
import { Avatar } from '../../controls/avatars/Avatar'
import { Button } from '../../controls/buttons/Button'
import { LoadingDot } from '../../controls/loading/LoadingDot'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { FetchedUser } from './useMentionSuggestions'

interface Props {
  users: readonly FetchedUser[]
  isSearching: boolean
  hasFailed: boolean
  retry: () => void
  onChoose: (user: FetchedUser) => void
}

/** A row of users whom the reader can mention. */
export function MentionSuggestions({ users, onChoose, ...search }: Props) {
  if (users.length === 0) {
    if (search.isSearching) return <LoadingDot type="INDICATOR" />
    return search.hasFailed ? (
      <View flexDirection="row" {...keepFocus}>
        <Button variant="text" size="x-small" noPadding onClick={search.retry}>
          Coba muat ulang
        </Button>
      </View>
    ) : (
      <Text size="small" italic colorScheme="secondary">
        User tidak ditemukan
      </Text>
    )
  }
  return (
    <View {...keepFocus}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={styles.row}
      >
        {users.map(user => (
          <CommentAuthorHeader
            key={`${user.username}#${user.id}`}
            user={user}
            onPress={() => onChoose(user)}
          />
        ))}
      </ScrollView>
    </View>
  )
}

function CommentAuthorHeader({ user, onPress }: { user: FetchedUser; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.author}>
      <Avatar size="mini" src={user.avatar} name={user.name} qaTag="avatar" />
      <View marginLeft={4}>
        <Text size="small" qaTag="header-with-avatar-name">
          {user.name}
        </Text>
      </View>
      {user.info?.isVerified && (
        <View marginLeft={4}>
          <Icon name="verified-green" size="x-small" />
        </View>
      )}
    </TouchableOpacity>
  )
}

// The names are too low for a finger, so their touch areas extend into the space around the row.
const styles = {
  row: { marginVertical: -8 },
  author: { flexDirection: 'row', alignItems: 'center', marginRight: 12, paddingVertical: 8 },
} as const
