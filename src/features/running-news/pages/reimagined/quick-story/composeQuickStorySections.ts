import type { QuickStory, Topic } from '@/core/data/types'
import type { SlateBlock } from '@/document/engine/transformToBlockRenderer'
import {
  composeRunningNews,
  type RelatedSection,
  type RelatedSources,
  type Section,
  type StoryBlock,
} from '@/features/story/pages/reimagined/composeStorySections'
import { PLACEHOLDER } from '@/shell/SectionItem'

export type QuickStorySectionItem =
  | Section<'quick-story-header-section', { story: QuickStory }>
  | Section<'story-author-header-section', QuickStory>
  | Section<'quick-story-media-section', NonNullable<QuickStory['object']>>
  | Section<'end-of-story', QuickStory>
  | RelatedSection
  | StoryBlock

export interface QuickStoryParts {
  story: QuickStory
  isBreakingNews: boolean
  editorsPickTopic: Topic | undefined
  nodes: readonly SlateBlock[]
}

/**
 * The rows of a quick story's page. One of the sections is about the story's thread, or else its editors'-pick topic,
 * or else its channel.
 */
export function composeQuickStorySections(
  { story, isBreakingNews, editorsPickTopic, nodes }: QuickStoryParts,
  related: Pick<RelatedSources, 'runningNews' | 'channelStories' | 'promotedTopics'>,
): QuickStorySectionItem[] {
  let cardPosition = 1
  const getNextPosition = () => ({ cardPosition: cardPosition++ })
  if (nodes.length === 0 && !story.object) {
    return [{ type: 'not-found', value: null, position: getNextPosition() }]
  }

  const items: QuickStorySectionItem[] = [
    { type: 'quick-story-header-section', value: { story }, position: getNextPosition() },
    { type: 'story-author-header-section', value: story, position: getNextPosition() },
  ]
  for (const { type, node } of nodes) {
    items.push({ type, node, value: null, isSlateBlock: true, position: getNextPosition() })
  }
  if (story.object) {
    items.push({
      type: 'quick-story-media-section',
      value: story.object,
      position: getNextPosition(),
    })
  }
  items.push({ type: 'end-of-story', value: story, position: null })
  if (isBreakingNews)
    items.push(...composeRunningNews(related.runningNews, getNextPosition().cardPosition))
  const total = story.statistic?.commentCount ?? 0
  items.push({ type: 'comment', value: { total }, position: getNextPosition() })

  const { channelStories, promotedTopics } = related
  if (!isBreakingNews && editorsPickTopic) {
    items.push({ type: 'topic', value: editorsPickTopic, position: getNextPosition() })
  } else if (!isBreakingNews) {
    const value = channelStories.loading ? PLACEHOLDER : channelStories.data
    if (value) items.push({ type: 'channel-stories', value, position: getNextPosition() })
  }
  const topics = promotedTopics.loading ? PLACEHOLDER : promotedTopics.data
  if (topics?.length)
    items.push({ type: 'topics-compartment', value: topics, position: getNextPosition() })
  items.push({ type: 'story-load-more-section', value: null, position: getNextPosition() })
  return items
}
