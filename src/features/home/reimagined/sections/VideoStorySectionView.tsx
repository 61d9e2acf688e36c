import type { VideoStory } from '@/core/data/types'
import { VideoStoryCardView } from '../cards/VideoStoryCardView'
import type { SectionTrackingData } from '../trackingData'
import { MediaStorySection } from './MediaStorySection'

interface Props {
  video: VideoStory
  headerTitle: string
  trackingData: SectionTrackingData
  index: number
}

export function VideoStorySectionView({ video, headerTitle, trackingData, index }: Props) {
  return (
    <MediaStorySection
      headerTitle={headerTitle}
      catalogue={{ title: 'Video Story', type: 'video-story' }}
    >
      <VideoStoryCardView
        video={video}
        index={index}
        trackingData={{ context: { card_position: trackingData.cardPosition, object_position: 1 } }}
      />
    </MediaStorySection>
  )
}
