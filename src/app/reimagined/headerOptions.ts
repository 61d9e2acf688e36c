import { HeaderBackgroundView } from '@/navigation/HeaderBackgroundView'
import { HeaderLeftView } from '@/navigation/HeaderLeftView'
import { HeaderRightView } from '@/navigation/HeaderRightView'
import { HeaderTitleView } from '@/navigation/HeaderTitleView'

/** The header lies over the page, so that a cover can run up to the edge of the screen. */
export const headerOptions = {
  headerTransparent: true,
  headerTitleAlign: 'center',
  headerStyle: { elevation: 0, borderBottomWidth: 0, shadowColor: 'transparent', height: 'auto' },
  headerTitleContainerStyle: { paddingVertical: 12, marginHorizontal: 20 },
  headerLeftContainerStyle: { paddingVertical: 12 },
  headerRightContainerStyle: { paddingVertical: 12 },
  headerTitle: HeaderTitleView,
  headerLeft: HeaderLeftView,
  headerRight: HeaderRightView,
  headerBackground: HeaderBackgroundView,
} as const
