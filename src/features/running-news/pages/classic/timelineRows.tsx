import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes, StoryTypes } from '@/tracking/constants'
import { getTrackedSortType } from '@/tracking/getTrackedSortType'
import { type ScrollTrackHistory, ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import {
  FormInputSelect,
  Heading,
  RunningNewsCard,
  RunningNewsContentDataBuilder,
  View,
} from '@/uikit'
import type { ThreadOrder } from '../useThread'
import type { ThreadEntry } from './chooseCardMedia'
import { EntryCard } from './EntryCard'

/** `FeedListView` passes `index` to each row, and reads `flashListItemType` from it. */
interface RowProps {
  index?: number
  flashListItemType?: string
  history: ScrollTrackHistory
  order: ThreadOrder
}

interface HeadingProps extends RowProps {
  /** Undefined while it is loading. */
  count?: number
  onChange: (order: ThreadOrder) => void
}

/** The heading of the timeline, with the number of entries and the choice of their order. */
export function TimelineHeading({ count, order, onChange, history }: HeadingProps) {
  const context = { card_name: CardNames.SORTING, sort_type: getTrackedSortType(order) }
  const { trackEvent } = useTracking({ context })
  const selectOrder = (newOrder: ThreadOrder) => {
    onChange(newOrder)
    trackEvent({
      name: EventTypes.CLICK_SUBMIT_DROPDOWN_ITEM,
      context: { sort_type: getTrackedSortType(newOrder) },
    })
  }
  const selector = (
    <ScrollTracking
      id="running-news-sort"
      index={0}
      scrollType={EventTypes.VIEW_DROPDOWN_ITEM}
      context={context}
      scrollTrackHistory={history}
    >
      <View width={150} marginBottom={4} qaTag="collection-sorting">
        <FormInputSelect<ThreadOrder>
          options={[
            { value: 'PUBLISHED_AT_DESC', label: t('common:newest', 'Terbaru') },
            { value: 'PUBLISHED_AT_ASC', label: t('common:oldest', 'Terlama') },
          ]}
          value={order}
          onClick={() => trackEvent({ name: EventTypes.CLICK_DROPDOWN_ITEM })}
          onChange={selectOrder}
        />
      </View>
    </ScrollTracking>
  )
  return (
    <View backgroundColor="darkBlue60">
      <View backgroundColorScheme="primary" paddingTop={32} paddingX={20} style={sheet}>
        <Heading variant="red" rightElement={selector} placeholder={count === undefined}>
          {t('collection:count.content.list', {
            count: count ?? 0,
            defaultValue: '{{count}} Konten',
          })}
        </Heading>
      </View>
    </View>
  )
}

const sheet = { borderTopLeftRadius: 16, borderTopRightRadius: 16 }

interface EntryProps extends RowProps {
  entry: ThreadEntry
  /** The index among the entries, from 0. */
  entryIndex: number
  collectionSlug: string
}

export function TimelineEntry({
  entry,
  entryIndex,
  index,
  order,
  history,
  collectionSlug,
}: EntryProps) {
  const { trackEvent } = useTracking()
  const context = {
    object_position: entryIndex + 1,
    story_id: entry.id,
    story_type:
      entry.__typename === 'QuickStory' ? StoryTypes.QUICK_POST : StoryTypes.BREAKING_NEWS,
    card_name: CardNames.BREAKING_NEWS_STORY,
    sort_type: getTrackedSortType(order),
  }
  return (
    <ScrollTracking
      id={`${entry.id}running_news_story`}
      index={index}
      context={context}
      scrollTrackHistory={history}
    >
      <EntryCard
        entry={entry}
        collectionSlug={collectionSlug}
        qaTag={`running-news-card-${entryIndex}`}
        onOpen={() => trackEvent({ name: EventTypes.CLICK_READ_STORY, context })}
        mediaContext={context}
        shareContext={context}
        footer={{
          card: CardTypes.STORY_LIST,
          context: { ...context, source: entry.collection?.id },
          disableComment: true,
          disableLike: true,
        }}
      />
    </ScrollTracking>
  )
}

const loadingContent = RunningNewsContentDataBuilder()
  .addConfig('PLACEHOLDER')
  .addConfig('HIDE READ MORE')

export const TimelinePlaceholder = () => <RunningNewsCard content={loadingContent} />
