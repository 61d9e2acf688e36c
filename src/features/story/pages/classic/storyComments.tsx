import { useNavigation } from '@react-navigation/native'
import type { CompactComment } from '@/core/data/types'
import { getCommentsPath, getOwnerSlug } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { StickyButtonGroup } from '@/features/comments/buttons/StickyButtonGroup'
import { CommentContextProvider } from '@/features/comments/CommentContext'
import { CommentListSection } from '@/features/comments/classic/list/CommentListSection'
import { StickyComment } from '@/features/comments/composer/StickyComment'
import { StickyCommentTracking } from '@/features/comments/composer/StickyCommentTracking'

/** The first comments, below the story. */
export function CommentsSection({ story }: { story: LoadedStory }) {
  const { showAllComments, writeComment } = useCommentsNavigation(story)
  return (
    <CommentContextProvider storyId={story.id} onReply={writeComment}>
      <CommentListSection
        storySlug={story.slug}
        path={getCommentsPath(story)}
        onLoadMore={showAllComments}
      />
    </CommentContextProvider>
  )
}

/** The bar for comments, likes and shares at the bottom of the page. */
export function StoryCommentBar({ story }: { story: LoadedStory }) {
  const { writeComment } = useCommentsNavigation(story)
  if (story.isDisableComment && story.isDisableLike && story.isDisableShare) return null
  return (
    <CommentContextProvider storyId={story.id} onReply={writeComment}>
      <StickyCommentTracking story={story}>
        <StickyComment
          disableComment={Boolean(story.isDisableComment)}
          onTouchOverlay={writeComment}
        >
          <StickyButtonGroup story={story} />
        </StickyComment>
      </StickyCommentTracking>
    </CommentContextProvider>
  )
}

function useCommentsNavigation(story: LoadedStory) {
  const navigation = useNavigation()
  const openComments = (params: object) =>
    navigation.navigate('DetailComment', {
      author: getOwnerSlug(story),
      slug: story.slug,
      ...params,
    })
  return {
    showAllComments: () => openComments({}),
    writeComment: (comment?: CompactComment) =>
      openComments({ autoFocusCommentEditor: true, replyCommentPayload: comment && { comment } }),
  }
}
