import type { Topic } from '@/core/data/types'
import { useWindowSize } from '@/platform/window'
import { FlatListViewObserver } from '@/tracking/observers/FlatListViewObserver'
import { Heading, View } from '@/uikit2'
import { CAROUSEL_GAP, carouselStyle, getCarouselCardWidth } from './carouselLayout'
import { TopicCardView } from './TopicCardView'

interface Props {
  topics: readonly Topic[]
  headerTitle?: string
}

export function TopicsCarouselCompartment({ topics, headerTitle }: Props) {
  const width = getCarouselCardWidth(topics.length, useWindowSize().width)
  return (
    <View flexDirection="column" backgroundColorScheme="secondary">
      {headerTitle && (
        <View padding={20}>
          <Heading size="large">{headerTitle}</Heading>
        </View>
      )}
      <FlatListViewObserver
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={carouselStyle}
        cardDistance={width + CAROUSEL_GAP}
        data={topics}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View
            width={width}
            marginBottom={20}
            marginRight={CAROUSEL_GAP}
            backgroundColorScheme="primary"
          >
            <TopicCardView topic={item} />
          </View>
        )}
      />
    </View>
  )
}
