import type {
  ParamListBase,
  StackNavigationState,
  StaticConfigScreens,
} from '@react-navigation/native'
import {
  createStackNavigator,
  type StackNavigationEventMap,
  type StackNavigationOptions,
} from '@react-navigation/stack'
import { PixelRatio } from 'react-native'
import { useIsOnboardingRequired } from '@/features/account/onboarding/useIsOnboardingRequired'
import { getHijriahYearFromCurrentYear } from '@/features/widgets/ramadan/getHijriahYearFromCurrentYear'
import type { DefaultRoutes } from '@/navigation/routes'
import { ignoreClosedPages } from '../ignoreClosedPages'
import { lazyPage } from '../lazyPage'
import { lazyTitle } from '../lazyTitle'
import { screenAnimation, screenListeners } from '../transitions'
import { accountScreens } from './accountScreens'
import { ChannelTitle } from './ChannelTitle'
import { memberPage, oldPage } from './framedPages'
import { headerOptions } from './headerOptions'
import { NavigatorAppProvider } from './NavigatorAppProvider'
import { SkipButton } from './SkipButton'
import { TabNavigator } from './TabNavigator'
import { writingScreens } from './writingScreens'

const profileHeader = {
  headerTitle: lazyTitle(
    async () =>
      (await import('@/features/profile/pages/reimagined/ProfileHeaderTitleView'))
        .ProfileHeaderTitleView,
  ),
}

type Screens = Partial<
  Record<
    keyof DefaultRoutes,
    StaticConfigScreens<
      ParamListBase,
      StackNavigationState<ParamListBase>,
      StackNavigationOptions,
      StackNavigationEventMap,
      Record<string, unknown>
    >[string]
  >
>

const onboarding = {
  ChannelOnboarding: oldPage(() => import('@/features/account/pages/ChannelOnboardingPage')),
  WelcomeScreen: {
    screen: oldPage(() => import('@/features/account/pages/WelcomeScreen')),
    options: () => ({
      headerRight: () => <SkipButton />,
      headerRightContainerStyle: {
        ...headerOptions.headerRightContainerStyle,
        // The width of the button. If the letters are large, the logo moves aside on a narrow screen. Otherwise the button
        // would break its label.
        minWidth: 46 + 44 * PixelRatio.getFontScale(),
      },
    }),
  },
} satisfies Screens

const modals = {
  Snap: {
    screen: lazyPage(() => import('@/features/media/pages/reimagined/SnapPage')),
    options: { headerShown: false },
  },
  DetailVideoStory: {
    screen: lazyPage(() => import('@/features/media/pages/reimagined/DetailVideoStoryModal')),
    options: { headerShown: false, cardStyle: { flex: 1, backgroundColor: 'black' } },
  },
} satisfies Screens

const fullScreen = {
  ServerDown: lazyPage(() => import('@/app/pages/ServerDownPage')),
  Maintenance: lazyPage(() => import('@/app/pages/MaintenancePage')),
  ExternalBrowser: oldPage(() => import('@/features/story/pages/browsers/InAppBrowser')),
  Summary: lazyPage(() => import('@/features/channels/pages/SummaryPage')),
} satisfies Screens

const pages = {
  ...accountScreens,
  ...writingScreens,
  DarkModeSetting: {
    screen: oldPage(() => import('@/features/profile/pages/DarkModeSettingPage')),
    options: { title: 'Pilih Mode Gelap' },
  },
  History: {
    screen: oldPage(() => import('@/features/channels/pages/HistoryPage')),
    options: { title: 'Histori' },
  },
  UserContent: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/UserContentPage')),
    options: { title: 'Opini & Cerita' },
  },
  Notification: memberPage(() => import('@/features/notifications/pages/NotificationPage')),
  NotificationsManagerSettings: {
    screen: memberPage(() => import('@/features/notifications/pages/NotificationPreferencesPage')),
    options: { title: 'Pengaturan Notifikasi' },
  },
  KabarDaerah: {
    screen: oldPage(() => import('@/features/widgets/pages/KabarDaerahPage')),
    options: { title: 'Kabar Daerah' },
  },
  UserCampaign: {
    screen: oldPage(() => import('@/features/widgets/pages/UserCampaignPage')),
    options: { title: 'Daftar Campaign' },
  },
  UserCampaignDetail: {
    screen: oldPage(() => import('@/features/widgets/pages/UserCampaignDetailPage')),
    options: { title: 'Peringkat Penulis' },
  },
  RamadhanDetail: {
    screen: oldPage(() => import('@/features/widgets/pages/RamadhanDetailPage')),
    options: () => ({ title: `Jadwal Imsakiyah ${getHijriahYearFromCurrentYear()} H` }),
  },
  MinistryReport: oldPage(async () => ({
    default: (await import('../ministryReport/MinistryReportTabs')).MinistryReportTabs,
  })),
  MinistryReportDetail: {
    screen: oldPage(() => import('@/features/widgets/pages/MinistryReportDetailPage')),
    options: { title: 'Detail Rapor' },
  },
  DeveloperInfo: {
    screen: oldPage(() => import('@/app/pages/DeveloperInfoPage')),
    options: { title: 'Developer Info' },
  },
  FeatureFlagDev: {
    screen: oldPage(() => import('@/app/pages/FeatureFlagPage')),
    options: { title: 'Feature Flag Developer' },
  },
  AbTestDev: {
    screen: oldPage(() => import('@/app/pages/AbtestPage')),
    options: { title: 'Abtest Developer' },
  },
  TermsAndCondition: {
    screen: oldPage(() => import('@/features/account/pages/TNCPage')),
    options: { title: 'Ketentuan dan Kebijakan Privasi' },
  },
  DownloadTermsAndConditionAgreement: memberPage(
    () => import('@/features/account/pages/DownloadTNCAgreementPage'),
  ),
  UserProfileSetting: {
    screen: memberPage(() => import('@/features/account/pages/UserProfileSettingPage')),
    options: { title: 'Pengaturan & Privasi' },
  },
  Trending: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/TrendingPage')),
    options: { title: 'Populer saat ini' },
  },
  InternalBrowser: oldPage(() => import('@/features/story/pages/browsers/InternalWebViewPage')),
  LorvantaPlusCatalogue: lazyPage(
    () => import('@/features/premium/pages/reimagined/LorvantaPlusCataloguePage'),
  ),
  LorvantaPlusCategory: {
    screen: lazyPage(() => import('@/features/premium/pages/reimagined/LorvantaPlusCategoryPage')),
    options: {
      headerTitle: lazyTitle(
        async () =>
          (await import('@/features/premium/pages/reimagined/LorvantaPlusCategoryHeaderTitleView'))
            .LorvantaPlusCategoryHeaderTitleView,
      ),
    },
  },
  LorvantaPlusDetail: lazyPage(
    () => import('@/features/premium/pages/reimagined/LorvantaPlusDetailPage'),
  ),
  DetailChannel: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/ChannelDetailPage')),
    options: { headerTitle: () => <ChannelTitle /> },
  },
  TopicDetail: lazyPage(() => import('@/features/channels/pages/reimagined/TopicDetailPage')),
  RunningNewsCatalogue: lazyPage(
    () => import('@/features/running-news/pages/reimagined/RunningNewsCatalogPage'),
  ),
  RunningNewsDetail: lazyPage(
    () => import('@/features/running-news/pages/reimagined/RunningNewsDetailPage'),
  ),
  SearchResult: lazyPage(() => import('@/features/search/pages/reimagined/SearchResultPage')),
  VideoStory: {
    screen: oldPage(() => import('@/features/media/pages/VideoCataloguePage')),
    options: { title: 'Video Story' },
  },
  AudioStory: {
    screen: oldPage(() => import('@/features/media/pages/AudioStoryPage')),
    options: { title: 'Audio Story' },
  },
  DetailAudioStory: {
    screen: oldPage(() => import('@/features/media/pages/AudioStoryDetailPage')),
    options: { title: 'Audio Story' },
  },
  QuickDetailStory: lazyPage(
    () => import('@/features/running-news/pages/reimagined/DetailQuickStoryPageWrapper'),
  ),
  QuickStoryImageLightbox: {
    screen: lazyPage(() => import('@/features/running-news/pages/QuickStoryImageLightboxPage')),
    options: { headerShown: false, cardStyle: { flex: 1, backgroundColor: 'black', opacity: 1 } },
  },
  DetailComment: {
    screen: oldPage(() => import('@/features/comments/pages/CommentsPage')),
    options: { title: 'Komentar' },
  },
  Report: oldPage(() => import('@/features/comments/pages/ReportPageQueryWrapper')),
  ReportSuccess: oldPage(() => import('@/features/comments/pages/ReportSuccessPage')),
  ProfileEdit: memberPage(() => import('@/features/profile/pages/reimagined/ProfileEditPage')),
  OrganisationInfo: {
    screen: lazyPage(() => import('@/features/profile/pages/reimagined/OrganisationInfoPage')),
    options: profileHeader,
  },
  ProfileFollow: {
    screen: lazyPage(() => import('@/features/profile/pages/reimagined/ProfileFollowPage')),
    options: profileHeader,
  },
  Profile: lazyPage(() => import('@/features/profile/pages/reimagined/ProfileDetailPage')),
  DetailStory: lazyPage(() => import('@/features/story/pages/reimagined/DetailStoryPageWrapper')),
  DetailStoryImage: {
    screen: lazyPage(() => import('@/features/story/pages/DetailStoryImagesPage')),
    options: { headerShown: false, cardStyle: { flex: 1, backgroundColor: 'black', opacity: 1 } },
  },
  NotFound: lazyPage(() => import('@/app/pages/NotFoundPage')),
} satisfies Screens

export const RootStack = createStackNavigator({
  screenOptions: {
    ...headerOptions,
    presentation: 'card',
    animation: screenAnimation,
    // Without `flex: 1`, in a browser the whole document would scroll instead of the list, so `onScroll` wouldn't be
    // called.
    cardStyle: { flex: 1 },
  },
  screenListeners,
  UNSTABLE_router: ignoreClosedPages,
  screenLayout: ({ children }) => <NavigatorAppProvider>{children}</NavigatorAppProvider>,
  groups: {
    Onboarding: {
      if: useIsOnboardingRequired,
      screens: onboarding,
    },
    Tab: {
      screenOptions: { headerShown: false },
      screens: { Tab: TabNavigator },
    },
    Modal: {
      screenOptions: { presentation: 'transparentModal', animation: 'fade' },
      screens: modals,
    },
    FullScreen: {
      screenOptions: { headerShown: false },
      screens: fullScreen,
    },
  },
  screens: pages,
})

type Registered =
  'Tab' | keyof (typeof onboarding & typeof modals & typeof fullScreen & typeof pages)
type None<Names extends never> = Names

/** A type error here names the route that is missing in `RootStack` or in `DefaultRoutes`. */
export type UnmatchedRoutes = None<
  Exclude<Registered, keyof DefaultRoutes> | Exclude<keyof DefaultRoutes, Registered>
>
