import type {
  ClassicRoutes,
  ClassicTabRoutes,
  DefaultRoutes,
  DefaultTabRoutes,
  MinistryReportRoutes,
} from './routes'

/** A route with several paths matches all of them. Its links use the first one. */
type Path = string | readonly string[]

/** A route that is a navigator has a path for each of its screens. */
export type Paths = Path | Readonly<Record<string, Path>>

type Table<Routes, Tabs> = {
  [Name in keyof Routes]: Name extends 'Tab'
    ? Record<keyof Tabs, Path>
    : Name extends 'MinistryReport'
      ? Record<keyof MinistryReportRoutes, Path>
      : Path
}

/**
 * The path that each route of the classic interface has on the web site. The first match is opened, so paths that begin
 * with a parameter come last.
 */
export const classicPaths = {
  Tab: {
    Home: '',
    Newest: 'newest',
    CollectionCatalogue: 'lorvanta-plus',
    Menu: 'menu',
    InstantDetailVideoStory: 'instant-video-story',
  },
  Notification: ['notifications', 'notification'],
  Login: 'login',
  Search: 'search',
  History: 'history',
  KabarDaerah: 'kabar-daerah',
  UserContent: 'opini-cerita',
  Video: 'video-story/:tab?',
  Register: 'register',
  ForgotPassword: 'forgot-password',
  CreatePassword: 'create-password',
  ResetPassword: 'reset-password',
  VerifyEmail: 'verify-email',
  TermsAndCondition: 'ketentuan-dan-kebijakan-privasi',
  DownloadTermsAndConditionAgreement: 'ketentuan-dan-kebijakan-privasi/agreement/:id',
  MinistryReport: {
    MinistryReportHome: 'zudodozirozi',
    MinistryReportMethodology: 'zudodozirozi/methodology',
    MinistryReportAbout: 'zudodozirozi/about',
    MinistryReportContact: 'zudodozirozi/contact',
  },
  MinistryReportDetail: 'zudodozirozi/:slug',
  MyContent: 'my-content/:slug?',
  UserCampaign: 'user-campaign',
  DeveloperInfo: 'developer-info',
  FeatureFlagDev: 'feature-flag-dev',
  AbTestDev: 'abtest-dev',
  DarkModeSetting: 'darkmode-settings',
  InternalBrowser: 'internal-webview',
  ExternalBrowser: 'browser',
  HeaderManagement: 'channel-manager',
  PhoneNumberLogin: 'login/phone-number',
  ChannelOnboarding: 'onboarding/channel',
  WelcomeScreen: 'onboarding/welcome-screen',
  NotificationsManagerSettings: 'notifications/setting',
  UserProfileSetting: 'profile/settings',
  ProfileEdit: 'profile/edit/:shouldGoBack?',
  UserDeleteAccount: 'profile/settings/delete-account',
  UserDeleteAccountVerification: 'profile/settings/delete-account/verification',
  ReportSuccess: 'report/success',
  UserCampaignDetail: 'user-campaign/:campaignID',
  Verification: 'verification/:type',
  Summary: 'summary/:summaryId',
  DetailChannel: 'channel/:slug',
  VideoChannel: 'channel/:slug/video-story/:tab?',
  SpecialCollection: 'lorvanta-plus/kategori/(pilihan|premium)',
  CollectionTopic: 'lorvanta-plus/kategori/:slug',
  StoryEditor: 'editor/:slug?',
  Trending: 'trending/:slug?',
  TopicDetail: 'topic/:slug',
  PromotedTopic: '(promote)/:slug',
  DetailCollection: 'lorvanta-plus/:slug',
  RunningNewsCatalogue: 'breakingnews',
  RunningNewsDetail: [
    'breakingnews/:slug',
    'breakingnews/:slug/quickstory/:quickStoryID',
    'breakingnews/:slug/quickstory/:quickStoryID/gallery/:galleryIndex',
  ],
  // Never opened by its path. It only gives the page views of the lightbox a path.
  QuickStoryImageLightbox: 'breakingnews/:slug',
  AudioStory: 'audio-story',
  DetailAudioStory: 'audio-story/:id',
  RamadhanDetail: 'jadwal-imsakiyah-ramadhan/:city?',
  Organization: ':author/organisation-info',
  ProfileFollow: ':author/:slug(follower|following)',
  Profile: ':author/(komentar|menyukai)?',
  PhoneNumberVerifyOtp: 'login/phone-number/:phoneNumber',
  PrePublishStory: 'editor/:slug/pre-publish',
  PhoneNumberRegisterProfile: 'login/phone-number/:phoneNumber/profile',
  SelectChannelEditor: 'editor/:slug/pre-publish/channel',
  SelectTopicEditor: 'editor/:slug/pre-publish/topic',
  SelectMarkAsEditor: 'editor/:slug/pre-publish/mark-as',
  SummarySocialEditor: 'editor/:slug/pre-publish/summary-social',
  UserManageEmail: 'profile/settings/email',
  UserManagePassword: 'profile/settings/password',
  PhoneNumberSetting: 'profile/settings/phone-number',
  PhoneNumberSettingVerifyOtp: 'profile/settings/phone-number/:phoneNumber',
  Report: 'report/:type/:slug/:commentID?',
  SearchResult: 'search/:keyword/:tab?',
  FindResult: 'find/:keyword/:tab?',
  QuickPostDetailComment: 'quickpost/:slug',
  DetailComment: ':author/response/:slug',
  DetailVideoStory: ':author/video/:id',
  DetailStory: ':author/:slug/:shadow?',
  // Never opened by its path, which is that of `DetailStory`. It only gives the page views of a story's pictures a
  // path.
  DetailStoryImages: ':author/:slug/:shadow?',
  // These can't be opened by a link.
  InitialPage: [],
  ServerDown: [],
  Maintenance: [],
  Agreement: [],
} as const satisfies Table<ClassicRoutes, ClassicTabRoutes>

/**
 * The path of every route in the default interface. If a link matches several paths, the most specific one is opened,
 * not the first one.
 */
export const defaultPaths = {
  ...classicPaths,
  // The path "search" opens the home screen, because the search is a layer on top of it.
  Tab: { Home: ['', 'search'], ForYou: 'for-you', Latest: ['newest', 'latest'], Menu: 'menu' },
  Notification: ['notification', 'notifications'],
  LorvantaPlusCatalogue: classicPaths.Tab.CollectionCatalogue,
  LorvantaPlusCategory: classicPaths.CollectionTopic,
  LorvantaPlusDetail: classicPaths.DetailCollection,
  VideoStory: classicPaths.Video,
  Snap: ['snap/:snapID/:snapContentID', 'stories/:snapID/:snapContentID'],
  QuickDetailStory: classicPaths.QuickPostDetailComment,
  OrganisationInfo: ':author/:slug(organisation-info)',
  Profile: ':author/:slug(menyukai|komentar)?',
  DetailStory: ':author/:slug',
  DetailStoryImage: ':author/:slug/:shadow(1|2|3|4|full)',
  ChannelOnboarding: [],
  WelcomeScreen: [],
  QuickStoryImageLightbox: [],
  NotFound: '*',
} as const satisfies Table<DefaultRoutes, DefaultTabRoutes>

export const isPath = (paths: Paths): paths is Path =>
  typeof paths === 'string' || Array.isArray(paths)
