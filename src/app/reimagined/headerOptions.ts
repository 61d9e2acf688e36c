import { HeaderBackgroundView } from '@/navigation/HeaderBackgroundView'
import { HeaderLeftView } from '@/navigation/HeaderLeftView'
import { HeaderRightView } from '@/navigation/HeaderRightView'
import { HeaderTitleView } from '@/navigation/HeaderTitleView'

/** Room for a button on either side, so that a long title ends before it and stays in the middle. */
const side = { paddingVertical: 12, minWidth: 48 } as const

/** The header lies over the page, so that a cover can run up to the edge of the screen. */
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
