import { useState } from 'react'
import { FlatList } from 'react-native'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import { AppVersionInfo } from '@/shell/updates/AppVersionInfo'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { View } from '@/uikit'
import { ABOUT_TITLE, AboutLorvantaMenu } from './menu/AboutLorvantaMenu'
import { createRowReporter, type LegacyMenuItem } from './menu/LegacyMenuItem'
import { MenuItemComponent } from './menu/MenuItemComponent'
import { useGetGeneralMenuItems } from './menu/useGetGeneralMenuItems'
import { useGetProfileMenuItems } from './menu/useGetProfileMenuItems'

export default function LegacyMenuPage() {
  return (
    <Track part={{ page: PageTypes.MENU }} dispatchOnMount>
      <MenuList />
    </Track>
  )
}

function MenuList() {
  const { trackEvent } = useTracking()
  const [reportRows] = useState(() => createRowReporter(trackEvent))
  const { profileMenus, logoutMenu } = useGetProfileMenuItems()
  const general = useGetGeneralMenuItems()
  const channels = useGetChannelsMenuItems()
  const rows = [...profileMenus, ...general, ...channels, howToWrite, about]
  return (
    <FlatList
      // Another reader's menu begins at its top.
      key={logoutMenu ? 'member' : 'guest'}
      data={logoutMenu ? [...rows, logoutMenu] : rows}
      keyExtractor={({ name, path = '' }) => name + path}
      renderItem={({ item }) => <MenuItemComponent menu={item} />}
      initialNumToRender={20}
      onViewableItemsChanged={reportRows}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={
        <View padding={20}>
          <AppVersionInfo />
        </View>
      }
    />
  )
}

function useGetChannelsMenuItems(): LegacyMenuItem[] {
  const { data } = useFindAllChannelsQuery({ context: { persistedQuery: true } })
  return (data?.FindAllChannels ?? []).map(({ id, name, slug }, index, channels) => ({
    qaTag: name ?? '',
    name: name ?? '',
    path: `/channel/${slug}`,
    trackingData: { click: EventTypes.CLICK_CHANNEL, context: { additional_info: id } },
    showSeparator: index === channels.length - 1,
  }))
}

const howToWrite: LegacyMenuItem = {
  qaTag: 'nb-how-to-write',
  name: 'Cara Menulis di lorvanta',
  path: '/kolaborasi/cara-sukses-menulis-di-lorvanta-1vCuZrrTxYy',
  trackingData: { click: EventTypes.CLICK_INFORMASI_MENULIS },
}

const about: LegacyMenuItem = { name: ABOUT_TITLE, element: <AboutLorvantaMenu /> }
