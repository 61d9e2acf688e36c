import { useEffect, useState } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { OnboardingStatusService } from '@/features/account/onboarding/OnboardingStatusService'
import { RouteNavigationService } from '@/navigation/RouteNavigationService'
import { ThemeName } from '@/shell/darkMode/DarkModeContext'
import { DarkModeProvider } from '@/shell/darkMode/DarkModeProvider'
import { FeatureFlagDevTools, FeatureProvider, registeredFeatures } from '@/shell/flags'
import { UikitProvider as FirstUikitProvider } from '@/uikit/core/UikitContext'
import { UikitProvider } from '@/uikit2'
import { firstKit, secondKit } from './kitObjects'
import { Nested } from './Nested'
import Route from './reimagined/Route'

const defaultFlags = new FeatureFlagDevTools(registeredFeatures)
const themes = { light: ThemeName.DefaultLight, dark: ThemeName.DefaultDark }

export default function App() {
  const [appReady, setAppReady] = useState(false)

  useEffect(() => {
    OnboardingStatusService.setIsFinishedOnboardingStatusFromStorage().finally(() =>
      setAppReady(true),
    )
  }, [])

  return (
    <Nested
      around={[
        <GestureHandlerRootView key={1} style={{ flex: 1 }} />,
        <DarkModeProvider key={2} theme={themes} />,
        <SafeAreaProvider key={3} />,
        <FeatureProvider key={6} value={defaultFlags} />,
        <UikitProvider key={9} value={secondKit} />,
        <FirstUikitProvider key={10} value={firstKit} />,
      ]}
    >
      {appReady && <Route ref={RouteNavigationService.navigationRef} />}
    </Nested>
  )
}
