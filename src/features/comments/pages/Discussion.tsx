import type { ReactElement } from 'react'
import type { CompactComment, QuickStory } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { ScrollTrackingProvider } from '@/tracking/impressions/ScrollTrackingProvider'
import { View } from '@/uikit'
import { StickyButtonGroup } from '../buttons/StickyButtonGroup'
import { CommentContextProvider } from '../CommentContext'
import { StickyComment } from '../composer/StickyComment'
import { StickyCommentTracking } from '../composer/StickyCommentTracking'
import { CommentListView } from '../list/CommentListView'

/** The route's parameters that decide how the page opens. */
export interface OpeningParams {
  autoFocus: boolean
  highlightedCommentId: string | undefined
  repliedComment: CompactComment | undefined
}

interface DiscussionProps extends OpeningParams {
  story: LoadedStory | QuickStory
  header: ReactElement
  /** The height of the list's visible part, for the view events of the header. */
  viewportHeight?: number
}

/** The comments below a header, with a text field. */
export const Discussion = ({
  story,
  header,
  viewportHeight,
  autoFocus,
  highlightedCommentId,
  repliedComment,
}: DiscussionProps) => (
  <CommentContextProvider
    storyId={story.id}
    storyType={story.__typename === 'QuickStory' ? 'QUICK_STORY' : undefined}
    highlightedCommentId={highlightedCommentId}
    repliedComment={repliedComment}
  >
    <ScrollTrackingProvider viewportHeight={viewportHeight}>
      <View flex={1} marginBottom={60}>
        <CommentListView
          key={highlightedCommentId}
          storySlug={story.slug}
          highlightedCommentId={highlightedCommentId}
          header={header}
        />
      </View>
    </ScrollTrackingProvider>
    <StickyCommentTracking story={story}>
      <StickyComment autoFocus={autoFocus}>
        <StickyButtonGroup story={story} isWritingPage />
      </StickyComment>
    </StickyCommentTracking>
  </CommentContextProvider>
)

export const readOpeningParams = (params: Record<string, unknown>): OpeningParams => ({
  autoFocus: params.autoFocusCommentEditor === true,
  highlightedCommentId: getHighlightedCommentId(params),
  repliedComment: getRepliedComment(params),
})

/**
 * Parses `query`, because `params.highlighted_comment` exists only in the default interface, and still has its old
 * value when the next link is opened.
 */
function getHighlightedCommentId({ query }: Record<string, unknown>) {
  const values = new URLSearchParams(typeof query === 'string' ? query : '')
  return values.get('highlighted_comment') || undefined
}

/** Only the story's page passes a comment. A link can only pass a string. */
function getRepliedComment({ replyCommentPayload }: Record<string, unknown>) {
  return (Object(replyCommentPayload) as { comment?: CompactComment }).comment
}
