import type { VideoStory } from '@/core/data/types'
import { VideoStoryCardView } from '@/features/home/reimagined/cards/VideoStoryCardView'
import { GridCompartment } from './GridCompartment'

interface Props {
  videos: readonly VideoStory[]
  headerTitle?: string
  cardPosition: number
}

export const VideoStoriesCompartment = ({ videos, headerTitle, cardPosition }: Props) => (
  <GridCompartment
    headerTitle={headerTitle}
    items={videos}
    renderItem={(video, index) => (
      <VideoStoryCardView
        index={index}
        video={video}
        options={options}
        trackingData={{ context: { card_position: cardPosition, object_position: index } }}
      />
    )}
  />
)

const options = { size: 'half', hideFooter: true, hideBadges: true, hideCaption: true } as const
