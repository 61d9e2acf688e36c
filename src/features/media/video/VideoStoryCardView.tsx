import type { VideoStory } from '@/core/data/types'
import { getOwner, getVideoStoryPath } from '@/core/records/cardRecords'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { VideoStoryCard } from '@/uikit'
import { buildQueryString } from './buildQueryString'
import { type CardPosition, getImpressionID, getPositionTrackingContext } from './videoLists'

interface CardProps extends CardPosition {
  type: 'VIDEO_CARD'
  width: number
  story: VideoStory
  hidePinIcon?: boolean
  /** The id of the catalogue's channel, for the card's tracking events. */
  additionalInfo?: string
}

export const VideoStoryCardView = (props: CardProps | { type: 'PLACEHOLDER'; width: number }) =>
  props.type === 'VIDEO_CARD' ? (
    <Card {...props} />
  ) : (
    <VideoStoryCard
      path=""
      width={props.width}
      duration={0}
      configs={loading}
      footer={{ title: 'Sedang memuat', author: { name: 'Sedang memuat' } }}
    />
  )

const loading = new Set(['PLACEHOLDER'])
const pinned = new Set(['PINNED'])
const verified = new Set(['VERIFIED'])
const userClicks = { THUMBNAIL: 'thumbnail', AUTHOR_NAME: 'author', TITLE: 'title' }

function Card({ story, width, hidePinIcon, additionalInfo, ...position }: CardProps) {
  const { trackEvent } = useTracking()
  const { index = 0, feedVariables } = position
  const { id, video, statistic, isPinned } = story
  const owner = getOwner(story)
  const query = feedVariables ? `?${buildQueryString(feedVariables)}` : ''
  const context = {
    ...getPositionTrackingContext(position),
    card_name: CardNames.VIDEO_STORY,
    video_id: video?.id,
    video_story_id: id,
    comment_count: statistic?.commentCount,
    like_count: statistic?.likeCount,
    pin_story: isPinned ? 'yes' : 'no',
    additional_info: additionalInfo,
    tab: position.activeTopicName,
  }
  return (
    <ScrollTracking
      id={getImpressionID(id, position)}
      index={position.placementIndex ?? index}
      scrollType={EventTypes.SCROLL_VIEW_VIDEO_STORY}
      card={CardTypes.VIDEO_STORY_CARD}
      context={context}
      triggerTrackKey={position.triggerTrackKey}
      itemPositionPercentage={25}
    >
      <VideoStoryCard
        qaTag={`video-story-card-${index}`}
        path={getVideoStoryPath(story) + query}
        width={width}
        image={video?.posterMedia?.externalURL}
        duration={(video?.duration ?? 0) * 1000}
        configs={isPinned && !hidePinIcon ? pinned : undefined}
        footer={{
          title: story.title ?? '',
          author: { name: owner.name, flags: owner.isVerified ? verified : undefined },
        }}
        onClick={area =>
          trackEvent({
            name: EventTypes.CLICK_VIDEO_STORY,
            context: { ...context, user_click: userClicks[area] },
          })
        }
      />
    </ScrollTracking>
  )
}
