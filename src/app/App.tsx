import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { ApolloInitiator } from '@/core/data/client/ApolloInitiator'
import { DeepLinkingPathContextProvider } from '@/navigation/DeepLinkingPathContext'
import { ThemeName } from '@/shell/darkMode/DarkModeContext'
import { DarkModeProvider } from '@/shell/darkMode/DarkModeProvider'
import { FeatureProvider } from '@/shell/flags'
import { AppTrackerProvider } from '@/tracking/AppTrackerProvider'
import { DispatcherProvider } from '@/tracking/Dispatcher'
import { trackerInstance } from '@/tracking/trackerInstance'
import { ExperimentProvider, UikitProvider as FirstUikitProvider } from '@/uikit'
import { UikitProvider } from '@/uikit2'
import { dispatcher, firstKit, secondKit } from './kitObjects'
import { MaintenanceView } from './MaintenanceView'
import { NavigationRoot } from './NavigationRoot'
import { Nested } from './Nested'
import { registeredExperiments } from './startUp/activeExperiments'
import { useStartUp } from './startUp/useStartUp'

const themes = { light: ThemeName.DefaultLight, dark: ThemeName.DefaultDark }

export default function App() {
  const { appReady, showBlockBanner, featureFlags, activeExperiments, onAppReady } = useStartUp()

  if (showBlockBanner) return <MaintenanceView />

  return (
    <Nested
      around={[
        <GestureHandlerRootView key="gestures" style={{ flex: 1 }} />,
        <DarkModeProvider key="theme" theme={themes} />,
        <SafeAreaProvider key="edges" />,
        <AppTrackerProvider key="tracker" />,
        <FeatureProvider key="flags" value={featureFlags} />,
        <ExperimentProvider
          key="experiments"
          defaultExperiments={registeredExperiments}
          activeExperiments={activeExperiments}
        />,
        <DispatcherProvider key="signals" value={dispatcher} />,
        <UikitProvider key="second kit" value={secondKit} />,
        <FirstUikitProvider key="first kit" value={firstKit} />,
        <DeepLinkingPathContextProvider key="pending path" />,
      ]}
    >
      {appReady && (
        <Nested around={[<ApolloInitiator key="client" tracker={trackerInstance} />]}>
          <NavigationRoot
            tracker={trackerInstance}
            onAppReady={onAppReady}
            setTrackEventHistory={() => {}}
            setRouteHistory={() => {}}
            dispatchTrackEvent={() => {}}
          />
        </Nested>
      )}
    </Nested>
  )
}
