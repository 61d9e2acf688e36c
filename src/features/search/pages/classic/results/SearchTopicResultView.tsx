import { getUniqueEntries, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import type { Topic } from '@/core/data/types'
import SearchAllTopicsV2Query from '@/features/search/operations/SearchAllTopicsV2Query'
import { CardNames, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Separator, View } from '@/uikit'
import {
  autoLoadMore,
  firstPage,
  PlaceholderRows,
  ResultList,
  renderInvariantView,
} from './ResultList'
import { TopicListItem, TopicListItemView } from './TopicListItem'

export function SearchTopicResultView({ keyword }: { keyword: string }) {
  const { trackEvent, Track } = useTracking({ context: { card_name: CardNames.TOPIC_RESULT } })
  const feed = usePagedFeed(SearchAllTopicsV2Query, {
    variables: firstPage(keyword, 10),
    fetchPolicy: 'network-only',
    getPage: data => data.SearchAllTopicsV2,
    onNextPage: () => trackEvent(autoLoadMore),
  })
  return (
    <Track>
      <ResultList
        feed={feed}
        elements={getUniqueEntries(feed.entries).map(({ entry: topic, index }) => (
          <TopicRow key={topic.id} topic={topic} index={index} />
        ))}
        placeholder={<PlaceholderRows row={<TopicListItem placeholder />} />}
        emptyComponent={renderInvariantView('topic-notfound', 'Topik', 'topik', 'no-topic')}
      />
    </Track>
  )
}

function TopicRow({ topic, index }: { topic: Topic; index: number }) {
  const premium = topic.isPremium ? 'yes' : 'no'
  const { trackEvent } = useTracking({
    context: {
      card_position: 1,
      object_position: index + 1,
      additional_info: topic.id,
      premium_info: premium,
    },
  })
  const trackClick = () =>
    trackEvent({ name: EventTypes.CLICK_TOPIC, context: { premium_topic: premium } })
  return (
    <View qaTag={`topic-list-item-${index}`} marginX={12} paddingTop={8}>
      <TopicListItemView topic={topic} onNavigateTo={trackClick} />
      <Separator marginTop={8} />
    </View>
  )
}
