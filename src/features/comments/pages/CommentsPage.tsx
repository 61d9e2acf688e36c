import type { ReactElement, ReactNode } from 'react'
import { isNotFound } from '@/core/data/errors'
import type { CompactComment, QuickStory } from '@/core/data/types'
import { type LoadedStory, useStoryHandler } from '@/core/records/useStoryHandler'
import { NewsCardView } from '@/features/home-classic/feed/NewsCardView'
import { useFindQuickStoryBySlugQuery } from '@/features/running-news/operations/FindQuickStoryBySlugQuery'
import { useRouteParams } from '@/navigation/routes'
import { WithoutRecord } from '@/navigation/WithoutRecord'
import { getWithheldRow } from '@/story/detail/classic/getWithheldRow'
import { useComposeStoryViewContext } from '@/story/detail/reimagined/useComposeStoryViewContext'
import { PageTypes, StoryTypes } from '@/tracking/constants'
import { ScrollTrackingProvider } from '@/tracking/impressions/ScrollTrackingProvider'
import { Track } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import { ArtworkStateView, Separator, Text, View } from '@/uikit'
import { useTheme } from '@/uikit/core/theme/ThemeProvider'
import { StickyButtonGroup } from '../buttons/StickyButtonGroup'
import { CommentContextProvider } from '../CommentContext'
import { StickyComment } from '../composer/StickyComment'
import { CommentItemPlaceholder } from '../item/CommentItemPlaceholder'
import { CommentListView } from '../list/CommentListView'

/** The comments of a story or a quick story, and the place to write one. */
export default function CommentsPage() {
  const params = useRouteParams<'DetailComment'>()
  const slug = typeof params.slug === 'string' ? params.slug : ''
  const opening = {
    autoFocus: params.autoFocusCommentEditor === true,
    highlightedCommentId: getHighlightedCommentId(params),
    repliedComment: getRepliedComment(params),
  }
  const { story, loading, error, refetch } = useStoryHandler(slug)

  if (story) {
    return (
      <Page id={story.id} type={generateStoryTypeFromStoryFragment(story)}>
        <StoryComments story={story} {...opening} />
      </Page>
    )
  }
  // The address doesn't tell a quick story from a story.
  if (error ? isNotFound(error) : !loading) return <QuickStoryComments slug={slug} {...opening} />
  return (
    <WithoutRecord
      loading={loading}
      error={error}
      onRetry={refetch}
      placeholder={<CommentItemPlaceholder />}
    />
  )
}

/** What the page was opened for. */
interface Opening {
  autoFocus: boolean
  highlightedCommentId: string | undefined
  repliedComment: CompactComment | undefined
}

function StoryComments({ story, ...opening }: Opening & { story: LoadedStory }) {
  // Who may not see a story doesn't get to read about it here either.
  const withheld = getWithheldRow(story, useComposeStoryViewContext(story))
  if (withheld) return withheld.node
  if (story.isDisableComment) return <ClosedComments story={story} />
  return <Discussion story={story} header={<StoryCard story={story} />} {...opening} />
}

function QuickStoryComments({ slug, ...opening }: Opening & { slug: string }) {
  const { data, loading, error, refetch } = useFindQuickStoryBySlugQuery({ variables: { slug } })
  const story = data?.FindQuickStoryBySlug
  if (!story || story.deletedAt) {
    return (
      <WithoutRecord
        loading={loading}
        error={error}
        onRetry={refetch}
        placeholder={<CommentItemPlaceholder />}
      />
    )
  }
  const title = (
    <View padding={16}>
      <Text fontWeight="bold">{story.title}</Text>
    </View>
  )
  return (
    <Page id={story.id} type={StoryTypes.QUICK_POST}>
      <Discussion story={story} header={title} {...opening} />
    </Page>
  )
}

function Page({ id, type, children }: { id: string; type: string; children: ReactNode }) {
  const { common } = useTheme()
  const context = { story_id: id, story_type: type }
  return (
    <Track part={{ page: PageTypes.COMMENT_PAGE, context }} dispatchOnMount>
      <View flex={1} backgroundColor={common.component.background}>
        <Separator />
        {children}
      </View>
    </Track>
  )
}

interface DiscussionProps extends Opening {
  story: LoadedStory | QuickStory
  header: ReactElement
}

const Discussion = ({
  story,
  header,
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
    <ScrollTrackingProvider>
      <View flex={1} marginBottom={60}>
        <CommentListView
          storySlug={story.slug}
          highlightedCommentId={highlightedCommentId}
          header={header}
        />
      </View>
    </ScrollTrackingProvider>
    <StickyComment autoFocus={autoFocus}>
      <StickyButtonGroup story={story} />
    </StickyComment>
  </CommentContextProvider>
)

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
