import type { Placement } from '@/core/data/schemaTypes'
import type { FindAllActiveHeadlines } from '@/core/data/types'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardNames, CardTypes, EventTypes, ObjectCardTypes, StoryTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { NewsCardSnapgramContainer, View } from '@/uikit'
import { useFindAllActiveHeadlinesQuery } from '../operations/FindAllActiveHeadlinesQuery'

interface Props {
  placement: Placement
  /** Shows only the headlines of this channel. */
  channelSlug?: string
  cardPositionIndex: number
  highlighted?: boolean
  /** Called with `true` each time the headlines have loaded. */
  updateHeadlineSucceed?: (isRefreshed: boolean) => void
}

const SIZE = 5
const withoutDots = new Set(['HIDE_INDICATOR'])
const headlineLabel = new Set(['HEADLINE'])

/** The headlines as a horizontal list of big cards. */
export function HeadlineView(props: Props) {
  const { placement, channelSlug, cardPositionIndex, highlighted, updateHeadlineSucceed } = props
  const { trackEvent, Track } = useTracking({
    card: CardTypes.MULTIPLE_CARD,
    context: {
      card_position: cardPositionIndex + 1,
      card_name: CardNames.HEADLINE,
      object_card_type: ObjectCardTypes.REGULAR,
    },
  })
  const { data, loading } = useFindAllActiveHeadlinesQuery({
    variables: { size: SIZE, cursor: '1', cursorType: 'PAGE', channelSlug, placement },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    errorPolicy: 'ignore',
    onCompleted: () => updateHeadlineSucceed?.(true),
  })
  const stories = (data?.FindAllActiveHeadlines?.edges ?? []).flatMap(({ story }) => story ?? [])
  if (!loading && stories.length === 0) return null

  const trackSwipe = (index: number, previousIndex: number) => {
    const story = stories[index]
    if (!story || index === previousIndex) return
    trackEvent({
      name: EventTypes.SWIPE_CARD,
      context: {
        object_position: index + 1,
        previous_object_position: previousIndex + 1,
        story_id: story.id,
        story_type: isAppOnly(story) ? StoryTypes.APP_ONLY : StoryTypes.REGULAR,
      },
    })
  }

  return (
    <Track>
      <View>
        <NewsCardSnapgramContainer
          qaTag="headline-container"
          configs={withoutDots}
          containerPadding={6}
          itemEdgePadding={14}
          handleSwipe={trackSwipe}
        >
          {stories.length > 0
            ? stories.map((story, objectIndex) => (
                <View
                  key={story.id}
                  marginLeft={objectIndex === 0 ? 20 : 6}
                  marginRight={objectIndex === stories.length - 1 ? 20 : 6}
                >
                  <NewsCardView
                    qaTag={`headline-card-${objectIndex}`}
                    variant="BIG"
                    disableAddons
                    story={story}
                    unindentContent
                    highlighted={highlighted}
                    removedLabel={headlineLabel}
                    trackingData={{
                      objectIndex,
                      cardIndex: cardPositionIndex,
                      cardName: CardNames.HEADLINE,
                      cardType: CardTypes.MULTIPLE_CARD,
                      triggerTrackScrollOnMount: true,
                    }}
                  />
                </View>
              ))
            : placeholders}
        </NewsCardSnapgramContainer>
      </View>
    </Track>
  )
}

type Headline = NonNullable<
  NonNullable<FindAllActiveHeadlines['FindAllActiveHeadlines']>['edges'][number]['story']
>

const isAppOnly = ({ isShowOnApp, isShowOnWeb }: Headline) =>
  isShowOnApp === true && isShowOnWeb === false

/** How many skeletons are visible before a swipe. Rendering more of them would delay the first stories. */
const VISIBLE_SKELETONS = 2
const placeholders = Array.from({ length: SIZE }, (_, index) => (
  <View key={String(index)} marginX={6} marginTop={-12}>
    {index < VISIBLE_SKELETONS && (
      <NewsCardView qaTag={`headline-card-${index}`} variant="BIG" bordered />
    )}
  </View>
))
