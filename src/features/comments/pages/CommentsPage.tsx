import type { CompactComment } from '@/core/data/types'
import { type LoadedStory, useStoryHandler } from '@/core/records/useStoryHandler'
import { NewsCardView } from '@/features/home-classic/feed/NewsCardView'
import { useRouteParams } from '@/navigation/routes'
import { getWithheldRow } from '@/story/detail/classic/getWithheldRow'
import { useComposeStoryViewContext } from '@/story/detail/reimagined/useComposeStoryViewContext'
import { PageTypes } from '@/tracking/constants'
import { ScrollTrackingProvider } from '@/tracking/impressions/ScrollTrackingProvider'
import { Track } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import { ArtworkStateView, Separator, View } from '@/uikit'
import { useTheme } from '@/uikit/core/theme/ThemeProvider'
import { StickyButtonGroup } from '../buttons/StickyButtonGroup'
import { CommentContextProvider } from '../CommentContext'
import { StickyComment } from '../composer/StickyComment'
import { CommentItemPlaceholder } from '../item/CommentItemPlaceholder'
import { CommentListView } from '../list/CommentListView'
import { QuickStoryComments } from './QuickStoryComments'

/** The comments of a story, and the place to write one. */
export default function CommentsPage() {
  const params = useRouteParams<'DetailComment'>()
  const slug = typeof params.slug === 'string' ? params.slug : ''
  const { story, error } = useStoryHandler(slug)
  const { common } = useTheme()

  // The address doesn't tell a quick story from a story.
  if (!story) return error ? <QuickStoryComments slug={slug} /> : <CommentItemPlaceholder />
  const context = { story_id: story.id, story_type: generateStoryTypeFromStoryFragment(story) }
  return (
    <Track part={{ page: PageTypes.COMMENT_PAGE, context }} dispatchOnMount>
      <View flex={1} backgroundColor={common.component.background}>
        <Separator />
        <StoryComments
          story={story}
          autoFocus={params.autoFocusCommentEditor === true}
          highlightedCommentId={getHighlightedCommentId(params)}
          repliedComment={getRepliedComment(params)}
        />
      </View>
    </Track>
  )
}

interface Props {
  story: LoadedStory
  autoFocus: boolean
  highlightedCommentId: string | undefined
  repliedComment: CompactComment | undefined
}

function StoryComments({ story, autoFocus, highlightedCommentId, repliedComment }: Props) {
  // Who may not see a story doesn't get to read about it here either.
  const withheld = getWithheldRow(story, useComposeStoryViewContext(story))
  if (withheld) return withheld.node
  if (story.isDisableComment) return <ClosedComments story={story} />
  return (
    <CommentContextProvider
      storyId={story.id}
      highlightedCommentId={highlightedCommentId}
      repliedComment={repliedComment}
    >
      <ScrollTrackingProvider>
        <View flex={1} marginBottom={60}>
          <CommentListView
            storySlug={story.slug}
            highlightedCommentId={highlightedCommentId}
            header={<StoryCard story={story} />}
          />
        </View>
      </ScrollTrackingProvider>
      <StickyComment autoFocus={autoFocus}>
        <StickyButtonGroup story={story} />
      </StickyComment>
    </CommentContextProvider>
  )
}

const StoryCard = ({ story }: { story: LoadedStory }) => (
  <NewsCardView
    hideFooter
    variant="SMALL"
    story={story}
    config={cardConfig}
    trackingData={{ cardIndex: 0 }}
  />
)

const cardConfig = new Set(['HIDE DATE'])

const ClosedComments = ({ story }: { story: LoadedStory }) => (
  <>
    <StoryCard story={story} />
    <View marginY={20}>
      <ArtworkStateView type="no-comment" title="Komentar untuk tulisan ini ditutup" />
    </View>
  </>
)

/** The classic interface keeps a path's query as it is; the other one makes parameters of it. */
function getHighlightedCommentId({ query, highlighted_comment }: Record<string, unknown>) {
  if (typeof highlighted_comment === 'string') return highlighted_comment || undefined
  const values = new URLSearchParams(typeof query === 'string' ? query : '')
  return values.get('highlighted_comment') || undefined
}

/** Only the story's page hands one over. What an address brings under this name is a text. */
function getRepliedComment({ replyCommentPayload }: Record<string, unknown>) {
  return (Object(replyCommentPayload) as { comment?: CompactComment }).comment
}
