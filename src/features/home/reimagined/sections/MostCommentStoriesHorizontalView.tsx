import type { StoryMini } from '@/core/data/types'
import { Heading, View } from '@/uikit2'
import { StoryCardFooterConfigs } from '../cards/StoryCardFooterConfigs'
import type { SectionTrackingData } from '../trackingData'
import { StoriesCarouselView } from './StoriesCarouselView'

interface Props {
  contents: readonly StoryMini[]
  trackingData: SectionTrackingData
}

export function MostCommentStoriesHorizontalView({ contents, trackingData }: Props) {
  return (
    <View width="100%">
      <View paddingX={20} marginTop={20}>
        <Heading size="large">Baca artikel dengan komentar terbanyak</Heading>
      </View>
      <StoriesCarouselView
        stories={contents}
        trackingData={{ cardPosition: trackingData.cardPosition }}
        cardFooterConfig={commentsOnly}
      />
    </View>
  )
}

const commentsOnly = new Set([
  StoryCardFooterConfigs.DISABLE_LIKE,
  StoryCardFooterConfigs.DISABLE_SHARE,
])
