import { getUniqueEntries, upToPage, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { FeedListView } from '@/features/feed/FeedListView'
import { NewsCardView } from '@/features/feed/NewsCardView'
import FindReadHistoryByUserAliasIDQuery from '@/features/search/operations/FindReadHistoryByUserAliasIDQuery'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { View } from '@/uikit'

/** The stories that have been read on this phone, with or without a login. */
export default function HistoryPage() {
  return (
    <Track part={{ page: PageTypes.HISTORY }} dispatchOnMount>
      <History />
    </Track>
  )
}

function History() {
  const { trackEvent } = useTracking()
  const userAliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const history = usePagedFeed(FindReadHistoryByUserAliasIDQuery, {
    variables: { size: 10, cursorType: 'PAGE', cursor: '1', userAliasID },
    getPage: data => data.FindReadHistoryByUserAliasID,
    getNextCursor: upToPage(5),
    onNextPage: () =>
      trackEvent({
        name: EventTypes.AUTO_LOAD_MORE,
        card: CardTypes.STORY_LIST,
        context: { card_position: 1, card_name: CardNames.REGULAR_STORY },
      }),
  })

  return (
    <FeedListView
      listKey="homefeed"
      feed={history}
      elements={getUniqueEntries(history.entries).map(({ entry, index }) => (
        <NewsCardView
          key={`story-${entry.id}`}
          qaTag={`news-card-${index}`}
          variant="REGULAR"
          story={entry}
          showSeparator
          trackingData={{
            cardIndex: 0,
            objectIndex: index,
            cardType: CardTypes.STORY_LIST,
            cardName: CardNames.REGULAR_STORY,
          }}
        />
      ))}
      placeholder={
        <View paddingTop={10}>
          <DefaultPlaceholder />
        </View>
      }
      emptyComponent={
        <InvariantView
          type="not-found-page"
          title={t('common:error.code-404-history.content', 'Belum ada histori saat ini')}
        />
      }
    />
  )
}
