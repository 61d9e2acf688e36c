/*
 * Fetches one page of video stories and lays them out as a carousel under a heading, with a link
 * card at the end. The props narrow the query to a topic or a channel, and the same variables go
 * to the query and to the story cards. Placeholders stand in during loading, and an empty view
 * replaces the whole list when there are too few stories.
 */
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CarouselWrapper, Heading, Icon, LabelLink, View } from '@/uikit'
import { useFindAllVideoStoriesQuery } from '../../operations/FindAllVideoStoriesQuery'
import { VideoStoryCardView } from '../../video/VideoStoryCardView'
import { getCataloguePath } from '../../video/videoLists'
import { ViewMoreVideoStoryCardView } from './ViewMoreVideoStoryCardView'

interface Props {
  topicSlug?: string
  channelSlug?: string
  /** With fewer video stories the list isn't rendered. */
  thresholdSize?: number
  /** Hides the links to the catalogue. */
  disableLoadMore?: boolean
  headingAccentColor?: string
  /**
   * 0 counts as unset here and gives 10, whereas a containerPadding of 0 is kept.
   */
  headingPadding?: number
  /** The space below the list. */
  containerPadding?: number
  /** The index of this list's row in the surrounding feed. The cards send their view events when the row is in view. */
  placementIndex?: number
  cardPositionIndex?: number
}

const SIZE = 10
const CARD_WIDTH = 150
const firstPage = { cursor: null, size: SIZE, cursorType: 'BEFORE' } as const
/**
 * For the link card, which gets the same page size but no topic or channel in its feed variables.
 */
const baseVariables = { ...firstPage, filter: { includePinned: true } }

/** The newest video stories in a horizontal list. */
export function HorizontalVideoListView(props: Props) {
  const { topicSlug, channelSlug, thresholdSize = 0, disableLoadMore, headingAccentColor } = props
  const { Track, trackEvent } = useTracking({ card: CardTypes.VIDEO_STORY_CARD })
  // A channel takes the place of includePinned, while a topic is added to either. The topic "a"
  // alone gives { topicSlug: "a", includePinned: true }; with the channel "b" it gives {
  // topicSlug: "a", channelSlug: "b" }. Empty slugs add nothing.
  const filter = {
    ...(topicSlug && { topicSlug }),
    ...(channelSlug ? { channelSlug } : { includePinned: true }),
  }
  const variables = { ...firstPage, filter }
  const { data, loading } = useFindAllVideoStoriesQuery({
    variables,
    notifyOnNetworkStatusChange: true,
  })
  const stories = data?.FindAllVideoStories?.edges?.slice(0, SIZE) ?? []
  // The threshold also applies during loading. With a threshold of 3 and no data yet, 0 < 3 gives
  // the empty view, so the placeholders of a first load appear only with a threshold of 0.
  if ((!loading && !stories.length) || stories.length < thresholdSize) return <View />

  const trackHeading = () =>
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      card: CardTypes.CARD_HEADER,
      context: { card_name: CardNames.VIDEO_STORY },
    })
  // Built once for both cases below, with or without the link around it. An accent colour needs
  // the default variant; without one the heading is red.
  const heading = (
    <Heading
      qaTag="title"
      variant={headingAccentColor ? 'default' : 'red'}
      hexColor={headingAccentColor}
      rightElement={!disableLoadMore && <Icon name="chevron-next" tintColor="primary" />}
    >
      Video Story
    </Heading>
  )
  // Shared by the story cards and the link card. The latter continues the numbering: after ten
  // stories with the indexes 0 to 9 it gets 10.
  const position = {
    width: CARD_WIDTH,
    cardPosition: props.cardPositionIndex,
    placementIndex: props.placementIndex,
  }
  return (
    <Track>
      <View paddingBottom={props.containerPadding ?? 20}>
        <View paddingX={props.headingPadding || 10}>
          {disableLoadMore ? (
            heading
          ) : (
            <LabelLink to={getCataloguePath(channelSlug)} onClick={trackHeading}>
              {heading}
            </LabelLink>
          )}
        </View>
        <CarouselWrapper id="video" transparent itemWidth={CARD_WIDTH}>
          {loading
            ? placeholders
            : stories.map((story, index) => (
                <VideoStoryCardView
                  key={story.id}
                  type="VIDEO_CARD"
                  {...position}
                  story={story}
                  index={index}
                  feedVariables={{ type: 'FindAll', variables }}
                  hidePinIcon={Boolean(channelSlug)}
                />
              ))}
          {stories.length > 0 && !disableLoadMore && (
            <ViewMoreVideoStoryCardView
              {...position}
              index={stories.length}
              channelSlug={channelSlug}
              feedVariables={{ type: 'FindAll', variables: baseVariables }}
            />
          )}
        </CarouselWrapper>
      </View>
    </Track>
  )
}

/**
 * Depends on no props, so the elements are created once when the module loads and are reused by
 * every list.
 */
const placeholders = Array.from({ length: SIZE }, (_, key) => String(key)).map(key => (
  <VideoStoryCardView key={key} type="PLACEHOLDER" width={CARD_WIDTH} />
))
