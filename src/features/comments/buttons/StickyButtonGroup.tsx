import { useNavigation } from '@react-navigation/native'
import type { StorySimple } from '@/core/data/types'
import { getOwnerSlug } from '@/core/records/cardRecords'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import { View } from '@/uikit'
import { ReactionHandlerActions } from '../ReactionHandlerActions'
import { BarButton } from './BarButton'
import { QuickShareStoryButton, ShareStoryButton } from './shareButtons'

interface Props {
  story: StorySimple
}

/** What a reader can do about a story, beside the field for a comment. */
export function StickyButtonGroup({ story }: Props) {
  const context = { story_id: story.id, story_type: generateStoryTypeFromStoryFragment(story) }
  return (
    <Track part={{ card: CardTypes.FOOTER_BAR, context }}>
      <View flexDirection="row" flexAlignItems="center" marginLeft={6} marginRight={-10}>
        {!story.isDisableLike && <LikeStoryButton story={story} />}
        {!story.isDisableComment && <CommentStoryButton story={story} />}
        {!story.isDisableShare && <ShareStoryButton story={story} />}
        {!story.isDisableShare && <QuickShareStoryButton story={story} />}
      </View>
    </Track>
  )
}

function LikeStoryButton({ story }: Props) {
  const { trackEvent } = useTracking()
  return (
    <ReactionHandlerActions
      objectID={story.id}
      objectType="STORY"
      likeCount={story.statistic?.likeCount}
    >
      {(isLiked, count, like, unlike) => (
        <BarButton
          qaTag="btn-like"
          icon={isLiked ? 'heart-red' : 'heart-gray'}
          tintColor={isLiked ? 'red' : 'primary'}
          count={count}
          onPress={() => {
            const { CLICK_LIKE_STORY, CLICK_UNLIKE_STORY } = EventTypes
            trackEvent({ name: isLiked ? CLICK_UNLIKE_STORY : CLICK_LIKE_STORY })
            if (isLiked) unlike()
            else like()
          }}
        />
      )}
    </ReactionHandlerActions>
  )
}

function CommentStoryButton({ story }: Props) {
  const { trackEvent } = useTracking()
  const navigation = useNavigation()
  const count = story.statistic?.commentCount ?? 0
  return (
    <BarButton
      qaTag="btn-comment"
      icon="comment-circle-gray"
      tintColor="primary"
      count={count}
      onPress={() => {
        trackEvent({ name: EventTypes.CLICK_COMMENT, context: { comment_count: count } })
        navigation.navigate('DetailComment', { author: getOwnerSlug(story), slug: story.slug })
      }}
    />
  )
}
