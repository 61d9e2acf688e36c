import type { StoryMini } from '@/core/data/types'
import { Heading, View } from '@/uikit2'
import { StoryCardView } from '../cards/StoryCardView'
import { StoryMediaCardType } from '../cards/StoryMediaCardType'
import type { SectionTrackingData } from '../trackingData'

interface Props {
  index: number
  story: StoryMini
  trackingData: SectionTrackingData
}

/** A story with a poll. The reader can vote in the card. */
export function RecommendedPollingStoryView({ index, story, trackingData }: Props) {
  return (
    <View width="100%" flexDirection="column">
      <View padding={20}>
        <Heading size="large">Ikuti polling ini</Heading>
      </View>
      <StoryCardView
        index={index}
        story={story}
        options={{ forceMediaType: StoryMediaCardType.MEDIA_CARD }}
        trackingData={{ context: { card_position: trackingData.cardPosition, object_position: 1 } }}
      />
    </View>
  )
}
