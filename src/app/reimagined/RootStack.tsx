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
import { useIsOnboardingRequired } from '@/features/account/onboarding/useIsOnboardingRequired'
import { getHijriahYearFromCurrentYear } from '@/features/widgets/ramadan/getHijriahYearFromCurrentYear'
import type { DefaultRoutes } from '@/navigation/routes'
import { lazyPage } from '../lazyPage'
import { lazyTitle } from '../lazyTitle'
import { screenAnimation, transitionListeners } from '../transitions'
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
    options: { headerRight: () => <SkipButton /> },
  },
} satisfies Screens

const modals = {
  Snap: {
    screen: lazyPage(() => import('@/features/media/pages/reimagined/SnapPage')),
    linking: {
      path: 'snap/:snapID/:snapContentID',
      alias: ['stories/:snapID/:snapContentID'],
    },
    options: { headerShown: false },
  },
  DetailVideoStory: {
    screen: lazyPage(() => import('@/features/media/pages/reimagined/DetailVideoStoryModal')),
    linking: ':author/video/:id',
    options: { headerShown: false, cardStyle: { flex: 1, backgroundColor: 'black' } },
  },
} satisfies Screens

const fullScreen = {
  ServerDown: { screen: lazyPage(() => import('@/app/pages/ServerDownPage')) },
  Maintenance: { screen: lazyPage(() => import('@/app/pages/MaintenancePage')) },
  ExternalBrowser: {
    screen: oldPage(() => import('@/features/story/pages/browsers/InAppBrowser')),
    linking: 'browser',
  },
  Summary: {
    screen: oldPage(() => import('@/features/channels/pages/SummaryPage')),
    linking: 'summary/:summaryId',
  },
} satisfies Screens

const pages = {
  ...accountScreens,
  ...writingScreens,
  DarkModeSetting: {
    screen: oldPage(() => import('@/features/profile/pages/DarkModeSettingPage')),
    linking: 'darkmode-settings',
    options: { title: 'Pilih Mode Gelap' },
  },
  History: {
    screen: oldPage(() => import('@/features/channels/pages/HistoryPage')),
    linking: 'history',
    options: { title: 'Histori' },
  },
  UserContent: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/UserContentPage')),
    linking: 'opini-cerita',
    options: { title: 'Opini & Cerita' },
  },
  Notification: {
    screen: memberPage(() => import('@/features/notifications/pages/NotificationPage')),
    linking: { path: 'notification', alias: ['notifications'] },
  },
  NotificationsManagerSettings: {
    screen: memberPage(() => import('@/features/notifications/pages/NotificationPreferencesPage')),
    linking: 'notifications/setting',
    options: { title: 'Pengaturan Notifikasi' },
  },
  KabarDaerah: {
    screen: oldPage(() => import('@/features/widgets/pages/KabarDaerahPage')),
    linking: 'kabar-daerah',
    options: { title: 'Kabar Daerah' },
  },
  UserCampaign: {
    screen: oldPage(() => import('@/features/widgets/pages/UserCampaignPage')),
    linking: 'user-campaign',
    options: { title: 'Daftar Campaign' },
  },
  UserCampaignDetail: {
    screen: oldPage(() => import('@/features/widgets/pages/UserCampaignDetailPage')),
    linking: 'user-campaign/:campaignID',
    options: { title: 'Peringkat Penulis' },
  },
  RamadhanDetail: {
    screen: oldPage(() => import('@/features/widgets/pages/RamadhanDetailPage')),
    linking: 'jadwal-imsakiyah-ramadhan/:city?',
    options: () => ({ title: `Jadwal Imsakiyah ${getHijriahYearFromCurrentYear()} H` }),
  },
  MinistryReport: {
    screen: oldPage(async () => ({
      default: (await import('../classic/MinistryReportTabs')).MinistryReportTabs,
    })),
    linking: {
      screens: {
        MinistryReportHome: 'zudodozirozi',
        MinistryReportMethodology: 'zudodozirozi/methodology',
        MinistryReportAbout: 'zudodozirozi/about',
        MinistryReportContact: 'zudodozirozi/contact',
      },
    },
  },
  MinistryReportDetail: {
    screen: oldPage(() => import('@/features/widgets/pages/MinistryReportDetailPage')),
    linking: 'zudodozirozi/:slug',
    options: { title: 'Detail Rapor' },
  },
  DeveloperInfo: {
    screen: oldPage(() => import('@/app/pages/DeveloperInfoPage')),
    linking: 'developer-info',
    options: { title: 'Developer Info' },
  },
  FeatureFlagDev: {
    screen: oldPage(() => import('@/app/pages/FeatureFlagPage')),
    linking: 'feature-flag-dev',
    options: { title: 'Feature Flag Developer' },
  },
  AbTestDev: {
    screen: oldPage(() => import('@/app/pages/AbtestPage')),
    linking: 'abtest-dev',
    options: { title: 'Abtest Developer' },
  },
  TermsAndCondition: {
    screen: oldPage(() => import('@/features/account/pages/TNCPage')),
    linking: 'ketentuan-dan-kebijakan-privasi',
    options: { title: 'Ketentuan dan Kebijakan Privasi' },
  },
  DownloadTermsAndConditionAgreement: {
    screen: memberPage(() => import('@/features/account/pages/DownloadTNCAgreementPage')),
    linking: 'ketentuan-dan-kebijakan-privasi/agreement/:id',
  },
  UserProfileSetting: {
    screen: memberPage(() => import('@/features/account/pages/UserProfileSettingPage')),
    linking: 'profile/settings',
    options: { title: 'Pengaturan & Privasi' },
  },
  Trending: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/TrendingPage')),
    linking: 'trending/:slug?',
    options: { title: 'Populer saat ini' },
  },
  InternalBrowser: {
    screen: oldPage(() => import('@/features/story/pages/browsers/InternalWebViewPage')),
    linking: 'internal-webview',
  },
  LorvantaPlusCatalogue: {
    screen: lazyPage(() => import('@/features/premium/pages/reimagined/LorvantaPlusCataloguePage')),
    linking: 'lorvanta-plus',
  },
  LorvantaPlusCategory: {
    screen: lazyPage(() => import('@/features/premium/pages/reimagined/LorvantaPlusCategoryPage')),
    linking: 'lorvanta-plus/kategori/:slug',
    options: {
      headerTitle: lazyTitle(
        async () =>
          (await import('@/features/premium/pages/reimagined/LorvantaPlusCategoryHeaderTitleView'))
            .LorvantaPlusCategoryHeaderTitleView,
      ),
    },
  },
  LorvantaPlusDetail: {
    screen: lazyPage(() => import('@/features/premium/pages/reimagined/LorvantaPlusDetailPage')),
    linking: 'lorvanta-plus/:slug',
  },
  DetailChannel: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/ChannelDetailPage')),
    linking: 'channel/:slug',
    options: { headerTitle: () => <ChannelTitle /> },
  },
  TopicDetail: {
    screen: lazyPage(() => import('@/features/channels/pages/reimagined/TopicDetailPage')),
    linking: 'topic/:slug',
  },
  RunningNewsCatalogue: {
    screen: lazyPage(
      () => import('@/features/running-news/pages/reimagined/RunningNewsCatalogPage'),
    ),
    linking: 'breakingnews',
  },
  RunningNewsDetail: {
    screen: lazyPage(
      () => import('@/features/running-news/pages/reimagined/RunningNewsDetailPage'),
    ),
    linking: {
      path: 'breakingnews/:slug',
      alias: [
        'breakingnews/:slug/quickstory/:quickStoryID',
        'breakingnews/:slug/quickstory/:quickStoryID/gallery/:galleryIndex',
      ],
    },
  },
  SearchResult: {
    screen: lazyPage(() => import('@/features/search/pages/reimagined/SearchResultPage')),
    linking: 'search/:keyword',
  },
  VideoStory: {
    screen: oldPage(() => import('@/features/media/pages/VideoCataloguePage')),
    linking: 'video-story/:tab?',
    options: { title: 'Video Story' },
  },
  AudioStory: {
    screen: oldPage(() => import('@/features/media/pages/AudioStoryPage')),
    linking: 'audio-story',
    options: { title: 'Audio Story' },
  },
  DetailAudioStory: {
    screen: oldPage(() => import('@/features/media/pages/AudioStoryDetailPage')),
    linking: 'audio-story/:id',
    options: { title: 'Audio Story' },
  },
  QuickDetailStory: {
    screen: lazyPage(
      () => import('@/features/running-news/pages/reimagined/DetailQuickStoryPageWrapper'),
    ),
    linking: 'quickpost/:slug',
  },
  QuickStoryImageLightbox: {
    screen: lazyPage(() => import('@/features/running-news/pages/QuickStoryImageLightboxPage')),
    options: { headerShown: false, cardStyle: { flex: 1, backgroundColor: 'black', opacity: 1 } },
  },
  DetailComment: {
    screen: oldPage(() => import('@/features/comments/pages/CommentsPage')),
    linking: ':author/response/:slug',
    options: { title: 'Komentar' },
  },
  Report: {
    screen: oldPage(() => import('@/features/comments/pages/ReportPageQueryWrapper')),
    linking: 'report/:type/:slug/:commentID?',
  },
  ReportSuccess: {
    screen: oldPage(() => import('@/features/comments/pages/ReportSuccessPage')),
    linking: 'report/success',
  },
  ProfileEdit: {
    screen: lazyPage(() => import('@/features/profile/pages/reimagined/ProfileEditPage')),
    linking: 'profile/edit/:shouldGoBack?',
  },
  OrganisationInfo: {
    screen: lazyPage(() => import('@/features/profile/pages/reimagined/OrganisationInfoPage')),
    linking: ':author/:slug(organisation-info)',
    options: profileHeader,
  },
  ProfileFollow: {
    screen: lazyPage(() => import('@/features/profile/pages/reimagined/ProfileFollowPage')),
    linking: ':author/:slug(following|follower)',
    options: profileHeader,
  },
  Profile: {
    screen: lazyPage(() => import('@/features/profile/pages/reimagined/ProfileDetailPage')),
    linking: ':author/:slug(menyukai|komentar)?',
  },
  DetailStory: {
    screen: lazyPage(() => import('@/features/story/pages/reimagined/DetailStoryPageWrapper')),
    linking: ':author/:slug',
  },
  DetailStoryImage: {
    screen: lazyPage(() => import('@/features/story/pages/DetailStoryImagesPage')),
    linking: ':author/:slug/:shadow(1|2|3|4|full)',
    options: { headerShown: false, cardStyle: { flex: 1, backgroundColor: 'black', opacity: 1 } },
  },
  NotFound: { screen: lazyPage(() => import('@/app/pages/NotFoundPage')), linking: '*' },
} satisfies Screens

export const RootStack = createStackNavigator({
  screenOptions: {
    ...headerOptions,
    presentation: 'card',
    animation: screenAnimation,
    // In a browser the stack would let the document scroll, and no list could tell where it is.
    cardStyle: { flex: 1 },
  },
  screenListeners: transitionListeners,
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

/** Fails the type check with a name that only this table or only `DefaultRoutes` has. */
export type UnmatchedRoutes = None<
  Exclude<Registered, keyof DefaultRoutes> | Exclude<keyof DefaultRoutes, Registered>
>
