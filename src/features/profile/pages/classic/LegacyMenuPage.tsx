import { useState } from 'react'
import { FlatList } from 'react-native'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import { commonEntries, composeChannelEntry } from '@/features/profile/menu/menuEntries'
import { createRowReporter } from '@/features/profile/menu/menuEvents'
import { BannerSpacer } from '@/shell/alerts/first'
import { AppVersionInfo } from '@/shell/updates/AppVersionInfo'
import { PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { View } from '@/uikit'
import { ABOUT_TITLE, AboutLorvantaMenu } from './menu/AboutLorvantaMenu'
import type { LegacyMenuItem } from './menu/LegacyMenuItem'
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
  const [reportRows] = useState(() => createRowReporter(trackEvent, (item: LegacyMenuItem) => item))
  const { profileMenus, logoutMenu } = useGetProfileMenuItems()
  const general = useGetGeneralMenuItems()
  const channels = useGetChannelsMenuItems()
  const rows = [...profileMenus, ...general, ...channels, commonEntries.howToWrite, about]
  return (
    <FlatList
      // Remounts after a login or a logout, so that the menu starts at its top.
      key={logoutMenu ? 'member' : 'guest'}
      data={logoutMenu ? [...rows, logoutMenu] : rows}
      keyExtractor={({ name, to = '' }) => name + to}
      renderItem={({ item }) => <MenuItemComponent menu={item} />}
      initialNumToRender={20}
      onViewableItemsChanged={reportRows}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={BannerSpacer}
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
  return (data?.FindAllChannels ?? []).map((channel, index, channels) => ({
    ...composeChannelEntry(channel),
    qaTag: channel.name ?? '',
    showSeparator: index === channels.length - 1,
  }))
}

const about: LegacyMenuItem = { name: ABOUT_TITLE, element: <AboutLorvantaMenu /> }
