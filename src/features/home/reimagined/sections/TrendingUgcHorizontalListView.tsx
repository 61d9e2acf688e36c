import type { StoryMini } from '@/core/data/types'
import { Heading, View } from '@/uikit2'
import { StoryMediaCardType } from '../cards/StoryMediaCardType'
import type { SectionTrackingData } from '../trackingData'
import { CommonCompartmentFooter } from './CommonCompartmentFooter'
import { StoriesCarouselView } from './StoriesCarouselView'

interface Props {
  contents: readonly StoryMini[]
  trackingData: SectionTrackingData
}

/** The most popular of the stories that readers have written. */
export function TrendingUgcHorizontalListView({ contents, trackingData }: Props) {
  return (
    <View width="100%" backgroundColorScheme="secondary">
      <View paddingX={20} marginTop={20}>
        <Heading size="large">Baca opini populer</Heading>
      </View>
      <StoriesCarouselView
        stories={contents}
        trackingData={trackingData}
        storyCardOptions={{ forceMediaType: StoryMediaCardType.MEDIA_CARD, hideCaption: false }}
        appearance={{ cardBackgroundColorScheme: 'primary' }}
      />
      <CommonCompartmentFooter type="ugc" title="Opini & Cerita" />
    </View>
  )
}
