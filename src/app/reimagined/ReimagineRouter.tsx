import type { NavigationState } from '@react-navigation/native'
import { use } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { endOnboardingAtTabs } from '@/features/account/onboarding/onboardingRoutes'
import { TNCProvider } from '@/features/account/terms/TNCProvider'
import { VerifyPublisherMember } from '@/features/account/terms/VerifyPublisherMember'
import { AudioPlayerContextProvider } from '@/features/media/audio/AudioPlayerContextProvider'
import { SnapContextProvider } from '@/features/media/reimagined/snaps/SnapContextProvider'
import { BottomSheetProvider } from '@/navigation/BottomSheetProvider'
import { navigationStateEmitter } from '@/navigation/navigationStateEmitter'
import { links } from '@/platform/links'
import { overTheAir } from '@/platform/overTheAir'
import { splash } from '@/platform/splash'
import { DarkModeContext } from '@/shell/darkMode/DarkModeContext'
import { TrackingRoot } from '@/tracking/layer'
import { TooltipProvider } from '@/uikit'
import { colors, useTheme } from '@/uikit2'
import { NavigationBarColor } from '../NavigationBarColor'
import { Nested } from '../Nested'
import { type NavigationRootProps, sendEvent } from '../navigationRootProps'
import { getAddress } from './addresses'
import { pathOptions } from './pathOptions'
import Route from './Route'

const { navigationRef } = RouteNavigationService
const options = pathOptions('Tab')

/** The default interface. */
export default function ReimagineRouter({ setRouteHistory, ...history }: NavigationRootProps) {
  const { scheme, type } = useTheme()
  const { setCurrentPageName } = use(DarkModeContext)

  const report = (state?: NavigationState) => {
    if (!state) return
    const currentPath = getAddress(state, options)
    const currentRoute = state.routes[state.index]
    const nested = currentRoute.state
    const pageName = nested?.routes[nested.index ?? 0]?.name ?? currentRoute.name
    setRouteHistory(state, currentPath)
    setCurrentPageName(pageName)
    navigationStateEmitter.emit({ state, currentPath, currentRoute, pageName })
    endOnboardingAtTabs(state)
  }

  const showFirstScreen = () => {
    splash.hide({ fade: true })
    overTheAir.notifyAppReady()
    links.forgetInitialURL()
    report(navigationRef.getRootState())
  }

  return (
    <Nested
      around={[
        <NavigationBarColor
          key="system bar"
          color={colors[scheme.backgroundPrimary]}
          isLight={type === 'light'}
        />,
        <TrackingRoot key="events" send={sendEvent(history)} />,
        <VerifyPublisherMember key="invitations" navigation={navigationRef} />,
        <BottomSheetProvider key="sheet" />,
        <TooltipProvider key="tooltips" />,
        <TNCProvider key="terms" />,
        <AudioPlayerContextProvider key="audio" />,
        <SnapContextProvider key="snaps" />,
      ]}
    >
      <Route onReady={showFirstScreen} onStateChange={report} />
    </Nested>
  )
}
