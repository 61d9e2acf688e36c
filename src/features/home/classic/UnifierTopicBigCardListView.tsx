import { DeferRender } from '@/features/feed/DeferRender'
import { NewsCardPlaceholder } from '@/features/feed/NewsCardPlaceholder'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { ListCompartment, useTheme, View } from '@/uikit'
import { useFindStoryFeedByTopicSlugQuery } from '../operations/FindStoryFeedByTopicSlugQuery'
import { SectionHeading } from './SectionHeading'

interface Props {
  slug: string
  title: string
  /** How many stories are shown. */
  size?: number
  /** A value of `CardTypes`. */
  cardType?: string
  /** A value of `CardNames`. */
  cardName?: string
  cardPositionIndex?: number
}

/** The first stories of a topic as big cards. */
export function UnifierTopicBigCardListView(props: Props) {
  const { slug, title, cardType, cardName, cardPositionIndex } = props
  const size = props.size || 1
  const { common } = useTheme()
  const { trackEvent } = useTracking()
  const { data, loading, error } = useFindStoryFeedByTopicSlugQuery({
    variables: { size, slug, cursorType: 'PAGE' },
    context: { persistedQuery: true },
    fetchPolicy: 'cache-and-network',
  })
  const stories = data?.FindStoryFeedByTopicSlug?.edges ?? []
  if (error || (!loading && stories.length === 0)) return null

  const trackHeading = () =>
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      card: CardTypes.CARD_HEADER,
      context: { card_name: cardName },
    })

  return (
    <View paddingY={8} backgroundColor={common.component.outline}>
      <View backgroundColor={common.component.background}>
        <ListCompartment
          disableScroll
          configs={compartmentConfigs}
          header={<SectionHeading to={`/topic/${slug}`} title={title} onClick={trackHeading} />}
        >
          {loading
            ? Array.from({ length: size }, (_, index) => (
                <NewsCardPlaceholder key={String(index)} variant="BIG" />
              ))
            : stories.map((story, objectIndex) => (
                // A gallery takes long to render, so the cards mount one after the other.
                <DeferRender
                  key={story.id}
                  shouldDeferRender={objectIndex > 0}
                  frames={4 * objectIndex}
                  placeholder={<NewsCardPlaceholder variant="BIG" />}
                >
                  <NewsCardView
                    variant="BIG"
                    story={story}
                    trackingData={{
                      objectIndex,
                      cardIndex: cardPositionIndex,
                      cardType,
                      cardName,
                      scrollType: EventTypes.SCROLL_VIEW_STORY,
                    }}
                  />
                </DeferRender>
              ))}
        </ListCompartment>
      </View>
    </View>
  )
}

const compartmentConfigs = new Set(['NO HEADER PADDING', 'HIDE HEADER SEPARATOR'])
