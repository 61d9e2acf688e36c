import { useNavigation } from '@react-navigation/native'
import type { QuickStory, StorySimple } from '@/core/data/types'
import { getOwnerSlug } from '@/core/records/cardRecords'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import { View } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { ReactionHandlerActions } from '../ReactionHandlerActions'
import { BarButton } from './BarButton'
import { QuickShareStoryButton, ShareStoryButton } from './shareButtons'

interface Props {
  story: StorySimple | QuickStory
  /** Whether the text field for the story's comments is on the same page. */
  isWritingPage?: boolean
}

/** The buttons to like, comment on and share a story or a quick story, beside the text field for comments. */
export function StickyButtonGroup({ story, isWritingPage }: Props) {
  const { isDisableLike, isDisableComment, isDisableShare }: Partial<StorySimple> =
    story.__typename === 'QuickStory' ? {} : story
  const context = { story_id: story.id, story_type: generateStoryTypeFromStoryFragment(story) }
  return (
    <Track part={{ card: CardTypes.FOOTER_BAR, context }}>
      <View flexDirection="row" flexAlignItems="center" marginLeft={6} marginRight={-10}>
        {!isDisableLike && <LikeStoryButton story={story} />}
        {!isDisableComment && <CommentStoryButton story={story} isWritingPage={isWritingPage} />}
        {!isDisableShare && <ShareStoryButton story={story} />}
        {!isDisableShare && <QuickShareStoryButton story={story} />}
      </View>
    </Track>
  )
}

function LikeStoryButton({ story }: Props) {
  const { trackEvent } = useTracking()
  return (
    <ReactionHandlerActions
      objectID={story.id}
      objectType={story.__typename === 'QuickStory' ? 'QUICK_STORY' : 'STORY'}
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

function CommentStoryButton({ story, isWritingPage }: Props) {
  const { trackEvent } = useTracking()
  const navigation = useNavigation()
  const { editor } = useCommentContext()
  const isReimagined = useFeature().isActive(FeatureFlagConstant.REIMAGINE)
  // Only the classic interface has a separate page for a quick story's comments.
  const hasOwnPage = story.__typename === 'QuickStory' && !isReimagined
  const count = story.statistic?.commentCount ?? 0
  return (
    <BarButton
      qaTag="btn-comment"
      icon="comment-circle-gray"
      tintColor="primary"
      count={count}
      onPress={() => {
        trackEvent({ name: EventTypes.CLICK_COMMENT, context: { comment_count: count } })
        const { slug } = story
        if (isWritingPage) editor.current?.focus()
        else if (hasOwnPage) navigation.navigate('QuickPostDetailComment', { slug })
        else navigation.navigate('DetailComment', { author: getOwnerSlug(story), slug })
      }}
    />
  )
}
