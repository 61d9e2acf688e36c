import type { ReactElement } from 'react'
import type {
  Collection,
  ContentFeedItem,
  Polling,
  SimpleTopic,
  SimpleUser,
  Sponsor,
  Summary,
  Topic,
} from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { PLACEHOLDER, type SectionPosition } from '@/shell/SectionItem'
import type { StoryView } from '../useComposeStoryViewContext'
import type { ChannelStories } from './useGetChannelsStories'

export interface Section<Type extends string, Value> {
  type: Type
  value: Value
  /** Null for a section without a number in tracking events. */
  position: SectionPosition | null
  isSlateBlock?: undefined
}

/** A paragraph, picture or other block of the story's own text. */
export interface StoryBlock {
  /** The type of the document's node. */
  type: string
  value: null
  position: SectionPosition
  isSlateBlock: true
  node: ReactElement
}

type Loading = typeof PLACEHOLDER

/** The sections that the pages of stories and of quick stories have in common. */
export type RelatedSection =
  | Section<'topic', Topic | Loading>
  | Section<'channel-stories', ChannelStories | Loading>
  | Section<'running-news-compartment-header', Collection | Loading>
  | Section<'running-news-content', ContentFeedItem>
  | Section<'running-news-footer', Collection>
  | Section<'comment', { total: number }>
  | Section<'topics-compartment', Topic[] | Loading>
  | Section<'story-load-more-section', null>
  | Section<'not-found', null>

type StorySection =
  | Section<'story-header-section', Pick<StoryView, 'authorLabel'> & { story: LoadedStory }>
  | Section<'story-author-header-section', LoadedStory>
  | Section<'story-author-disclaimer-section', SimpleUser | null>
  | Section<'summary-compartment', { summary: Summary }>
  | Section<'story-polling-section', Polling>
  | Section<'story-sponsor-section', Sponsor>
  | Section<'story-topic-section', SimpleTopic[]>
  | Section<'story-footer-section', LoadedStory>
  | Section<'story-unreadable-section', null>
  | Section<'lrvplus', Collection | Loading>
  | Section<'story-deleted-section', Pick<StoryView, 'isAuthorBlocked'> & { story: LoadedStory }>
  | Section<
      'restricted',
      Pick<StoryView, 'restrictionType'> & { onConfirm: StoryView['onConfirmRestriction'] }
    >
  | RelatedSection

export type StorySectionItem = StorySection | StoryBlock

/** The state of a query. Without data and not loading, it has failed or found nothing. */
export interface Source<Data> {
  data: Data | null | undefined
  loading: boolean
}

export interface StoryPageParts
  extends Pick<
    StoryView,
    | 'story'
    | 'isUGC'
    | 'isEditorsPick'
    | 'isBreakingNews'
    | 'isLorvantaPlus'
    | 'isAuthorBlocked'
    | 'isDeletedStory'
    | 'isRestricted'
    | 'restrictionType'
    | 'onConfirmRestriction'
    | 'authorLabel'
    | 'sponsor'
  > {
  /** The story's text. */
  nodes: readonly { type: string; node: ReactElement }[]
}

export interface RelatedSources {
  topic: Source<Topic>
  premiumCollection: Source<Collection>
  channelStories: Source<ChannelStories>
  runningNews: Source<{ collection: Collection; feed: ContentFeedItem[] }>
  promotedTopics: Source<Topic[]>
}

/** All sections of a story's page, or a single one that says why there is no text. */
export function composeStorySections(
  page: StoryPageParts,
  related: RelatedSources,
): StorySectionItem[] {
  if (page.nodes.length === 0) return [composePageWithoutText(page)]
  const items: StorySectionItem[] = []
  let cardPosition = 1

  type Row = StorySection extends infer Each
    ? Each extends StorySection
      ? Omit<Each, 'position' | 'isSlateBlock'>
      : never
    : never
  const add = (row: Row) =>
    items.push({ ...row, position: { cardPosition: cardPosition++ } } as StorySection)
  const addSource = <Data>(source: Source<Data>, toRow: (value: Data | Loading) => Row) => {
    const value = source.loading ? PLACEHOLDER : source.data
    if (value) add(toRow(value))
  }

  const { story } = page
  if (story) {
    add({ type: 'story-header-section', value: { story, authorLabel: page.authorLabel } })
    add({ type: 'story-author-header-section', value: story })
    if (page.isUGC) {
      const value = story.author
      items.push({ type: 'story-author-disclaimer-section', value, position: null })
    }
    if (story.overviewSummary) {
      add({ type: 'summary-compartment', value: { summary: story.overviewSummary } })
    }
  }
  for (const { type, node } of page.nodes) {
    // The header shows the title.
    if (type === 'heading-large') continue
    const position = { cardPosition: cardPosition++ }
    items.push({ type, value: null, node, isSlateBlock: true, position })
  }
  for (const { object } of story?.storyAddOns ?? []) {
    if (object?.__typename === 'Polling') add({ type: 'story-polling-section', value: object })
  }
  if (page.sponsor) add({ type: 'story-sponsor-section', value: page.sponsor })
  if (story?.topics?.length) add({ type: 'story-topic-section', value: story.topics })
  if (story) add({ type: 'story-footer-section', value: story })

  if (page.isEditorsPick) addSource(related.topic, value => ({ type: 'topic', value }))
  if (page.isLorvantaPlus) {
    addSource(related.premiumCollection, value => ({ type: 'lrvplus', value }))
  }
  if (isRegularStory(page)) {
    addSource(related.channelStories, value => ({ type: 'channel-stories', value }))
  }
  if (page.isBreakingNews) {
    items.push(...composeRunningNews(related.runningNews, cardPosition))
    cardPosition++
  }

  if (!story?.isDisableComment) {
    add({ type: 'comment', value: { total: story?.statistic?.commentCount ?? 0 } })
  }
  const { data: topics, loading } = related.promotedTopics
  if (loading || topics?.length) {
    addSource(related.promotedTopics, value => ({ type: 'topics-compartment', value }))
  }
  add({ type: 'story-load-more-section', value: null })
  return items
}

/**
 * Only the page of a regular story ends with stories of its channel. An editors' pick, a breaking-news story and a
 * premium story have other related content.
 */
export const isRegularStory = ({
  isEditorsPick,
  isBreakingNews,
  isLorvantaPlus,
}: Pick<StoryView, 'isEditorsPick' | 'isBreakingNews' | 'isLorvantaPlus'>) =>
  !isEditorsPick && !isBreakingNews && !isLorvantaPlus

function composePageWithoutText(page: StoryPageParts): StorySection {
  const { story, isAuthorBlocked, restrictionType, onConfirmRestriction: onConfirm } = page
  if (story && (isAuthorBlocked || page.isDeletedStory)) {
    return { type: 'story-deleted-section', value: { isAuthorBlocked, story }, position: null }
  }
  const position = { cardPosition: 1 }
  if (page.isRestricted) {
    return { type: 'restricted', value: { restrictionType, onConfirm }, position }
  }
  return { type: story ? 'story-unreadable-section' : 'not-found', value: null, position }
}

/** The rows of a breaking-news collection. All have the same `cardPosition` in tracking events. */
export function composeRunningNews(
  { data, loading }: RelatedSources['runningNews'],
  cardPosition: number,
): RelatedSection[] {
  const position = { cardPosition }
  if (loading) {
    return [{ type: 'running-news-compartment-header', value: PLACEHOLDER, position }]
  }
  if (!data) return []
  return [
    { type: 'running-news-compartment-header', value: data.collection, position },
    ...data.feed.map((value, index) => ({
      type: 'running-news-content' as const,
      value,
      position: { cardPosition, objectPosition: index + 1 },
    })),
    { type: 'running-news-footer', value: data.collection, position },
  ]
}
