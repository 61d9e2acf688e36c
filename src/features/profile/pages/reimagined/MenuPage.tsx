import { useHeaderHeight } from '@react-navigation/elements'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useState } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { FeedListView } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { HeaderBackgroundView } from '@/navigation/HeaderBackgroundView'
import { BannerSpacer } from '@/shell/alerts/first'
import { ServerDown } from '@/shell/ServerDown'
import { EventTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { Separator } from '@/uikit2'
import type { MenuSectionItem } from '../../menu/MenuSectionItem'
import { createRowReporter } from '../../menu/menuEvents'
import { AboutLorvantaMenuView } from '../../reimagined/menu/AboutLorvantaMenuView'
import { AppVersionInfo } from '../../reimagined/menu/AppVersionInfo'
import { CreateStoryButton } from '../../reimagined/menu/CreateStoryButton'
import { LoginAvatarHeader } from '../../reimagined/menu/LoginAvatarHeader'
import { MenuView } from '../../reimagined/menu/MenuView'
import { useComposeMenuSectionItem } from '../../reimagined/menu/useComposeMenuSectionItem'

export default function MenuPage() {
  return (
    <Track part={{ page: PageTypes.MENU }} dispatchOnMount>
      <MenuList />
    </Track>
  )
}

function MenuList() {
  const { sectionsData, loading, hasFailed, refetch } = useComposeMenuSectionItem()
  const { trackEvent } = useTracking()
  const [reportRows] = useState(() => createRowReporter(trackEvent, entryOf))
  const setScrollOffset = useFadingHeader()
  useFocusEffect(
    useCallback(
      () => trackEvent({ name: EventTypes.PAGE_VIEW, page: PageTypes.MENU }),
      [trackEvent],
    ),
  )
  if (hasFailed) return <ServerDown loading={loading} onRetry={refetch} />
  return (
    <FeedListView
      // Remounts after a login or a logout, so that the menu starts at its top.
      key={sectionsData[0].type}
      data={sectionsData}
      loading={loading}
      refetch={refetch}
      Row={MenuRow}
      ListHeaderComponent={BannerSpacer}
      onViewableItemsChanged={reportRows}
      onScroll={({ nativeEvent }) => setScrollOffset(nativeEvent.contentOffset.y)}
    />
  )
}

const entryOf = (item: MenuSectionItem) =>
  item.type === 'menu-section-item' ? item.value : undefined

/** Fades the background of the navigation header by the scroll offset. */
function useFadingHeader() {
  const navigation = useNavigation()
  const offset = useSharedValue(-useHeaderHeight())
  useLayoutEffect(() => {
    const animatedConfig = {
      value: offset,
      input: [1000, 1500, 2500, 3000],
      output: [0, 1, 1, 0] as const,
    }
    navigation.setOptions({
      headerBackground: (props: object) => HeaderBackgroundView({ ...props, animatedConfig }),
    })
  }, [navigation, offset])
  return (y: number) => offset.set(y)
}

function MenuRow({ item }: FeedRowProps<MenuSectionItem>) {
  switch (item.type) {
    case 'profile-menu-section-item':
      return <LoginAvatarHeader currentUser={item.value} />
    case 'create-story-button-section-item':
      return <CreateStoryButton />
    case 'menu-section-item':
      return <MenuView {...item.value} />
    case 'menu-separator':
      return <Separator size="hairline" />
    case 'about-lorvanta-menu-head-section-item':
      return <AboutLorvantaMenuView {...item.value} />
    case 'app-version-info-section-item':
      return <AppVersionInfo />
  }
}
