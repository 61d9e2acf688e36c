import { getUniqueEntries, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import type { CardStory } from '@/core/records/cardRecords'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { FeedListView } from '@/features/feed/FeedListView'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { InvariantView } from '@/shell/InvariantView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Heading, Separator, Text, View } from '@/uikit'
import FindAllStoriesAroundQuery from '../../operations/FindAllStoriesAroundQuery'
import FindAllStoriesByProvinceQuery from '../../operations/FindAllStoriesByProvinceQuery'
import { AROUND } from './sections'
import { type Position, useStablePosition } from './useStablePosition'

export function KabarDaerahAround({ filter: latest }: { filter: Position }) {
  const filter = useStablePosition(latest)
  const feed = usePagedFeed(FindAllStoriesAroundQuery, {
    ...useFeedOptions(AROUND),
    variables: { filter, cursor: '1' },
    getPage: data => data.FindAllStoriesAround,
  })
  return <KabarDaerahStoryList currentSection={AROUND} feed={feed} />
}

export function KabarDaerahProvince({ currentSection }: { currentSection: string }) {
  const feed = usePagedFeed(FindAllStoriesByProvinceQuery, {
    ...useFeedOptions(currentSection),
    variables: { province: currentSection, cursor: '1' },
    getPage: data => data.FindAllStoriesByProvince,
  })
  return <KabarDaerahStoryList currentSection={currentSection} feed={feed} />
}

function useFeedOptions(tab: string) {
  const context = { card_name: CardNames.REGULAR_STORY, tab }
  const { trackEvent } = useTracking({ card: CardTypes.STORY_LIST, context })
  return {
    onNextPage: () => trackEvent({ name: EventTypes.AUTO_LOAD_MORE }),
  }
}

interface ListProps {
  currentSection: string
  feed: Omit<ReturnType<typeof usePagedFeed>, 'entries'> & { entries: CardStory[] }
}

function KabarDaerahStoryList({ currentSection, feed }: ListProps) {
  const header = <FeedHeader isAround={currentSection === AROUND} />
  return (
    <FeedListView
      listKey="kabarDaerah"
      feed={feed}
      hideSeparator
      headerComponent={header}
      placeholder={<DefaultPlaceholder cardVariant="REGULAR" headerComponent={header} />}
      elements={getUniqueEntries(feed.entries).map(({ entry, index }) => (
        <NewsCardView
          key={entry.id}
          qaTag={`news-card-${index}`}
          variant="REGULAR"
          story={entry}
          showSeparator
          trackingData={{
            tab: currentSection,
            objectIndex: index,
            cardType: CardTypes.STORY_LIST,
            cardName: CardNames.REGULAR_STORY,
          }}
        />
      ))}
      emptyComponent={
        <View padding={20}>
          <InvariantView type="no-story-found" />
        </View>
      }
      additionalFooterComponent={
        feed.hasMore || feed.entries.length === 0 ? undefined : (
          <LoadMoreButton hasMore={false} style={{ marginVertical: 12 }} />
        )
      }
    />
  )
}

const FeedHeader = ({ isAround }: { isAround: boolean }) => (
  <>
    <View paddingX={20} paddingTop={isAround ? 12 : 0}>
      {isAround && (
        <Text size="small" colorScheme="secondary">
          Konten di sekitar lokasi kamu
        </Text>
      )}
      <Heading variant="red">Feed</Heading>
    </View>
    <Separator />
  </>
)
