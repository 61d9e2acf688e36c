/*
 * Gathers what surrounds a story on its page and passes it, together with the page's own parts, to
 * composeStorySections, which returns the list of sections. The hooks run in the same order at
 * every drawing, as React requires, so a query that doesn't apply to this story is turned off by
 * its skip option instead of being left out. The flags in page decide which of them ask.
 */
import { useState } from 'react'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindPromotedTopicsQuery } from '@/features/home/operations/FindPromotedTopicsQuery'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import { getTimePastByHours } from '@/shell/sharedUtils/getTimePastByHours'
import {
  composeStorySections,
  isRegularStory,
  type StoryPageParts,
  type StorySectionItem,
} from './composeStorySections'
import type { StoryView } from './useComposeStoryViewContext'
import { useGetDetailStoryChannelStories } from './useGetDetailStoryChannelStories'
import { useRunningNewsData } from './useRunningNewsData'

interface Input extends StoryPageParts, Pick<StoryView, 'editorsPickTopic'> {}

/** The sections of a story's page. What belongs around the story is read here. */
export function useComposeDetailStoryData({
  editorsPickTopic,
  ...page
}: Input): StorySectionItem[] {
  const { story, isEditorsPick, isBreakingNews, isLorvantaPlus } = page
  // One fallback serves both queries that depend on the collection: a story without one skips them
  // whatever its flags say.
  const collectionSlug = story?.collection?.slug ?? ''
  // A later moment would be another question, asked again at every drawing.
  const [yesterday] = useState(() => getTimePastByHours(24).toISOString())

  // This query has no skip, as it doesn't depend on the kind of story.
  const promotedTopics = useFindPromotedTopicsQuery({
    variables: {
      size: 10,
      page: 1,
      filter: {
        placement: { placementType: 'HOMEPAGE' },
        lastContentPublishedAfter: yesterday,
      },
    },
    notifyOnNetworkStatusChange: true,
  })
  const topic = useFindTopicBySlugQuery({
    variables: { slug: editorsPickTopic?.slug ?? '' },
    skip: !isEditorsPick,
  })
  const premiumCollection = useFindCollectionBySlugQuery({
    variables: { slug: collectionSlug },
    skip: !isLorvantaPlus || !collectionSlug,
  })
  // A story that isn't regular passes no channel, yet the hook is still called to keep the hook
  // order. The open story's own id goes along as the one to filter out.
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
    promotedTopics: {
      data: promotedTopics.data?.FindPromotedTopics,
      loading: promotedTopics.loading,
    },
  })
}
