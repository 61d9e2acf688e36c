import type {
  AudioStory,
  Channel,
  CollectionSimple,
  Content,
  ContentFeedItem,
  StoryMini,
  Topic,
  VideoStory,
} from '@/core/data/types'
import type { SnapListItem } from '@/features/media/snaps/SnapContext'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import { AdName } from '@/tracking/ads/getAdConfig'
import { SectionList } from './SectionList'

export interface HomeSources {
  snaps: SnapListItem[]
  runningNews: { collection: CollectionSimple; feed: ContentFeedItem[] } | null
  homeTopics: Topic[]
  video: VideoStory | null
  audio: AudioStory | null
  pinnedCollection: CollectionSimple | null
  otherTopics: Topic[]
  specialCollection: CollectionSimple | null
  trendingStories: StoryMini[]
  channels: ChannelContents[]
}

export interface ChannelContents {
  channel: Channel
  stories: NonNullable<Content['object']>[]
}

export type HomeSectionItem =
  | SectionItem<'topic', Topic>
  | SectionItem<'topic', typeof PLACEHOLDER>
  | SectionItem<'snap', SnapListItem[]>
  | SectionItem<'snap', typeof PLACEHOLDER>
  | SectionItem<'running-news-compartment-header', CollectionSimple>
  | SectionItem<'running-news-content', ContentFeedItem>
  | SectionItem<'running-news-footer', CollectionSimple>
  | SectionItem<'marketing-banner', AdName>
  | SectionItem<'video-recommendation', VideoStory>
  | SectionItem<'audio-recommendation', AudioStory>
  | SectionItem<'pinned-lrvplus', CollectionSimple>
  | SectionItem<'lrvplus', CollectionSimple>
  | SectionItem<'channel-topics', Topic[]>
  | SectionItem<'trending-ugc', StoryMini[]>
  | SectionItem<'channel-stories', ChannelContents>

export const homeSkeleton: HomeSectionItem[] = [
  { type: 'snap', value: PLACEHOLDER, position: { cardPosition: 0 } },
  ...Array.from(
    { length: 10 },
    (_, cardPosition): HomeSectionItem => ({
      type: 'topic',
      value: PLACEHOLDER,
      position: { cardPosition },
    }),
  ),
]

/** The rows of the home page. Sections without content are left out, and `cardPosition` doesn't count them. */
export function composeHomeSections(sources: HomeSources): HomeSectionItem[] {
  const list = new SectionList<HomeSectionItem>()
  const addTopics = (topics: Topic[]) => {
    for (const value of topics) list.add({ type: 'topic', value })
  }

  if (sources.snaps.length > 0) list.add({ type: 'snap', value: sources.snaps })
  if (sources.runningNews) {
    const { collection, feed } = sources.runningNews
    list.add(
      { type: 'running-news-compartment-header', value: collection },
      ...feed.map((value, index) => ({
        type: 'running-news-content' as const,
        value,
        objectPosition: index + 1,
      })),
      { type: 'running-news-footer', value: collection },
    )
  }
  addTopics(sources.homeTopics.slice(0, 1))
  list.addUncounted({ type: 'marketing-banner', value: AdName.HOMEPAGE_BANNER })
  if (sources.video) list.add({ type: 'video-recommendation', value: sources.video })
  addTopics(sources.homeTopics.slice(1, 2))
  if (sources.audio?.publishedAudio)
    list.add({ type: 'audio-recommendation', value: sources.audio })
  addTopics(sources.homeTopics.slice(2))
  if (sources.pinnedCollection) {
    list.add({ type: 'pinned-lrvplus', value: sources.pinnedCollection })
  }
  if (sources.otherTopics.length > 0) {
    list.add({ type: 'channel-topics', value: sources.otherTopics })
  }
  if (sources.specialCollection) list.add({ type: 'lrvplus', value: sources.specialCollection })
  if (sources.trendingStories.length > 0) {
    list.add({ type: 'trending-ugc', value: sources.trendingStories })
  }
  for (const value of sources.channels) list.add({ type: 'channel-stories', value })
  return list.items
}
