import { createPathConfigForStaticNavigation } from '@react-navigation/native'
import type { PathOptions } from '@/features/account/onboarding/getStateFromPath'
import { RootStack } from './RootStack'

/** The patterns of all screens, with the screen that lies below whatever a link opens. */
export const pathOptions = (initialRouteName: 'Tab' | 'ChannelOnboarding'): PathOptions => ({
  initialRouteName,
  screens: createPathConfigForStaticNavigation(RootStack, { initialRouteName }) ?? {},
})
