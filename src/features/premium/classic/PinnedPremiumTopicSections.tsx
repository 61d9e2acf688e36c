import { type ComponentProps, use, useEffect, useRef, useState } from 'react'
import type { PremiumTopic } from '@/core/data/types'
import { HomePageFocusContext } from '@/features/home/classic/HomePageFocusContext'
import {
  type CarouselHandle,
  Event,
  HorizontalCarousel,
} from '@/features/home/classic/HorizontalCarousel'
import { InViewport } from '@/features/home/classic/InViewport'
import { Gradient } from '@/platform/gradient'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { colors, View } from '@/uikit'
import { CustomDotsView } from './topics/CustomDotsView'
import { CARD_MARGIN, PremiumTopicCardView } from './topics/PremiumTopicCardView'
import { getGradient } from './topics/topicStyle'
import { useGetAllPinnedPremiumTopics } from './topics/useGetAllPinnedPremiumTopics'

const SLIDE_HEIGHT = 600

/** A carousel of the pinned premium topics. It plays automatically while it is visible. */
export function PinnedPremiumTopicSections({ placementIndex }: { placementIndex: number }) {
  const topics = useGetAllPinnedPremiumTopics()
  const { trackEvent } = useTracking({ card: CardTypes.PREMIUM_TOPIC_CARD })
  const carousel = useRef<CarouselHandle>(null)
  const [chosenIndex, setChosenIndex] = useState(0)
  const { isVisible, isFeedShown, setIsInView } = useVisibility()
  // There can be fewer topics after a refetch.
  const currentIndex = Math.min(chosenIndex, topics.length - 1)
  const current = topics.at(currentIndex)

  const [seen] = useState(() => new Set<string>())
  useEffect(() => {
    if (!current || seen.has(current.id)) return
    seen.add(current.id)
    const context = getTrackingContext(current, currentIndex)
    trackEvent({ name: EventTypes.SCROLL_VIEW_PREMIUM_TOPIC, context })
  }, [current, currentIndex, seen, trackEvent])

  if (!current) return <View />

  const handleSlideChange: ComponentProps<typeof HorizontalCarousel>['actionHandler'] = change => {
    const index = change.currentIndex
    const topic = topics[index]
    // A swipe can end at the slide where it began.
    if (!topic || index === currentIndex) return
    setChosenIndex(index)
    trackEvent({
      name:
        change.event === Event.AUTO_NEXT ? EventTypes.AUTO_NEXT_ITEM : EventTypes.CLICK_NEXT_ITEM,
      context: getTrackingContext(topic, index),
    })
  }
  const isSlider = topics.length > 1
  return (
    <InViewport
      testID="pinned-premium-topic-sections"
      threshold={0.5}
      delay={2000}
      disabled={!isSlider || !isFeedShown}
      onChange={setIsInView}
    >
      <Gradient
        colors={isSlider ? getGradient(current) : noGradient}
        start={gradientStart}
        end={gradientEnd}
      >
        {/* `HorizontalCarousel` renders its slides only after its first layout. Without a minimum height the rows below
            would then jump down. */}
        <View minHeight={isSlider ? SLIDE_HEIGHT + 2 * CARD_MARGIN : undefined}>
          <HorizontalCarousel
            ref={carousel}
            fullWidth
            hideDotIndicator
            autoplay={isSlider && isVisible}
            actionHandler={handleSlideChange}
          >
            {topics.map((topic, index) => (
              <PremiumTopicCardView
                key={topic.id}
                topic={topic}
                height={isSlider ? SLIDE_HEIGHT : undefined}
                hasShadow={isSlider}
                cardPosition={placementIndex}
                isCurrent={index === currentIndex}
              />
            ))}
          </HorizontalCarousel>
        </View>
        {isSlider && (
          <CustomDotsView
            topics={topics}
            currentIndex={currentIndex}
            placementIndex={placementIndex}
            onPress={index => carousel.current?.onDotClick(index)}
          />
        )}
      </Gradient>
    </InViewport>
  )
}

function useVisibility() {
  const { isFocusHomePage, tabIndex } = use(HomePageFocusContext)
  const [isInView, setIsInView] = useState(true)
  // After a visit to another tab the carousel doesn't play until `InViewport` has found it in view again.
  if (isInView && isFocusHomePage && tabIndex !== 0) setIsInView(false)
  const isFeedShown = isFocusHomePage && tabIndex === 0
  return { isVisible: isFeedShown && isInView, isFeedShown, setIsInView }
}

const getTrackingContext = (topic: PremiumTopic, index: number) => ({
  card_name: CardNames.PREMIUM_TOPIC,
  additional_info: topic.id,
  object_position: index + 1,
})

const noGradient = [colors.transparent, colors.transparent]
const gradientStart = { x: 0.5, y: -0.5 }
const gradientEnd = { x: 0.5, y: 1.1 }
