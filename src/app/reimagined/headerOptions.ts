import { HeaderBackgroundView } from '@/navigation/HeaderBackgroundView'
import { HeaderLeftView } from '@/navigation/HeaderLeftView'
import { HeaderRightView } from '@/navigation/HeaderRightView'
import { HeaderTitleView } from '@/navigation/HeaderTitleView'

/** Both sides have space for a button, so that a long title doesn't overlap it and stays centred. */
const side = { paddingVertical: 12, minWidth: 48 } as const

/** The header is transparent and lies on top of the page, so that cover pictures reach the top of the screen. */
export const headerOptions = {
  headerTransparent: true,
  headerTitleAlign: 'center',
  headerStyle: { elevation: 0, borderBottomWidth: 0, shadowColor: 'transparent', height: 'auto' },
  headerTitleContainerStyle: { paddingVertical: 12, marginHorizontal: 8, flexShrink: 1 },
  headerLeftContainerStyle: side,
  headerRightContainerStyle: side,
  headerTitle: HeaderTitleView,
  headerLeft: HeaderLeftView,
  headerRight: HeaderRightView,
  headerBackground: HeaderBackgroundView,
} as const
