import { useEffect } from 'react'
import { useFindUserMenuItemsQuery } from '@/features/home/operations/FindUserMenuItemsQuery'
import { PageTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { Track } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { ArtworkStateView, Button, View } from '@/uikit'
import { onlyChannels } from '../../classic/manager/channelEntries'
import {
  HeaderManagementDraggableView,
  HeaderManagementPlaceholder,
} from '../../classic/manager/HeaderManagementDraggableView'
import { getUnsavedMenu } from '../../classic/manager/useStoreToBackend'
import { useFindAllMenuItemsQuery } from '../../operations/FindAllMenuItemsQuery'

/** The page to select and order the channels that are tabs of the classic home. */
export default function HeaderManagementPageWithTracker() {
  const dispatcher = useDispatcher()
  useEffect(() => () => dispatcher.dispatch('refetchChannelMenu'), [dispatcher])
  return (
    <Track part={{ page: PageTypes.CHANNEL_MANAGER }} dispatchOnMount>
      <HeaderManagementPage />
    </Track>
  )
}

const options = { context: { singleFetch: true }, notifyOnNetworkStatusChange: true }

function HeaderManagementPage() {
  const aliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const menu = useFindUserMenuItemsQuery({ ...options, variables: { aliasID } })
  const catalogue = useFindAllMenuItemsQuery({ ...options, variables: { page: 1, size: 20 } })
  if (menu.loading || catalogue.loading) return <HeaderManagementPlaceholder />

  const failed = [menu, catalogue].filter(({ error }) => error)
  if (failed.length > 0) {
    const retry = () => Promise.allSettled(failed.map(query => query.refetch()))
    return (
      <View flex={1} flexJustifyContent="center" padding={20}>
        <ArtworkStateView
          type="no-content"
          title="Ooops..."
          description="Terjadi kesalahan pada sistem kami, mohon muat ulang"
        >
          <View marginTop={12} width="100%">
            <Button block variant="primary" onClick={retry}>
              Muat Ulang
            </Button>
          </View>
        </ArtworkStateView>
      </View>
    )
  }

  const channels = onlyChannels(catalogue.data?.FindAllMenuItems)
  if (channels.length === 0) return null
  return (
    <HeaderManagementDraggableView
      aliasID={aliasID}
      allMenuItemsData={channels}
      userMenuData={getUnsavedMenu(aliasID) ?? onlyChannels(menu.data?.FindUserMenuItems)}
    />
  )
}
