import { useFindQuickStoryBySlugQuery } from '@/features/running-news/operations/FindQuickStoryBySlugQuery'
import { NotFoundView } from '@/navigation/NotFoundView'
import { PageTypes, StoryTypes } from '@/tracking/constants'
import { ScrollTrackingProvider } from '@/tracking/impressions/ScrollTrackingProvider'
import { Track } from '@/tracking/layer'
import { Separator, Text, View } from '@/uikit'
import { CommentContextProvider } from '../CommentContext'
import { StickyComment } from '../composer/StickyComment'
import { CommentItemPlaceholder } from '../item/CommentItemPlaceholder'
import { CommentListView } from '../list/CommentListView'

/** The comments of a quick story, and the place to write one. */
export function QuickStoryComments({ slug }: { slug: string }) {
  const { data, loading } = useFindQuickStoryBySlugQuery({ variables: { slug } })
  const story = data?.FindQuickStoryBySlug
  if (!story && loading) return <CommentItemPlaceholder />
  if (!story || story.deletedAt) return <NotFoundView />

  const context = { story_id: story.id, story_type: StoryTypes.QUICK_POST }
  const title = (
    <View padding={16}>
      <Text fontWeight="bold">{story.title}</Text>
    </View>
  )
  return (
    <Track part={{ page: PageTypes.COMMENT_PAGE, context }} dispatchOnMount>
      <CommentContextProvider storyId={story.id} storyType="QUICK_STORY">
        <ScrollTrackingProvider>
          <View flex={1} marginBottom={60}>
            <Separator />
            <CommentListView storySlug={story.slug} header={title} />
          </View>
        </ScrollTrackingProvider>
        <StickyComment />
      </CommentContextProvider>
    </Track>
  )
}
