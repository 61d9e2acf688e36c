import type { AudioStory } from '@/core/data/types'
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
      <AudioStoryFeedCard
        audioStory={audioStory}
        index={index}
        trackingData={{ context: { card_position: trackingData.cardPosition, object_position: 1 } }}
      />
    </MediaStorySection>
  )
}
