import { useEffect, useState } from 'react'
import { plainHook } from '@/core/data/queryHooks'
import StoryListView from '@/features/channels/classic/lists/StoryListView'
import FindReadHistoryByUserAliasIDQuery from '@/features/search/operations/FindReadHistoryByUserAliasIDQuery'
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { useStackNavigation } from '@/navigation/routes'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { View } from '@/uikit'

const useReadHistory = plainHook(FindReadHistoryByUserAliasIDQuery)
const withoutDate = new Set(['HIDE DATE'])

/** The stories that a signed-in reader has read last. Refetched on each return to the page. */
export function SearchHistorySection() {
  const navigation = useStackNavigation()
  const user = useFindCurrentUser()
  const userAliasID = useTrackerConsumer().userIdentity?.userAliasId
  const [searchHistoryKey, setSearchHistoryKey] = useState(0)
  useEffect(
    () => navigation.addListener('focus', () => setSearchHistoryKey(key => key + 1)),
    [navigation],
  )

  if (!user || !userAliasID) return null
  return (
    <View qaTag="section-history">
      <History key={searchHistoryKey} userAliasID={userAliasID} />
    </View>
  )
}

function History({ userAliasID }: { userAliasID: string }) {
  const { trackEvent } = useTracking()
  const navigation = useStackNavigation()
  const { data, loading, error, refetch } = useReadHistory({
    variables: { size: 3, cursor: '1', cursorType: 'PAGE', userAliasID },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  const history = data?.FindReadHistoryByUserAliasID
  const hasMore = history?.cursorInfo.hasMore

  function loadMore() {
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      card: CardTypes.STORY_LIST,
      context: { card_name: CardNames.HISTORY, card_position: 1 },
    })
    navigation.navigate('History')
  }

  return (
    <StoryListView
      title={t('common:history', 'Histori')}
      stories={history?.edges ?? []}
      loading={loading}
      error={error}
      onErrorComp={<ServerDown onRetry={refetch} />}
      showMore
      hideLoadMore={!hasMore}
      handleFetchMore={loadMore}
      variant="SMALL"
      cardConfig={withoutDate}
      cardName={CardNames.HISTORY}
      cardPositionTrack={0}
      cardType={CardTypes.STORY_LIST}
      triggerTrackScrollOnMount
    />
  )
}
