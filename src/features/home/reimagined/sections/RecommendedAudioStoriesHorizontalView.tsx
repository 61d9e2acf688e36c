import type { AudioStory } from '@/core/data/types'
import { useWindowSize } from '@/platform/window'
import { FlatListViewObserver } from '@/tracking/observers/FlatListViewObserver'
import { Heading, View } from '@/uikit2'
import { AudioStoryFeedCard } from '../cards/AudioStoryFeedCard'
import type { SectionTrackingData } from '../trackingData'
import { CommonCompartmentFooter } from './CommonCompartmentFooter'

interface Props {
  contents: readonly AudioStory[]
  trackingData: SectionTrackingData
  index?: number
}

/** Not used by the app itself. */
export function RecommendedAudioStoriesHorizontalView({ contents, trackingData }: Props) {
  const playable = contents.filter(({ publishedAudio }) => publishedAudio)
  // With several cards the edge of the next one stays visible.
  const width = useWindowSize().width - (playable.length === 1 ? 40 : 80)
  return (
    <View width="100%">
      <View padding={20}>
        <Heading size="large">Dengar audio khusus untukmu</Heading>
      </View>
      <FlatListViewObserver
        horizontal
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={rowStyle}
        cardDistance={width + GAP}
        data={playable}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View width={width} marginRight={GAP}>
            <AudioStoryFeedCard
              index={index}
              audioStory={item}
              trackingData={{
                context: { card_position: trackingData.cardPosition, object_position: index + 1 },
              }}
            />
          </View>
        )}
      />
      <CommonCompartmentFooter type="audio-story" title="Audio story" />
    </View>
  )
}

const GAP = 20
const rowStyle = { paddingLeft: 20 }
