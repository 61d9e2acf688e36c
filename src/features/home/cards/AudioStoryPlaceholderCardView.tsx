import type { AudioStory } from '@/core/data/types'
import { Text, View } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'

interface Props {
  audioStory: AudioStory
  index?: number
  trackingData?: CardTrackingData
}

/** Names an audio story; this interface has no player for it yet. */
export function AudioStoryPlaceholderCardView({ audioStory }: Props) {
  const { id, title, author, publisher } = audioStory
  return (
    <View
      width="100%"
      height={300}
      flexAlignItems="center"
      flexJustifyContent="center"
      backgroundColorScheme="secondary"
    >
      <Text textAlign="center" size="large" fontWeight="bold">{`Title: ${title ?? ''}`}</Text>
      <Text textAlign="center">{`ID: ${id}`}</Text>
      <Text textAlign="center">{`Author: ${author?.name ?? ''}`}</Text>
      <Text textAlign="center">{`Publisher: ${publisher?.name ?? '-'}`}</Text>
    </View>
  )
}
