import { type PagedList, usePagedList } from '@/core/data/paging/usePagedList'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllCampaignsVariables } from '@/core/data/types'
import { getStoryPath } from '@/core/records/cardRecords'
import { InvariantView } from '@/shell/InvariantView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { CardNames, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { FlatListViewObserver } from '@/tracking/observers/FlatListViewObserver'
import { Icon, ListItem, Separator, Text, Thumbnail, useUikit, View } from '@/uikit'
import FindAllCampaignsQuery from '../operations/FindAllCampaignsQuery'
import {
  type Campaign,
  type CampaignRow,
  type CampaignStatus,
  composeCampaignRows,
} from './campaigns/campaignRows'
import { useSeenRows } from './useSeenRows'

/** The tracking event for seeing a campaign is sent as soon as its row is fully visible. */
const viewabilityConfig = { viewAreaCoveragePercentThreshold: 100, minimumViewTime: 0 }

/** The writing contests. An active one leads to its leaderboard, a past one to its story. */
export default function UserCampaignPage() {
  const { trackEvent } = useTracking({ page: PageTypes.USER_CAMPAIGN }, { dispatchOnMount: true })
  const active = useCampaigns({ section: 'ACTIVE', cursor: '1', sortType: 'ENDS_AT_ASC' })
  const past = useCampaigns({ section: 'NONACTIVE', cursor: '1', sortType: 'ENDS_AT_DESC' })
  const loading = active.loading || past.loading
  const refresh = () => Promise.allSettled([active.refetch(), past.refetch()])

  const track = (name: string, row: CampaignRow & { type: 'campaign' }) =>
    trackEvent({
      name,
      context: {
        card_name: CardNames.CAMPAIGN_LIST,
        object_position: row.position,
        campaign_id: row.campaign.id,
        campaign_status: row.status,
      },
    })
  const seenRows = useSeenRows<CampaignRow>(row =>
    row.type === 'campaign'
      ? { key: row.id, send: () => track(EventTypes.SCROLL_VIEW_CAMPAIGN, row) }
      : undefined,
  )

  const renderRow = ({ item: row }: { item: CampaignRow }) => {
    switch (row.type) {
      case 'banner':
        return <Banner />
      case 'header':
        return <SectionHeader status={row.status} list={row.status === 'active' ? active : past} />
      case 'campaign': {
        const { id, title, story } = row.campaign
        const storyPath = story ? getStoryPath(story) : undefined
        return (
          <ListItem
            data={{ title: title ?? '' }}
            to={row.status === 'active' ? `/user-campaign/${id}` : storyPath}
            onPress={() => track(EventTypes.CLICK_CAMPAIGN, row)}
            rightAddon={<Icon name="chevron-next" size="small" tintColor="primary" />}
          />
        )
      }
      case 'load-more':
        return (
          <LoadMoreButton
            separator
            hasMore={active.cursorInfo?.hasMore ?? false}
            loading={active.loading}
            onClick={active.fetchMore}
          />
        )
    }
  }

  return (
    <FlatListViewObserver
      data={composeCampaignRows(active, past)}
      keyExtractor={({ id }) => id}
      renderItem={renderRow}
      ListEmptyComponent={
        active.hasFailed ? (
          <ServerDown loading={loading} onRetry={refresh} />
        ) : (
          <InvariantView type="not-found-page" title="Maaf belum ada campaign" />
        )
      }
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      contentContainerStyle={{ paddingBottom: 24 }}
      showsVerticalScrollIndicator={false}
      refreshing={loading}
      onRefresh={refresh}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={seenRows.onViewableItemsChanged}
    />
  )
}

const useFindAllCampaigns = plainHook(FindAllCampaignsQuery)

function useCampaigns(variables: FindAllCampaignsVariables) {
  const context = { persistedQuery: true, cacheTtl: 60 }
  const source = useFindAllCampaigns({
    variables,
    context,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  return usePagedList(source, 'FindAllCampaigns')
}

function Banner() {
  const { toCDN, getUrl } = useUikit()
  return (
    <View flexAlignItems="center" paddingX={20} paddingTop={8} style={{ gap: 16 }}>
      <Thumbnail
        src={toCDN(getUrl('assets/logos/leaderboard.png'), 'best', 200, [1, 1])}
        variant="square"
        size={200}
        backgroundColor="transparent"
      />
      <Text>
        Tap salah satu campaign yang sedang aktif untuk melihat peringkat penulis di halaman
        tersebut. Ayo ikuti disetiap campaignnya dan dapatkan hadiahnya.
      </Text>
    </View>
  )
}

const sectionTexts = {
  active: { title: 'Campaign Aktif', emptyText: 'Maaf belum ada campaign aktif' },
  non_active: { title: 'Campaign Non Aktif', emptyText: 'Maaf belum ada campaign nonaktif' },
}

/** A section's title, and below it the loading, failed or empty state if there is no campaign. */
function SectionHeader({ status, list }: { status: CampaignStatus; list: PagedList<Campaign> }) {
  const { title, emptyText } = sectionTexts[status]
  const renderEmptySection = () => {
    if (list.hasFailed) return <ServerDown loading={list.loading} onRetry={list.refetch} />
    if (list.loading) return <Text textAlign="center">{`${t('common:load', 'Memuat')}...`}</Text>
    return <InvariantView type="not-found-page" title={emptyText} />
  }
  return (
    <>
      <View paddingX={20} paddingTop={24} paddingBottom={12}>
        <Text accessibilityRole="header" size="large" fontWeight="bold">
          {title}
        </Text>
      </View>
      <Separator />
      {list.edges.length === 0 && <View padding={20}>{renderEmptySection()}</View>}
    </>
  )
}
