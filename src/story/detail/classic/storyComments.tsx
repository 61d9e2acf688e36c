import { useNavigation } from '@react-navigation/native'
import type { CompactComment } from '@/core/data/types'
import { getCommentsPath, getOwnerSlug } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { StickyButtonGroup } from '@/features/comments/buttons/StickyButtonGroup'
import { CommentContextProvider } from '@/features/comments/CommentContext'
import { StickyComment } from '@/features/comments/composer/StickyComment'
import { CommentListSection } from '@/features/comments/list/CommentListSection'
import { StoryTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'

/** The first comments, below the story. */
export function CommentsSection({ story }: { story: LoadedStory }) {
  const { showAll, write } = useCommentsPage(story)
  return (
    <CommentContextProvider storyId={story.id} onReply={write}>
      <CommentListSection
        storySlug={story.slug}
        path={getCommentsPath(story)}
        onLoadMore={showAll}
      />
    </CommentContextProvider>
  )
}

/** Lies over the lower end of the page. */
export function StoryCommentBar({ story }: { story: LoadedStory }) {
  const { write } = useCommentsPage(story)
  if (story.isDisableComment && story.isDisableLike && story.isDisableShare) return null
  const isAppOnly = story.isShowOnApp && !story.isShowOnWeb
  const context = {
    story_id: story.id,
    story_type: isAppOnly ? StoryTypes.APP_ONLY : StoryTypes.REGULAR,
  }
  return (
    <CommentContextProvider storyId={story.id}>
      <Track part={{ context }}>
        <StickyComment disableComment={Boolean(story.isDisableComment)} onTouchOverlay={write}>
          <StickyButtonGroup story={story} />
        </StickyComment>
      </Track>
    </CommentContextProvider>
  )
}

function useCommentsPage(story: LoadedStory) {
  const navigation = useNavigation()
  const open = (params: object) =>
    navigation.navigate('DetailComment', {
      author: getOwnerSlug(story),
      slug: story.slug,
      ...params,
    })
  return {
    showAll: () => open({}),
    write: (comment?: CompactComment) =>
      open({ autoFocusCommentEditor: true, replyCommentPayload: comment && { comment } }),
  }
}
