import { trackerInstance } from '@/tracking/trackerInstance'
import { AuthorizedViewWrapper as LoginOnly } from '../gates/AuthorizedViewWrapper'
import { GuestOnlyViewWrapper as GuestOnly } from '../gates/GuestOnlyViewWrapper'
import { ministryReportScreens } from '../ministryReport/MinistryReportTabs'
import { AfterInteractions, registryEntry as entry, GuestOnlyLogin } from './registryEntry'

const withTracker = { tracker: trackerInstance }

/** The screens of the classic interface. The code of each is loaded when it is first opened. */
export const ScreenRegistry = {
  NewestStoryFeedScreen: entry(
    () => import('@/features/channels/pages/classic/NewestStoryFeedPage'),
    {
      wrappers: [AfterInteractions],
    },
  ),
  CollectionCatalogueScreen: entry(
    () => import('@/features/premium/pages/classic/CollectionCataloguePage'),
    { wrappers: [AfterInteractions] },
  ),
  DetailVideoStoryScreen: entry(() => import('@/features/media/pages/DetailVideoStoryPage')),
  MenuScreen: entry(() => import('@/features/profile/pages/classic/LegacyMenuPage'), {
    wrappers: [AfterInteractions],
  }),
  LoginScreen: entry(() => import('@/features/account/pages/LoginPage'), {
    wrappers: [GuestOnlyLogin],
  }),
  PhoneNumberLoginScreen: entry(() => import('@/features/account/pages/PhoneNumberPage'), {
    wrappers: [GuestOnly],
  }),
  PhoneNumberSettingScreen: entry(() => import('@/features/account/pages/PhoneNumberPage'), {
    wrappers: [LoginOnly],
  }),
  PhoneNumberSettingVerifyOtpScreen: entry(
    () => import('@/features/account/pages/PhoneNumberVerifyOtpPage'),
    { wrappers: [LoginOnly] },
  ),
  PhoneNumberVerifyOtpScreen: entry(
    () => import('@/features/account/pages/PhoneNumberVerifyOtpPage'),
    { wrappers: [GuestOnly] },
  ),
  PhoneNumberRegisterProfileScreen: entry(
    () => import('@/features/account/pages/PhoneNumberRegisterProfilePage'),
  ),
  SearchScreen: entry(() => import('@/features/search/pages/classic/SearchPage')),
  SearchResultScreen: entry(() => import('@/features/search/pages/classic/LegacySearchResultPage')),
  DetailStoryScreen: entry(() => import('@/features/story/pages/classic/DetailStoryPage')),
  ProfilePageScreen: entry(() => import('@/features/profile/pages/classic/ProfilePage')),
  ProfileEditScreen: entry(() => import('@/features/profile/pages/classic/LegacyProfileEditPage'), {
    wrappers: [LoginOnly],
  }),
  UserProfileSettingScreen: entry(() => import('@/features/account/pages/UserProfileSettingPage'), {
    wrappers: [LoginOnly],
  }),
  UserManageEmailScreen: entry(() => import('@/features/account/pages/UserManageEmailPage'), {
    wrappers: [LoginOnly],
  }),
  UserManagePasswordScreen: entry(() => import('@/features/account/pages/UserManagePasswordPage'), {
    wrappers: [LoginOnly],
  }),
  UserDeleteAccountScreen: entry(() => import('@/features/account/pages/UserDeleteAccountPage'), {
    wrappers: [LoginOnly],
  }),
  UserDeleteAccountVerificationScreen: entry(
    () => import('@/features/account/pages/UserDeleteAccountVerificationPage'),
    { wrappers: [LoginOnly] },
  ),
  ProfileFollowScreen: entry(
    () => import('@/features/profile/pages/classic/LegacyProfileFollowPage'),
  ),
  HistoryScreen: entry(() => import('@/features/channels/pages/HistoryPage')),
  DetailStoryImagesScreen: entry(
    () => import('@/features/story/pages/classic/DetailStoryImagesRoute'),
  ),
  TopicDetailScreen: entry(() => import('@/features/channels/pages/classic/TopicDetailPage')),
  VideoCatalogueScreen: entry(() => import('@/features/media/pages/VideoCataloguePage')),
  TrendingScreen: entry(() => import('@/features/channels/pages/classic/TrendingPageWrapper')),
  NotificationScreen: entry(() => import('@/features/notifications/pages/NotificationPage'), {
    wrappers: [AfterInteractions, LoginOnly],
  }),
  DetailCollectionScreen: entry(
    () => import('@/features/premium/pages/classic/DetailCollectionPage'),
  ),
  SpecialCollectionCatalogueScreen: entry(
    () => import('@/features/premium/pages/classic/SpecialCollectionCataloguePage'),
  ),
  CollectionTopicScreen: entry(
    () => import('@/features/premium/pages/classic/CollectionTopicPage'),
  ),
  InternalBrowserScreen: entry(() => import('@/features/story/pages/browsers/InternalWebViewPage')),
  ExternalBrowserScreen: entry(() => import('@/features/story/pages/browsers/InAppBrowser')),
  UserContentScreen: entry(() => import('@/features/channels/pages/classic/UserContentPage'), {
    wrappers: [AfterInteractions],
  }),
  KabarDaerahScreen: entry(() => import('@/features/widgets/pages/KabarDaerahPage')),
  ChannelDetailScreen: entry(() => import('@/features/channels/pages/classic/ChannelDetailPage'), {
    props: { showWAFloatingButton: true },
  }),
  HeaderManagementScreen: entry(
    () => import('@/features/channels/pages/classic/HeaderManagementPageWithTracker'),
  ),
  RegisterScreen: entry(() => import('@/features/account/pages/RegisterPage'), {
    wrappers: [GuestOnly],
  }),
  ForgotPasswordScreen: entry(() => import('@/features/account/pages/ForgotPasswordPage'), {
    wrappers: [GuestOnly],
  }),
  CreatePasswordScreen: entry(() => import('@/features/account/pages/CreatePasswordPage'), {
    wrappers: [GuestOnly],
  }),
  ResetPasswordScreen: entry(() => import('@/features/account/pages/ResetPasswordPage'), {
    wrappers: [GuestOnly],
  }),
  VerificationScreen: entry(() => import('@/features/account/pages/VerificationPage'), {
    wrappers: [GuestOnly],
  }),
  VerifyEmailScreen: entry(() => import('@/features/account/pages/VerifyEmailPage')),
  DarkModeScreen: entry(() => import('@/features/profile/pages/DarkModeSettingPage'), {
    wrappers: [AfterInteractions],
  }),
  CommentsScreen: entry(() => import('@/features/comments/pages/CommentsPage')),
  DeveloperInfoScreen: entry(() => import('@/app/pages/DeveloperInfoPage'), { props: withTracker }),
  FeatureFlagScreen: entry(() => import('@/app/pages/FeatureFlagPage')),
  AbtestScreen: entry(() => import('@/app/pages/AbtestPage')),
  SummaryScreen: entry(() => import('@/features/channels/pages/SummaryPage')),
  UserCampaignScreen: entry(() => import('@/features/widgets/pages/UserCampaignPage'), {
    wrappers: [AfterInteractions],
  }),
  UserCampaignDetailScreen: entry(() => import('@/features/widgets/pages/UserCampaignDetailPage'), {
    wrappers: [AfterInteractions],
  }),
  OrganisationScreen: entry(
    () => import('@/features/story/pages/classic/OrganisationInfoPageWrapper'),
  ),
  NotificationManagerSettingsScreen: entry(
    () => import('@/features/notifications/pages/NotificationPreferencesPage'),
    { wrappers: [LoginOnly] },
  ),
  QuickPostCommentScreen: entry(
    () => import('@/features/running-news/pages/classic/QuickPostCommentpage'),
  ),
  ReportScreen: entry(() => import('@/features/comments/pages/ReportPageQueryWrapper'), {
    wrappers: [AfterInteractions],
  }),
  ReportSuccessScreen: entry(() => import('@/features/comments/pages/ReportSuccessPage'), {
    wrappers: [AfterInteractions],
  }),
  MyContentScreen: entry(() => import('@/features/writing/pages/MyContentPage'), {
    wrappers: [LoginOnly],
  }),
  EditorScreen: entry(() => import('@/features/writing/pages/StoryEditorPage')),
  PrePublishStoryScreen: entry(() => import('@/features/writing/pages/PrePublishPage')),
  SelectChannelEditorScreen: entry(() => import('@/features/writing/pages/SelectChannelPage')),
  SelectTopicEditorScreen: entry(() => import('@/features/writing/pages/SelectTopicPage')),
  SelectMarkAsScreen: entry(() => import('@/features/writing/pages/SelectMarkAsPage')),
  SummarySocialScreen: entry(() => import('@/features/writing/pages/SummarySocialPage')),
  AgreementScreen: entry(() => import('@/features/writing/pages/AgreementPage')),
  RunningNewsDetailScreen: entry(
    () => import('@/features/running-news/pages/classic/RunningNewsDetailpage'),
  ),
  QuickStoryImageLightboxScreen: entry(
    () => import('@/features/running-news/pages/QuickStoryImageLightboxPage'),
  ),
  RunningNewsCatalogueScreen: entry(
    () => import('@/features/running-news/pages/classic/RunningNewsCataloguePage'),
  ),
  RamadhanDetailScreen: entry(() => import('@/features/widgets/pages/RamadhanDetailPage')),
  TNCScreen: entry(() => import('@/features/account/pages/TNCPage')),
  DownloadTNCAgreementScreen: entry(
    () => import('@/features/account/pages/DownloadTNCAgreementPage'),
    { wrappers: [LoginOnly] },
  ),
  ...ministryReportScreens,
  MinistryReportDetailScreen: entry(
    () => import('@/features/widgets/pages/MinistryReportDetailPage'),
  ),
  AudioStoryScreen: entry(() => import('@/features/media/pages/AudioStoryPage')),
  AudioStoryDetailScreen: entry(() => import('@/features/media/pages/AudioStoryDetailPage')),
}
