/*
 * Renders a black card that links to the video catalogue and reports both its appearance and its
 * clicks. The position props feed the impression ID and the tracking context, so they must
 * describe the card's real place in the list.
 */
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { Icon, LabelLink, Text, View } from '@/uikit'
import {
  type CardPosition,
  getCataloguePath,
  getImpressionID,
  getPositionTrackingContext,
} from '../../video/videoLists'

interface Props extends CardPosition {
  /**
   * The height follows in the ratio 356 to 200: the default width of 200 gives 356, and 150 gives
   * 267.
   */
  width?: number
  channelSlug?: string
}

/** The last card of a horizontal list of video stories. It opens their catalogue. */
export function ViewMoreVideoStoryCardView({ width = 200, channelSlug, ...position }: Props) {
  const { trackEvent } = useTracking()
  const card = CardTypes.VIDEO_STORY_CARD
  // Used for the scroll event and the click event alike, so that both carry the same position and
  // can be compared.
  const context = {
    ...getPositionTrackingContext(position),
    card_name: CardNames.VIDEO_STORY,
    tab: position.activeTopicName,
  }
  return (
    <ScrollTracking
      id={getImpressionID('video-story-loadmore', position)}
      index={position.placementIndex}
      scrollType={EventTypes.SCROLL_VIEW_LOAD_MORE}
      card={card}
      context={context}
      triggerTrackKey={position.triggerTrackKey}
      itemPositionPercentage={25}
    >
      <LabelLink
        to={getCataloguePath(channelSlug)}
        onClick={() => trackEvent({ name: EventTypes.CLICK_LOAD_MORE, card, context })}
      >
        <View
          width={width}
          height={(356 * width) / 200}
          backgroundColor="black"
          borderRadius={6}
          flexAlignItems="center"
          flexJustifyContent="center"
        >
          <Icon name="news-card-video-v2" size="large" />
          <View marginTop={16}>
            <Text size="small" color="white">
              Lihat Video Lainnya
            </Text>
          </View>
        </View>
      </LabelLink>
    </ScrollTracking>
  )
}
