import type { AudioStory } from '@/core/data/types'
import { toAudioListItem } from '@/features/media/audio/audioPlayerItem'
import { lazyComponent } from '@/navigation/lazyComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { Track } from '@/tracking/layer'
import { View } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'

interface Props {
  audioStory: AudioStory
  index?: number
  /** For a parent that already has a padding. */
  noPadding?: boolean
  trackingData?: CardTrackingData
}

// Imported lazily: `AudioStoryCardView` imports the cards and the share sheet of the classic interface, which would
// delay the first feed.
const AudioStoryCardView = lazyComponent(
  async () => (await import('../../AudioStoryCardView')).AudioStoryCardView,
)

/**
 * In points: the height of a card with one line of description, so that the feed hardly moves when the code has loaded.
 */
const MIN_HEIGHT = 180
const PADDING_HEIGHT = 40

export function AudioStoryFeedCard({ audioStory, index = 0, noPadding, trackingData }: Props) {
  const audioItem = toAudioListItem(audioStory)
  if (!audioItem) return null
  return (
    <View
      width="100%"
      minHeight={MIN_HEIGHT - (noPadding ? PADDING_HEIGHT : 0)}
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
