import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { TopicSectionItem } from '@/features/home/reimagined/composers/composeTopicSections'
import { useDetailTopicData } from '@/features/home/reimagined/composers/useDetailTopicData'
import { EmptyFeed } from '@/features/home/reimagined/list/EmptyFeed'
import { FeedCard } from '@/features/home/reimagined/list/FeedCard'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { FeedHeading } from '@/features/home/reimagined/list/FeedHeading'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { StoriesCarouselView } from '@/features/home/reimagined/sections/StoriesCarouselView'
import { TopicsCarouselCompartment } from '@/features/home/reimagined/sections/TopicsCarouselCompartment'
import { TopicHeaderPage } from '@/features/running-news/reimagined/TopicHeaderPage'
import { StickyBottomShareView } from '@/features/sharing/reimagined/StickyBottomShareView'
import { SummaryDetailCompartment } from '@/features/story/pages/reimagined/SummaryDetailCompartment'
import { BelowHeader } from '@/navigation/BelowHeader'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { useAutoHideBottomView } from '@/navigation/useAutoHideBottomView'
import { useCoverHeader } from '@/navigation/useCoverHeader'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Placeholder, Separator, View } from '@/uikit2'

/** The header becomes opaque while the reader scrolls past the middle of the cover. */
const cover = {
  coverAspectRatio: [1, 1],
  transition: { startPosition: 50, endPosition: 60 },
} as const

export default function TopicDetailPage() {
  const { slug } = useRouteParams<'TopicDetail'>()
  // Remounts for another topic, so that it starts at the top.
  return <TopicFeed key={slug} slug={slug} />
}

function TopicFeed({ slug }: { slug: string }) {
  const { topic, topicType, data, error, refetch, ...feed } = useDetailTopicData({ slug })
  const { updateHeaderOnScroll } = useCoverHeader(data.length > 0 ? cover : undefined)
  const { handleAutoHideScroll, autoHideToBottomStyle } = useAutoHideBottomView()
  const { bottom } = useSafeAreaInsets()
  if (data.length === 0) {
    return (
      <BelowHeader>
        <RecordFallback loading={false} error={error} onRetry={refetch} />
      </BelowHeader>
    )
  }
  return (
    <>
      <FeedListView
        data={data}
        loading={feed.loading}
        hasFailed={feed.hasFailed}
        refetch={refetch}
        fetchMore={feed.fetchMore}
        isEndless={false}
        hasSearch={false}
        insets={{ top: 0, bottom: bottom + 100 }}
        Row={TopicRow}
        Separator={TopicSeparator}
        onScroll={event => {
          updateHeaderOnScroll(event)
          handleAutoHideScroll(event)
        }}
      />
      {topic && (
        <StickyBottomShareView
          animatedStyle={autoHideToBottomStyle}
          type="TOPIC"
          slug={topic.slug}
          title={`Ikuti info terbaru terkait ${topic.name}. Baca informasi selengkapnya di sini`}
          shareSlug={`topic/${topic.slug}`}
          captionSpace="space"
          // Ordinary topics can't be shared as a picture for Instagram Stories.
          image={(topicType !== 'REGULAR' && topic.coverMedia?.externalURL) || undefined}
        />
      )}
    </>
  )
}

const TopicSeparator = ({ leadingItem, trailingItem }: FeedNeighbours<TopicSectionItem>) =>
  leadingItem.type === 'heading' ||
  trailingItem.type === 'loadmore' ||
  trailingItem.type === 'summary-compartment' ? null : (
    <Separator size="small" />
  )

function TopicRow({ item, index }: FeedRowProps<TopicSectionItem>) {
  switch (item.type) {
    case 'topic-header':
      return item.value === PLACEHOLDER ? (
        <Placeholder width="100%" ratio={[5, 7]} />
      ) : (
        <TopicHeaderPage topic={item.value} />
      )
    case 'summary-compartment':
      return (
        <SummaryDetailCompartment
          title="Rangkuman Topic"
          brief={item.value.summary}
          audio={item.value.audio}
        />
      )
    case 'heading':
      return <FeedHeading>{item.value}</FeedHeading>
    case 'stories-compartment':
      return (
        <StoriesCarouselView
          stories={item.value}
          trackingData={{ cardPosition: item.position?.cardPosition ?? 1 }}
        />
      )
    case 'topics-compartment':
      return (
        <View flexDirection="column" backgroundColorScheme="secondary">
          <TopicsCarouselCompartment
            topics={item.value}
            headerTitle="Simak berbagai topik pilihan"
          />
          <Separator size="small" />
          <View backgroundColorScheme="primary">
            <FeedEnd state="finished" />
          </View>
        </View>
      )
    case 'invariant':
      return <EmptyFeed />
    case 'loadmore':
      return <FeedEnd state={item.value} />
    default:
      return <FeedCard item={item} index={index} />
  }
}
