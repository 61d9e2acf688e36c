import type { QuickStory } from '@/core/data/types'
import { useGetDetailStoryChannelStories } from '@/story/detail/reimagined/useGetDetailStoryChannelStories'
import { usePromotedTopics } from '@/story/detail/reimagined/usePromotedTopics'
import { useRunningNewsData } from '@/story/detail/reimagined/useRunningNewsData'
import { useParseQuickStoryDocument } from '../../useParseQuickStoryDocument'
import { composeQuickStorySections } from './composeQuickStorySections'

/** The sections of a quick story's page. What belongs around it is read here. */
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
