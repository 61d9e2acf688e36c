import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import type { StoryView } from '../useComposeStoryViewContext'
import {
  composeStorySections,
  isRegularStory,
  type StoryPageParts,
  type StorySectionItem,
} from './composeStorySections'
import { useGetDetailStoryChannelStories } from './useGetDetailStoryChannelStories'
import { usePromotedTopics } from './usePromotedTopics'
import { useRunningNewsData } from './useRunningNewsData'

interface Input extends StoryPageParts, Pick<StoryView, 'editorsPickTopic'> {}

/** The sections of a story's page. The related content is fetched here. */
export function useComposeDetailStoryData({
  editorsPickTopic,
  ...page
}: Input): StorySectionItem[] {
  const { story, isEditorsPick, isBreakingNews, isLorvantaPlus } = page
  const collectionSlug = story?.collection?.slug ?? ''

  const promotedTopics = usePromotedTopics()
  const topic = useFindTopicBySlugQuery({
    variables: { slug: editorsPickTopic?.slug ?? '' },
    skip: !isEditorsPick,
  })
  const premiumCollection = useFindCollectionBySlugQuery({
    variables: { slug: collectionSlug },
    skip: !isLorvantaPlus || !collectionSlug,
  })
  const channelStories = useGetDetailStoryChannelStories(
    isRegularStory(page) ? story?.channel : undefined,
    { filterOutIds: story ? [story.id] : [] },
  )
  const runningNews = useRunningNewsData(collectionSlug, {
    skip: !isBreakingNews || !collectionSlug,
    story,
  })

  return composeStorySections(page, {
    topic: { data: topic.data?.FindTopicBySlug, loading: topic.loading },
    premiumCollection: {
      data: premiumCollection.data?.FindCollectionBySlug,
      loading: premiumCollection.loading,
    },
    channelStories,
    runningNews,
    promotedTopics,
  })
}
