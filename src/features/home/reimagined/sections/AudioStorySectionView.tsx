import type { AudioStory } from '@/core/data/types'
import { View } from '@/uikit2'
import { AudioStoryFeedCard } from '../cards/AudioStoryFeedCard'
import type { SectionTrackingData } from '../trackingData'
import { MediaStorySection } from './MediaStorySection'

interface Props {
  audioStory: AudioStory
  headerTitle: string
  trackingData: SectionTrackingData
  index: number
}

export function AudioStorySectionView({ audioStory, headerTitle, trackingData, index }: Props) {
  return (
    <MediaStorySection
      headerTitle={headerTitle}
      catalogue={{ title: 'Audio Story', type: 'audio-story' }}
    >
      <View paddingX={20}>
        <AudioStoryFeedCard
          noPadding
          audioStory={audioStory}
          index={index}
          trackingData={{
            context: { card_position: trackingData.cardPosition, object_position: 1 },
          }}
        />
      </View>
    </MediaStorySection>
  )
}
