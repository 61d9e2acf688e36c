/*
 * Shows the given channels as a wrapping row of tags under a heading, where a press on a tag
 * navigates to `DetailChannel` with that channel's slug.
 */
import { useNavigation } from '@react-navigation/native'
import type { Channel } from '@/core/data/types'
import { Tags, Text, View } from '@/uikit2'

/**
 * With an empty list the heading still appears, with no tags below it.
 */
export function SearchChannel({ channels }: { channels: readonly Channel[] }) {
  const navigation = useNavigation()
  return (
    <View flexDirection="column" flexGap={12}>
      <Text family="serif" fontWeight="bold">
        Kanal Utama
      </Text>
      <View flexDirection="row" flexWrap="wrap" flexGap={8}>
        {channels.map(({ id, name, slug }) => (
          <Tags
            key={id}
            variant="secondary"
            title={name ?? ''}
            buttonConfig={{ onClick: () => navigation.navigate('DetailChannel', { slug }) }}
          />
        ))}
      </View>
    </View>
  )
}
