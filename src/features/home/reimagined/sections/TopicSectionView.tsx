import type { Topic } from '@/core/data/types'
import { useWindowSize } from '@/platform/window'
import { InvariantView } from '@/shell/InvariantView'
import { useArrivingRows } from '@/shell/useArrivingRows'
import { Heading, Placeholder, Text, TopicCard, View } from '@/uikit2'
import { useTopicContents } from '../composers/useTopicContents'
import type { SectionTrackingData } from '../trackingData'
import { CommonCompartmentFooter } from './CommonCompartmentFooter'
import { CAROUSEL_CARD_WIDTH } from './carouselLayout'
import { PremiumTopicHead } from './PremiumTopicHead'
import { StoriesCarouselView } from './StoriesCarouselView'

interface Props {
  topic: Topic
  trackingData: SectionTrackingData
  index?: number
}

const none: never[] = []

/** A topic with its latest content. */
export function TopicSectionView({ topic, trackingData }: Props) {
  const { contents, loading, error } = useTopicContents(topic)
  const { shown, isArriving } = useArrivingRows(contents ?? none)
  const stories = shown.map(({ object }) => object).filter(object => object !== null)
  return (
    <View width="100%" flexDirection="column">
      {topic.isPremium && topic.premiumAttributes ? (
        <PremiumTopicHead topic={topic} attributes={topic.premiumAttributes} />
      ) : (
        <View flexDirection="column" flexGap={20}>
          <TopicCard
            variant="HERO"
            image={topic.coverMedia?.externalURL ?? ''}
            title={topic.name}
            to={`/topic/${topic.slug}`}
          />
          {topic.description ? (
            <View paddingX={20}>
              <Text family="serif">{topic.description}</Text>
            </View>
          ) : null}
        </View>
      )}
      {contents || !error ? (
        <>
          <View paddingX={20} marginTop={20}>
            <Heading size="medium" showAccent={false}>
              Lihat konten pada topik ini
            </Heading>
          </View>
          <StoriesCarouselView
            // Remounts in a recycled row, so that the list starts at its first card again.
            key={topic.id}
            stories={stories}
            trackingData={trackingData}
            ListEmptyComponent={loading || isArriving ? <LoadingCards /> : <NoContent />}
          />
        </>
      ) : (
        // The query has failed, so `NoContent` could be wrong. The reader can still open the topic's page with the link
        // below.
        <View height={20} />
      )}
      <CommonCompartmentFooter type="topic" slug={topic.slug} title={topic.name ?? ''} />
    </View>
  )
}

/** Skeletons with the height of the cards. */
function LoadingCards() {
  return (
    <View marginY={20} flexDirection="row" flexGap={12}>
      <Placeholder width={CAROUSEL_CARD_WIDTH} ratio={[5, 7]} />
      <Placeholder width={CAROUSEL_CARD_WIDTH} ratio={[5, 7]} />
    </View>
  )
}

function NoContent() {
  return (
    <View marginY={20} width={useWindowSize().width - 40} flexAlignItems="center">
      <InvariantView type="no-content" />
    </View>
  )
}
