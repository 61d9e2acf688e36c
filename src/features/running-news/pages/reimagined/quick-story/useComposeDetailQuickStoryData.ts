import type { QuickStory } from '@/core/data/types'
import { useParseQuickStoryDocument } from '@/features/running-news/useParseQuickStoryDocument'
import { useGetDetailStoryChannelStories } from '@/features/story/pages/reimagined/useGetDetailStoryChannelStories'
import { usePromotedTopics } from '@/features/story/pages/reimagined/usePromotedTopics'
import { useRunningNewsData } from '@/features/story/pages/reimagined/useRunningNewsData'
import { composeQuickStorySections } from './composeQuickStorySections'

/** The rows of a quick story's page. Also fetches the related content. */
export function useComposeDetailQuickStoryData(story: QuickStory) {
  const isBreakingNews = story.collection?.category === 'RUNNING_NEWS'
  const editorsPickTopic = story.topics?.find(({ isEditorsPick }) => isEditorsPick)
  const nodes = useParseQuickStoryDocument({ value: story.document?.document ?? '' }) ?? []
  const runningNews = useRunningNewsData(story.collection?.slug ?? '', {
    skip: !isBreakingNews,
    story,
  })
  const channelStories = useGetDetailStoryChannelStories(
    isBreakingNews || editorsPickTopic ? undefined : story.channel,
    { filterOutIds: [story.id] },
  )
  const promotedTopics = usePromotedTopics()
  return composeQuickStorySections(
    { story, isBreakingNews, editorsPickTopic, nodes },
    { runningNews, channelStories, promotedTopics },
  )
}
