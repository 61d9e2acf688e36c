import type { Comment, CommentNotification } from '@/core/data/types'
import { StoryHelper } from '@/core/records/StoryHelper'
import { CardNames, CardTypes, EventTypes, ProfileTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { getStoryReach } from '@/tracking/storyType'
import { CommentNewsItem, Separator, View } from '@/uikit'
import { describeCommented } from '../lists/describeCommented'

interface Props {
  comment: Comment | CommentNotification
  trackingData: { triggerTrackKey: string; index: number; cardName?: string; cardType?: string }
  /** The list reads this prop from its elements, and recycles rows of the same type. */
  flashListItemType?: string
}

/** A comment with the story that it belongs to. For a comment in an unknown format only the separator is rendered. */
export const CommentNewsItemView = (props: Props) => (
  <>
    {props.comment.document?.type === 'SLATEJS' && <TrackedComment {...props} />}
    <View marginX={12}>
      <Separator />
    </View>
  </>
)

function TrackedComment({ comment, trackingData }: Props) {
  const { triggerTrackKey, index, cardName, cardType } = trackingData
  const { id, author, object } = comment
  const { trackEvent, Track } = useTracking({
    card: cardType ?? CardTypes.REGULAR_LIST,
    context: {
      card_name: cardName ?? CardNames.COMMENT_LIST,
      card_position: 2,
      object_position: index + 1,
      story_id: object?.id,
      story_type: getStoryReach(object?.__typename === 'Story' ? object : undefined),
    },
  })
  const item = StoryHelper.getCommentNewsItemData(comment)
  // For other types the story in `item` has a link to the home page, so `describeCommented` is used instead.
  const isStory = object?.__typename === 'Story' || object?.__typename === 'VideoStory'
  return (
    <Track>
      <ScrollTracking id={id} index={index} triggerTrackKey={triggerTrackKey}>
        <View padding={20}>
          <CommentNewsItem
            {...item}
            story={isStory ? item.story : describeCommented(object)}
            onClick={() => trackEvent({ name: EventTypes.CLICK_READ_STORY })}
            onClickAuthor={() =>
              trackEvent({
                name: EventTypes.CLICK_PROFILE,
                context: { profile_id: author?.id, profile_type: ProfileTypes.USER },
              })
            }
          />
        </View>
      </ScrollTracking>
    </Track>
  )
}
