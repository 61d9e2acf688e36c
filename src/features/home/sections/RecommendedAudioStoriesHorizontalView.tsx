import type { AudioStory } from '@/core/data/types'
import { useWindowSize } from '@/platform/window'
import { FlatListViewObserver } from '@/tracking/observers/FlatListViewObserver'
import { Heading, View } from '@/uikit2'
import { AudioStoryPlaceholderCardView } from '../cards/AudioStoryPlaceholderCardView'
import type { SectionTrackingData } from '../trackingData'
import { CommonCompartmentFooter } from './CommonCompartmentFooter'

interface Props {
  contents: readonly AudioStory[]
  trackingData: SectionTrackingData
  index?: number
}

export function RecommendedAudioStoriesHorizontalView({ contents, trackingData }: Props) {
  // The edge of the next card shows that there is one.
  const width = useWindowSize().width - (contents.length === 1 ? 40 : 80)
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
        data={contents}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View width={width}>
            <AudioStoryPlaceholderCardView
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

const rowStyle = { paddingHorizontal: 20, gap: 20 }
