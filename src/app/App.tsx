import { SafeAreaProvider } from 'react-native-safe-area-context'
import { ApolloInitiator } from '@/core/data/client/ApolloInitiator'
import { VerifyOtpResultProvider } from '@/features/account/phone/VerifyOtpResultProvider'
import { AlertModalProvider } from '@/features/account/settings/AlertModalProvider'
import { DisturbingImageContextProvider } from '@/features/story/render/images/DisturbingImageContextProvider'
import { MinistryReportProvider } from '@/features/widgets/ministry-report/MinistryReportProvider'
import { PermissionProvider } from '@/features/widgets/regional/PermissionProvider'
import { StoryEditorWrapper } from '@/features/writing/editor/StoryEditorWrapper'
import { CollectionIconContextProvider } from '@/navigation/CollectionIconContext'
import { DeepLinkingPathContextProvider } from '@/navigation/DeepLinkingPathContext'
import { MenuContextProvider } from '@/navigation/MenuContext'
import { MenuIconContextProvider } from '@/navigation/MenuIconContext'
import { NewestStoryIconContextProvider } from '@/navigation/NewestStoryIconContext'
import { NewestVideoStoryIconContextProvider } from '@/navigation/NewestVideoStoryIconContext'
import { GestureArea } from '@/platform/gestureArea'
import { KeyboardArea } from '@/platform/keyboard'
import { AlertProvider } from '@/shell/alerts/first'
import { AlertBannerProvider } from '@/shell/alerts/second'
import { ThemeName } from '@/shell/darkMode/DarkModeContext'
import { DarkModeProvider } from '@/shell/darkMode/DarkModeProvider'
import { FeatureProvider } from '@/shell/flags'
import { PromotionProvider } from '@/shell/promotion/PromotionProvider'
import { AppVersionUpdater } from '@/shell/updates/AppVersionUpdater'
import { AppTrackerProvider } from '@/tracking/AppTrackerProvider'
import { DispatcherProvider } from '@/tracking/Dispatcher'
import { trackerInstance } from '@/tracking/trackerInstance'
import { ExperimentProvider, UikitProvider as FirstUikitProvider } from '@/uikit'
import { UikitProvider } from '@/uikit2'
import { AppsFlyerInitiator } from './initiators/AppsFlyerInitiator'
import { ConnectionIndicator } from './initiators/ConnectionIndicator'
import { DeepLinkingInitiator } from './initiators/DeepLinkingInitiator'
import { FirebaseAnalyticsInitiator } from './initiators/FirebaseAnalyticsInitiator'
import { OneSignalInitiator } from './initiators/OneSignalInitiator'
import { OneSignalPushNotifInitiator } from './initiators/OneSignalPushNotifInitiator'
import { RefreshIndicator } from './initiators/RefreshIndicator'
import { dispatcher, firstKit, secondKit } from './kitObjects'
import { MaintenanceView } from './MaintenanceView'
import { NavigationRoot } from './NavigationRoot'
import { Nested } from './Nested'
import { registeredExperiments } from './startUp/activeExperiments'
import { persistenceConfigs } from './startUp/persistenceConfigs'
import { useStartUp } from './startUp/useStartUp'
import { TrackerTheme } from './TrackerTheme'
import { TrackingHistoryProvider } from './TrackingHistoryProvider'

const themes = { light: ThemeName.DefaultLight, dark: ThemeName.DefaultDark }

export default function App() {
  const { appReady, isEmulator, showBlockBanner, featureFlags, activeExperiments, onAppReady } =
    useStartUp()

  if (showBlockBanner) return <MaintenanceView />

  // Mounted from the first render.
  const outer = [
    <GestureArea key="gestures" style={{ flex: 1 }} />,
    <DarkModeProvider key="theme" theme={themes} />,
    <SafeAreaProvider key="edges" />,
    <KeyboardArea key="keyboard" />,
    <TrackerTheme key="tracker's theme" />,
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
    <OneSignalPushNotifInitiator key="tapped notifications" />,
  ]

  // Mounted once `useStartUp` has loaded the flags and the fonts.
  const inner = [
    <AlertProvider key="first kit's banners" />,
    <AlertBannerProvider key="second kit's banners" />,
    <AlertModalProvider key="messages" />,
    <ConnectionIndicator key="connection" isEmulator={isEmulator} />,
    <RefreshIndicator key="failed refreshes" />,
    // `ApolloInitiator` renders all elements after it only once the stored cache has been restored.
    <ApolloInitiator
      key="data"
      tracker={trackerInstance}
      persistenceConfigs={persistenceConfigs}
    />,
    <OneSignalInitiator key="push" tracker={trackerInstance} />,
    <NewestStoryIconContextProvider key="newest badge" />,
    <NewestVideoStoryIconContextProvider key="video badge" />,
    <CollectionIconContextProvider key="collection badge" />,
    <MenuIconContextProvider key="menu badge" />,
    <FirebaseAnalyticsInitiator key="analytics" tracker={trackerInstance} />,
    <DeepLinkingInitiator key="links" />,
    <AppsFlyerInitiator key="attribution" tracker={trackerInstance} />,
    <MenuContextProvider key="menu" />,
    <AppVersionUpdater key="updates" />,
    <DisturbingImageContextProvider key="disturbing images" />,
    <StoryEditorWrapper key="editor" />,
    <PermissionProvider key="location" />,
  ]

  const innermost = [
    <VerifyOtpResultProvider key="phone number" />,
    <PromotionProvider key="promotion" />,
    <MinistryReportProvider key="ministry report" />,
  ]

  return (
    <Nested around={outer}>
      {appReady && (
        <Nested around={inner}>
          <TrackingHistoryProvider tracker={trackerInstance}>
            {({ setTrackEventHistory, setRouteHistory, dispatchTrackEvent }) => (
              <Nested around={innermost}>
                <NavigationRoot
                  tracker={trackerInstance}
                  onAppReady={onAppReady}
                  setTrackEventHistory={setTrackEventHistory}
                  setRouteHistory={setRouteHistory}
                  dispatchTrackEvent={dispatchTrackEvent}
                />
              </Nested>
            )}
          </TrackingHistoryProvider>
        </Nested>
      )}
    </Nested>
  )
}
