import type { CardStory } from '@/core/records/cardRecords'
import { DeferRender } from '@/features/feed/DeferRender'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { SectionHeading } from '@/features/home/classic/SectionHeading'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { NewsCardSnapgramContainer, Text, useTheme, View } from '@/uikit'

export interface UnifierTopicViewProps {
  /** The slug of the topic that the heading links to. */
  slug: string
  title: string
  stories: readonly CardStory[]
  /** Sent in tracking events as the number of cards. The number of `stories` can be different. */
  size: number
  loading?: boolean
  /** Shows a skeleton of the heading. `loading` shows one instead of the cards. */
  placeholder?: boolean
  /** With "NO_BOTTOM_PADDING" there is no padding below the cards. */
  config?: ReadonlySet<string>
  /** The index of the row in a feed, or the number of the section below a story. */
  index?: number
  cardPositionIndex?: number
  cardName?: string
  cardType?: string
  /** The id of the story above the section. */
  sourceStoryId?: string
}

/** A carousel of big cards below a heading. It has arrow buttons, because the polls in the cards capture the swipes. */
export function UnifierTopicView(props: UnifierTopicViewProps) {
  const { slug, title, stories, size, placeholder, cardPositionIndex, cardName } = props
  const { common } = useTheme()
  const { trackEvent } = useTracking()
  const trackHeading = () =>
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      context: {
        name: CardTypes.CARD_HEADER,
        card_position: cardPositionIndex,
        card_name: cardName,
      },
    })

  return (
    <View
      paddingTop={8}
      paddingBottom={props.config?.has('NO_BOTTOM_PADDING') ? 0 : 8}
      backgroundColor={common.component.background}
    >
      <SectionHeading
        to={`/topic/${slug}`}
        title={title}
        qaTag="polling-header"
        placeholder={placeholder}
        onClick={trackHeading}
      />
      {props.loading ? (
        <LoadingCard />
      ) : (
        <NewsCardSnapgramContainer configs={carousel} containerPadding={0} qaTag="polling-cards">
          {stories.map((story, objectIndex) => (
            // The cards out of view are rendered one after the other. Rendering all at once would make the feed
            // stutter.
            <DeferRender
              key={story.id}
              shouldDeferRender={objectIndex > 0}
              frames={4 * objectIndex}
              placeholder={<View />}
            >
              <NewsCardView
                story={story}
                variant="BIG"
                showSeparator
                trackingData={{
                  articleId: props.sourceStoryId,
                  cardType: props.cardType,
                  cardIndex: cardPositionIndex,
                  cardName,
                  parentObjectIndex: props.index,
                  objectIndex,
                  objectGroupCount: size,
                }}
              />
            </DeferRender>
          ))}
        </NewsCardSnapgramContainer>
      )}
    </View>
  )
}

const carousel = new Set(['HIDE_INDICATOR', 'FULL_WIDTH', 'USE_BUTTON_CONTROL'])

/** One placeholder is enough, because a carousel shows only its first card. */
const LoadingCard = () => (
  <View minHeight={450}>
    <NewsCardView variant="BIG" />
    <View paddingX={12}>
      <Text size="display-semilarge" placeholder>
        Placeholder Option 1
      </Text>
      <Text size="display-semilarge" placeholder>
        Placeholder Option 2
      </Text>
      <Text size="large" placeholder>
        this is footer polling card placeholder
      </Text>
    </View>
  </View>
)
