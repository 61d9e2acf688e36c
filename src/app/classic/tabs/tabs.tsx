import type { Translate } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Text } from '@/uikit'

/** The tracking event for a press on each tab, and the name of the tab's page in events. */
export const eventClickBottomNav: Record<string, { event: string; page: string }> = {
  Home: { event: EventTypes.CLICK_HOME, page: PageTypes.HOME },
  Newest: { event: EventTypes.CLICK_NEWEST, page: PageTypes.NEWEST },
  CollectionCatalogue: {
    event: EventTypes.CLICK_COLLECTION_CATALOGUE,
    page: PageTypes.COLLECTION_CATALOGUE,
  },
  InstantDetailVideoStory: {
    event: EventTypes.CLICK_VIDEO_STORY,
    page: PageTypes.DETAIL_VIDEO_STORY,
  },
  Menu: { event: EventTypes.CLICK_MENU, page: PageTypes.MENU },
}

export const iconNameRouteMap: Record<string, string> = {
  Home: 'ic-home',
  Newest: 'ic-clock',
  CollectionCatalogue: 'ic-lplus',
  InstantDetailVideoStory: 'tv',
  Menu: 'ic-menu',
}

export function getLabelText(routeName: string, t: Translate): string {
  switch (routeName) {
    case 'Home':
      return t('common:home', 'Beranda')
    case 'Newest':
      return t('common:newest', 'Terbaru')
    case 'CollectionCatalogue':
      return t('common:lplus', 'lorvantaPLUS')
    case 'InstantDetailVideoStory':
      return 'Video Story'
    case 'Menu':
      return t('common:menu', 'Menu')
    default:
      return ''
  }
}

export const getLabelName =
  (routeName: string, t: Translate) =>
  ({ color }: { color: string }) => (
    // The navigator's tab bar has a fixed height, which is too small for larger letters.
    <Text allowFontScaling={false} size="xmicro" textAlign="center" style={{ color }}>
      {getLabelText(routeName, t)}
    </Text>
  )
