import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { endOnboardingAtTabs } from '@/features/account/onboarding/onboardingRoutes'
import { TNCProvider } from '@/features/account/terms/TNCProvider'
import { VerifyPublisherMember } from '@/features/account/terms/VerifyPublisherMember'
import { ReactionTypesProvider } from '@/features/comments/ReactionTypesProvider'
import { AudioPlayerContextProvider } from '@/features/media/audio/AudioPlayerContextProvider'
import { crashReporter } from '@/platform/crashReporter'
import { links } from '@/platform/links'
import { overTheAir } from '@/platform/overTheAir'
import { splash } from '@/platform/splash'
import { startupTime } from '@/platform/startupTime'
import { DarkModeContext } from '@/shell/darkMode/DarkModeContext'
import { TrackingRoot } from '@/tracking/layer'
import { colors, TooltipProvider, useTheme } from '@/uikit'
import { getTrace } from '../getTrace'
import { NavigationBarColor } from '../NavigationBarColor'
import { Nested } from '../Nested'
import { type NavigationRootProps, sendEvent } from '../navigationRootProps'
import { useBackKey } from '../useBackKey'
import { classicLinking } from './classicLinking'
import { Main } from './Main'
import { usePendingPath } from './usePendingPath'

const { navigationRef } = RouteNavigationService

/** The classic interface. */
export default function Router({
  tracker,
  onAppReady,
  setRouteHistory,
  ...history
}: NavigationRootProps) {
  const theme = useTheme()
  const { setCurrentPageName } = use(DarkModeContext)
  const openPendingPath = usePendingPath()
  const background = colors[theme.common.background.primary]
  useBackKey()

  const reportStart = useEffectEvent(() => {
    onAppReady(tracker.userIdentity?.userAliasId)
    startupTime.stop()
    const seconds = getTrace()
    if (seconds) {
      crashReporter.message(`App startup time is ${seconds} seconds`, { level: 'info' })
    }
  })
  const handleIdentityChange = useEffectEvent(onAppReady)
  useEffect(() => {
    reportStart()
    return tracker.onChange(({ userAliasId }) => handleIdentityChange(userAliasId))
  }, [tracker])

  const showFirstScreen = () => {
    splash.hide({ fade: true })
    overTheAir.notifyAppReady()
    links.forgetInitialURL()
  }

  const onStateChange = (state?: NavigationState) => {
    if (!state) return
    const shown = state.routes[state.index]
    const nested = shown.state
    const name = nested?.routes[nested.index ?? 0]?.name ?? shown.name
    if (name === 'Home') openPendingPath()
    setCurrentPageName(name)
    setRouteHistory(state)
    endOnboardingAtTabs(state)
  }

  return (
    <Nested
      around={[
        <NavigationBarColor key="system bar" color={background} isLight={theme.type === 'light'} />,
        <TrackingRoot key="events" send={sendEvent(history)} />,
        <VerifyPublisherMember key="invitations" navigation={navigationRef} />,
        <TooltipProvider key="tooltips" />,
        <ReactionTypesProvider key="reactions" />,
        <TNCProvider key="terms" />,
        <AudioPlayerContextProvider key="audio" />,
      ]}
    >
      <NavigationContainer
        ref={navigationRef}
        linking={classicLinking}
        documentTitle={{ enabled: false }}
        theme={{
          ...DefaultTheme,
          colors: { ...DefaultTheme.colors, card: background, background },
        }}
        onReady={showFirstScreen}
        onStateChange={onStateChange}
      >
        <Main />
      </NavigationContainer>
    </Nested>
  )
}
