/*
 * Fills the home feed's sections with data from five separate queries. Each result falls back to
 * an empty list or `undefined`, and most sections are drawn only once something suitable is found,
 * so they appear one by one as answers arrive. A failed query shows no message; its sections just
 * stay away. The trending section is the exception, as it is drawn even with an empty list.
 */
import { useFindContentFeedQuery } from '@/features/home/operations/FindContentFeedQuery'
import { useFindPromotedTopicsQuery } from '@/features/home/operations/FindPromotedTopicsQuery'
import { useFindTrendingUGCFeedQuery } from '@/features/home/operations/FindTrendingUGCFeedQuery'
import { AudioStorySectionView } from '@/features/home/reimagined/sections/AudioStorySectionView'
import { BreakingNewsCompartment } from '@/features/home/reimagined/sections/BreakingNewsCompartment'
import { LrvplusHeroCardConfig } from '@/features/home/reimagined/sections/LrvplusHeroCardConfig'
import { LrvplusHeroCardView } from '@/features/home/reimagined/sections/LrvplusHeroCardView'
import { MostCommentStoriesHorizontalView } from '@/features/home/reimagined/sections/MostCommentStoriesHorizontalView'
import { RecommendedAudioStoriesHorizontalView } from '@/features/home/reimagined/sections/RecommendedAudioStoriesHorizontalView'
import { RecommendedPollingStoryView } from '@/features/home/reimagined/sections/RecommendedPollingStoryView'
import { TopicSectionView } from '@/features/home/reimagined/sections/TopicSectionView'
import { TopicsCarouselCompartment } from '@/features/home/reimagined/sections/TopicsCarouselCompartment'
import { TrendingUgcHorizontalListView } from '@/features/home/reimagined/sections/TrendingUgcHorizontalListView'
import { useFindAllAudioStoriesQuery } from '@/features/media/operations/FindAllAudioStoriesQuery'
import { useSearchAllCollectionsQuery } from '@/features/premium/operations/SearchAllCollectionsQuery'
import { View } from '@/uikit2'
import { SandboxData } from '../SandboxData'

/** The sections of the default interface's feeds. */
export default function HomeSections() {
  // The queries sit in `Sections`, a child, so that their hooks run beneath `SandboxData`.
  return (
    <SandboxData>
      <Sections />
    </SandboxData>
  )
}

/**
 * Paging shared by the feed, trending and collection queries. Topics take a plain page number
 * instead.
 */
const page = { cursor: '1', cursorType: 'PAGE' } as const
/**
 * Spread into most sections, so they all report the same index and card position, whatever their
 * real place on the page.
 */
const section = { index: 0, trackingData: { cardPosition: 1 } }
const everything = new Set([
  LrvplusHeroCardConfig.SHOW_DESCRIPTION,
  LrvplusHeroCardConfig.SHOW_SUBSCRIBE_BUTTON,
])

function Sections() {
  const feed = useFindContentFeedQuery({ variables: { ...page, size: 100 } })
  const topics = useFindPromotedTopicsQuery({ variables: { page: 1, size: 10 } })
  const ugc = useFindTrendingUGCFeedQuery({ variables: { ...page, size: 10 } })
  // With 'BEFORE', a cursor far in the future puts today's stories on the side that is asked for.
  const audio = useFindAllAudioStoriesQuery({
    variables: { cursor: '2100-01-01T00:00:00Z', cursorType: 'BEFORE', size: 3 },
  })
  const collections = useSearchAllCollectionsQuery({ variables: { ...page, query: '', size: 10 } })

  // The feed mixes several kinds of record and may hold nulls; only ordinary stories go on.
  const stories = (feed.data?.FindContentFeed?.edges ?? [])
    .map(({ object }) => object)
    .filter(object => object?.__typename === 'Story')
  // Looks through all of a story's add-ons, so a poll that isn't the first one is found too.
  const withPoll = stories.find(({ storyAddOns }) =>
    storyAddOns?.some(({ object }) => object?.__typename === 'Polling'),
  )
  const allTopics = topics.data?.FindPromotedTopics ?? []
  // `AudioStorySectionView` takes the first entry, which is why both audio sections wait for a
  // list that isn't empty.
  const audioStories = audio.data?.FindAllAudioStories?.edges ?? []
  // The first collection with a cover serves the three collection views below. If no entry on the
  // page has one, all three are left out.
  const collection = collections.data?.SearchAllCollections?.edges.find(entry => entry.coverMedia)
  // The carousel is drawn twice from the same topics: with all of them under a title, and with a
  // single one and no title.
  return (
    <View flexGap={40} style={{ marginHorizontal: -16 }}>
      {stories.length > 0 && (
        <MostCommentStoriesHorizontalView contents={stories.slice(0, 3)} {...section} />
      )}
      {withPoll && <RecommendedPollingStoryView story={withPoll} {...section} />}
      {audioStories.length > 0 && (
        <>
          <RecommendedAudioStoriesHorizontalView contents={audioStories} {...section} />
          <AudioStorySectionView
            audioStory={audioStories[0]}
            headerTitle="Dengar audio populer"
            {...section}
          />
        </>
      )}
      {collection && (
        <>
          <BreakingNewsCompartment collection={collection} />
          <BreakingNewsCompartment collection={collection} type="card" />
          <LrvplusHeroCardView collection={collection} config={everything} />
        </>
      )}
      <TrendingUgcHorizontalListView
        contents={ugc.data?.FindTrendingUGCFeed?.edges ?? []}
        {...section}
      />
      {allTopics.length > 0 && (
        <>
          <TopicsCarouselCompartment
            topics={allTopics}
            headerTitle="Simak berbagai topik pilihan"
          />
          <TopicsCarouselCompartment topics={allTopics.slice(0, 1)} />
        </>
      )}
      {[false, true].map(isPremium => {
        // One ordinary topic, then one premium topic. `Boolean` turns a missing or null
        // `isPremium` into `false`, so such a topic counts as ordinary; compared directly, it
        // would match neither pass.
        const topic = allTopics.find(entry => Boolean(entry.isPremium) === isPremium)
        // The two passes can't pick the same entry, as its flag matches only one of them. A pass
        // that finds nothing draws nothing.
        return topic && <TopicSectionView key={topic.id} topic={topic} {...section} />
      })}
    </View>
  )
}
