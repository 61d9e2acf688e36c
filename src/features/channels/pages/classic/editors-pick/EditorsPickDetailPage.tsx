import { useLayoutEffect, useRef } from 'react'
import type { ViewToken } from 'react-native'
import type { StoryMicro } from '@/core/data/types'
import { StickyShareButton } from '@/features/sharing/slider/StickyShareButton'
import { RetryButton } from '@/shell/RetryButton'
import { ServerDown } from '@/shell/ServerDown'
import { getTrackedSortType } from '@/tracking/getTrackedSortType'
import { SectionListViewObserver } from '@/tracking/observers/SectionListViewObserver'
import {
  ArtworkStateView,
  FormInputSelect,
  formatDate,
  Heading,
  SummaryTopicCard,
  SummaryTopicCardVariant,
  View,
} from '@/uikit'
import { HeaderPage } from './HeaderPage'
import { SimpleAudioPlayerCardView } from './SimpleAudioPlayerCardView'
import type { DateSection } from './storiesDataReducer'
import type { TimelineOrder } from './timelineRequests'
import { DayFooter, DayStory, HeaderSectionComponent, Spinner } from './timelineRows'
import {
  CONTENT_TAB,
  type EditorsPickProps,
  tabValue,
  useGetEditorsPickTopicDetailData,
} from './useGetEditorsPickTopicDetailData'
import { useGetEditorsPickTracker } from './useGetEditorsPickTracker'

type Row = StoryMicro | 'AUDIO_STORY' | 'SUMMARY'

interface Section {
  key: string
  data: Row[]
  /** Undefined on the summary's tab. */
  day?: DateSection
}

type Page = ReturnType<typeof useGetEditorsPickTopicDetailData>

/** The page of an editors' pick, with a tab for its summary and one for its stories by day. */
export function EditorsPickDetailPage({ topic, refetchTopic }: EditorsPickProps) {
  const page = useGetEditorsPickTopicDetailData({ topic, refetchTopic })
  const { tabIndex, sortType, audioItem } = page
  const tracker = useGetEditorsPickTracker(tabIndex, sortType)
  const trackingData = { context: { tab: tabValue[tabIndex] } }
  const image = topic.coverMedia?.externalURL ?? ''

  // `SectionList` doesn't accept a new `onViewableItemsChanged` after it has mounted, so `trackViewable` reads the
  // latest tracker from this ref.
  const latestTracker = useRef(tracker)
  useLayoutEffect(() => {
    latestTracker.current = tracker
  })
  const trackViewable = ({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => {
    for (const { item, index, section } of viewableItems) {
      // A section's header and footer have no index.
      if (index === null || item === 'AUDIO_STORY') continue
      if (item === 'SUMMARY') latestTracker.current.trackScrollViewSummary()
      else latestTracker.current.trackScrollViewStory(item, index, section?.day?.index ?? 0)
    }
  }

  const renderRow = ({ item, index, section }: { item: Row; index: number; section: Section }) => {
    if (item === 'SUMMARY') {
      return <Summary text={page.summary} updatedAt={topic.publishedSummary?.updatedAt} />
    }
    if (item === 'AUDIO_STORY') {
      return (
        <View marginX={20} marginTop={20}>
          {audioItem && <SimpleAudioPlayerCardView {...{ index, audioItem, trackingData }} />}
        </View>
      )
    }
    return (
      <DayStory
        story={item}
        index={index}
        dateGroupIndex={section.day?.index ?? 0}
        sortType={getTrackedSortType(sortType)}
      />
    )
  }

  return (
    <>
      <SectionListViewObserver<Row, Section>
        sections={composeSections(page)}
        keyExtractor={row => (typeof row === 'string' ? row : `STORIES-${row.id}`)}
        renderItem={renderRow}
        renderSectionHeader={({ section: { day } }) =>
          day?.storyCount && day.date ? (
            <HeaderSectionComponent
              day={day}
              toggleExpand={() => {
                tracker.trackClickExpandableButton(!day.isExpanded)
                page.onToggleExpandButton(day)
              }}
            />
          ) : null
        }
        renderSectionFooter={({ section: { day } }) =>
          day ? (
            <DayFooter
              day={day}
              onLoadMore={() => {
                tracker.trackLoadMoreStory()
                void page.onLoadMoreStories(day)
              }}
            />
          ) : null
        }
        stickySectionHeadersEnabled
        ListHeaderComponent={
          <HeaderPage
            title={topic.name ?? ''}
            image={image}
            activeTabIndex={tabIndex}
            onChangeTab={page.onChangeTab}
            hideTabButton={!page.summary}
          >
            {tabIndex === CONTENT_TAB && !page.isEmpty && (
              <ContentHeading count={topic.storyCount ?? 0} page={page} />
            )}
          </HeaderPage>
        }
        // Without this space the share bar would cover the end of the list.
        ListFooterComponent={
          <View paddingBottom={120}>
            <ListEnd page={page} />
          </View>
        }
        onEndReached={() => {
          if (page.isLoading || page.hasFailed || !page.hasMoreDates) return
          tracker.trackAutoLoadMore()
          void page.onLoadMorePublishedDate()
        }}
        refreshing={page.refreshing}
        onRefresh={page.onRefresh}
        viewabilityConfig={{ itemVisiblePercentThreshold: 100 }}
        onViewableItemsChanged={trackViewable}
        showsVerticalScrollIndicator={false}
      />
      <StickyShareButton
        description="Bagikan Topik"
        type="TOPIC"
        slug={topic.slug}
        title={topic.name ?? ''}
        shareSlug={`topic/${topic.slug}`}
        captionSpace="double_new_line"
        urlShareSpace="space"
        image={image}
        trackingData={{ context: { ...trackingData.context, card_name: null } }}
      />
    </>
  )
}

function composeSections({ tabIndex, storiesData, audioItem }: Page): Section[] {
  if (tabIndex === CONTENT_TAB) {
    return storiesData.map(day => ({ key: day.key, day, data: day.isExpanded ? day.data : [] }))
  }
  return [{ key: 'summary', data: audioItem ? ['AUDIO_STORY', 'SUMMARY'] : ['SUMMARY'] }]
}

const sortOptions: { value: TimelineOrder; label: string }[] = [
  { value: 'PUBLISHED_AT_DESC', label: 'Terbaru' },
  { value: 'PUBLISHED_AT_ASC', label: 'Terlama' },
]

const ContentHeading = ({ count, page }: { count: number; page: Page }) => (
  <Heading
    qaTag="editors-pick-total-content"
    hexColor="#04A4A4"
    placeholder={page.isLoading && page.storiesData.length === 0}
    rightElement={
      <View width={155} qaTag="editors-pick-sort-type">
        <FormInputSelect
          options={sortOptions}
          value={page.sortType}
          onChange={order => page.onChangeSortType(order)}
        />
      </View>
    }
  >
    {`${count} Konten`}
  </Heading>
)

const Summary = ({ text, updatedAt }: { text: string; updatedAt?: string | null }) => (
  <View marginX={20} marginTop={20}>
    <SummaryTopicCard
      variant={SummaryTopicCardVariant.REGULAR}
      description={text}
      createdDate={formatDate(updatedAt ?? new Date(), 'dd MMM yyyy, H:mm', {
        withTimeZoneSuffix: true,
        withoutDistance: true,
      })}
    />
  </View>
)

function ListEnd({ page }: { page: Page }) {
  const hasDays = page.storiesData.length > 0
  if (page.tabIndex !== CONTENT_TAB) return null
  if (page.isLoading) return <Spinner />
  if (page.hasFailed && !hasDays) return <ServerDown onRetry={page.onLoadMorePublishedDate} />
  if (page.hasFailed) {
    return (
      <View flexAlignItems="center" paddingTop={16}>
        <RetryButton onRetry={page.onLoadMorePublishedDate} />
      </View>
    )
  }
  if (hasDays) return null
  return (
    <View marginX={20} marginTop={-20}>
      <ArtworkStateView
        type="no-content"
        title="Oops! Belum ada konten di topik ini"
        description="Yuk, jelajahi topik lain dulu sambil menunggu update terbarunya!"
      />
    </View>
  )
}
