import type {
  AudioStory,
  ContentFeedItem,
  FindTopicBySlug,
  StoryMini,
  Summary,
  Topic,
  VideoStory,
} from '@/core/data/types'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import {
  type FeedCardItem,
  type FeedState,
  feedCardRow,
  feedEnd,
  type LoadMoreItem,
} from './feedItems'
import { SectionList } from './SectionList'

export interface TopicSources {
  lookup?: FindTopicBySlug
  isLookupLoading: boolean
  videos: VideoStory[]
  feed: FeedState & { edges: ContentFeedItem[]; hasFailed: boolean }
  promotedTopics: Topic[]
}

export type TopicType = 'PREMIUM' | 'EDITORS PICK' | 'REGULAR'

export type TopicSectionItem =
  | SectionItem<'topic-header', FindTopicBySlug>
  | SectionItem<'topic-header', typeof PLACEHOLDER>
  | SectionItem<'summary-compartment', { summary: Summary | null; audio: AudioStory | null }>
  | SectionItem<'heading', string>
  | SectionItem<'stories-compartment', StoryMini[]>
  | SectionItem<'topics-compartment', Topic[]>
  | SectionItem<'invariant', 'no-content'>
  | FeedCardItem
  | LoadMoreItem

type TopicRecord = NonNullable<FindTopicBySlug['FindTopicBySlug']>

export function getTopicType(topic: TopicRecord | null | undefined): TopicType {
  if (topic?.isPremium) return 'PREMIUM'
  return topic?.isEditorsPick ? 'EDITORS PICK' : 'REGULAR'
}

/** The rows of a topic's page: its cover and highlights, its latest content, and then other topics. */
export function composeTopicSections(sources: TopicSources): TopicSectionItem[] {
  const { lookup, feed, promotedTopics } = sources
  const topic = lookup?.FindTopicBySlug
  const list = new SectionList<TopicSectionItem>()
  if (!lookup || !topic) {
    if (!sources.isLookupLoading) return []
    list.add({ type: 'topic-header', value: PLACEHOLDER })
    addSkeletons(list, 2)
    return list.items
  }

  const type = getTopicType(topic)
  list.add({ type: 'topic-header', value: lookup })
  if (type === 'EDITORS PICK') {
    const summary = topic.briefSummary ?? topic.overviewSummary
    list.add({ type: 'summary-compartment', value: { summary, audio: topic.audioStory } })
  }
  if (type === 'PREMIUM') addHighlights(list, topic, sources.videos)
  if (feed.edges.length > 0) {
    addFeed(list, feed, type === 'PREMIUM' ? 'Baca Konten Terkait' : 'Daftar konten')
  } else if (feed.loading) addSkeletons(list, 5)
  else if (feed.hasFailed) list.add({ type: 'invariant', value: 'no-content' })
  if (type !== 'PREMIUM' && promotedTopics.length >= 3) {
    list.add({ type: 'topics-compartment', value: promotedTopics })
  }
  return list.items
}

function addSkeletons(list: SectionList<TopicSectionItem>, count: number) {
  for (let i = 0; i < count; i++) list.add({ type: 'story', value: PLACEHOLDER })
}

/** The stories that the newsroom has selected for a premium topic. */
function addHighlights(
  list: SectionList<TopicSectionItem>,
  { premiumAttributes }: TopicRecord,
  videos: VideoStory[],
) {
  if (!premiumAttributes) return
  const { enablePinnedStories, enableVideoStories, enablePollingStories, enableGalleryStories } =
    premiumAttributes
  const pinned = (enablePinnedStories && premiumAttributes.pinnedStories) || []
  const [polling] = (enablePollingStories && premiumAttributes.pollingStories) || []
  const galleries = (enableGalleryStories && premiumAttributes.galleryStories) || []

  if (pinned.length > 0) list.add({ type: 'stories-compartment', value: pinned })
  if (enableVideoStories && videos.length > 0) {
    list.add(
      { type: 'heading', value: 'Tonton video populer' },
      ...videos.map(value => ({ type: 'video' as const, value })),
    )
  }
  if (polling) {
    list.add({ type: 'heading', value: 'Ikuti polling ini' }, { type: 'story', value: polling })
  }
  if (galleries.length > 0) {
    list.add(
      { type: 'heading', value: 'Lihat kumpulan foto' },
      { type: 'stories-compartment', value: galleries },
    )
  }
}

function addFeed(list: SectionList<TopicSectionItem>, feed: TopicSources['feed'], heading: string) {
  feed.edges.forEach(({ object }, index) => {
    const [card] = feedCardRow(object)
    list.add(
      ...(index === 0 ? [{ type: 'heading' as const, value: heading }] : []),
      ...(card ? [{ ...card, objectPosition: index + 1 }] : []),
    )
  })
  list.add(...feedEnd(feed, false))
}
