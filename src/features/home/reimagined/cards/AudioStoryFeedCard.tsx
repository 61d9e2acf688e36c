import type { AudioStory } from '@/core/data/types'
import { toAudioListItem } from '@/features/media/audio/audioPlayerItem'
import { fetchedComponent } from '@/navigation/fetchedComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { Track } from '@/tracking/layer'
import { View } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'

interface Props {
  audioStory: AudioStory
  index?: number
  /** For a place that has insets of its own. */
  noPadding?: boolean
  trackingData?: CardTrackingData
}

// It brings the first kit's cards and share sheets along, which no feed needs for its first screen.
const AudioStoryCardView = fetchedComponent(
  async () => (await import('../../AudioStoryCardView')).AudioStoryCardView,
)

/** Of a card with one line of description, so that the feed hardly moves when the code arrives. */
const LEAST_HEIGHT = 180
const PADDING_HEIGHT = 40

export function AudioStoryFeedCard({ audioStory, index = 0, noPadding, trackingData }: Props) {
  const audioItem = toAudioListItem(audioStory)
  if (!audioItem) return null
  return (
    <View
      width="100%"
      minHeight={LEAST_HEIGHT - (noPadding ? PADDING_HEIGHT : 0)}
      backgroundColorScheme={noPadding ? undefined : 'primary'}
    >
      <PageBoundary fallback={null}>
        <Track part={trackingData}>
          <AudioStoryCardView audioItem={audioItem} index={index} noPadding={noPadding} />
        </Track>
      </PageBoundary>
    </View>
  )
}
