import {
  type NavigatorScreenParams,
  type RouteProp,
  StackActions,
  type StackActionType,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import type { StackNavigationProp, StackScreenProps } from '@react-navigation/stack'
import type { DeleteReasonType } from '@/core/data/schemaTypes'

/** If a link has opened the route, `query` is the link's query string, with or without the "?". */
type Linked = { query?: string }
type Needs<Params> = Params & Linked
type Takes<Params = unknown> = (Partial<Params> & Linked) | undefined

type StoryAddress = { author?: string; slug: string }
type Pictures = { shadow?: string; imageIndex?: number; images?: unknown; title?: string }
type CommentTarget = { autoFocusCommentEditor?: boolean; replyCommentPayload?: unknown }

/** The routes that exist in both interfaces. */
type SharedRoutes = {
  Tab: NavigatorScreenParams<TabRoutes> | undefined
  ChannelOnboarding: Takes
  WelcomeScreen: Takes<{ welcomeScreenType: string }>
  ServerDown: Takes
  Maintenance: Takes
  InternalBrowser: Takes
  ExternalBrowser: Takes
  DeveloperInfo: Takes
  FeatureFlagDev: Takes
  AbTestDev: Takes

  Login: Takes<{ shouldStay: boolean }>
  PhoneNumberLogin: Takes
  PhoneNumberVerifyOtp: Needs<{ phoneNumber: string }>
  PhoneNumberRegisterProfile: Needs<{ phoneNumber: string }>
  Register: Takes<{ shouldStay: boolean }>
  Verification: Needs<{ type: string }>
  ForgotPassword: Takes
  ResetPassword: Takes
  CreatePassword: Takes<{ title: string }>
  VerifyEmail: Takes<{ title: string }>
  TermsAndCondition: Takes
  DownloadTermsAndConditionAgreement: Needs<{ id: string }>

  UserProfileSetting: Takes
  UserManageEmail: Takes
  UserManagePassword: Takes
  PhoneNumberSetting: Takes
  PhoneNumberSettingVerifyOtp: Needs<{ phoneNumber: string }>
  UserDeleteAccount: Takes
  UserDeleteAccountVerification: Takes<{ deleteReason: DeleteReasonType; otherReason: string }>
  DarkModeSetting: Takes

  Profile: Needs<{ author: string; slug?: string; 0?: string }>
  ProfileFollow: Needs<{ author: string; slug: string }>
  ProfileEdit: Takes<{ shouldGoBack: boolean | string }>
  Notification: Takes
  NotificationsManagerSettings: Takes
  SearchResult: Needs<{ keyword: string; tab?: string }>

  DetailStory: Needs<StoryAddress & { shadow?: string; shoudDoGarbageCollect?: boolean }>
  DetailComment: Needs<StoryAddress & CommentTarget>
  Report: Needs<{ type: string; slug: string; commentID?: string }>
  ReportSuccess: Takes<{ type: string; value: string }>

  DetailChannel: Needs<{ slug: string }>
  TopicDetail: Needs<{ slug: string }>
  Trending: Takes<{ slug: string }>
  UserContent: Takes
  History: Takes
  Summary: Needs<{ summaryId: string }>

  RunningNewsCatalogue: Takes
  RunningNewsDetail: Needs<{ slug: string; quickStoryID?: string; galleryIndex?: string }>
  QuickStoryImageLightbox: Needs<{ id: string; slug: string } & Pictures>

  DetailVideoStory: Needs<{ author?: string; id: string }>
  AudioStory: Takes
  DetailAudioStory: Needs<{ id: string }>

  KabarDaerah: Takes
  UserCampaign: Takes
  UserCampaignDetail: Needs<{ campaignID: string }>
  RamadhanDetail: Takes<{ city: string }>
  MinistryReport: NavigatorScreenParams<MinistryReportRoutes> | undefined
  MinistryReportDetail: Needs<{ slug: string }>

  MyContent: Takes<{ slug: string }>
  StoryEditor: Takes<{ slug: string }>
  PrePublishStory: Needs<{ slug: string }>
  SelectChannelEditor: Needs<{ slug: string }>
  SelectTopicEditor: Needs<{ slug: string }>
  SelectMarkAsEditor: Needs<{ slug: string }>
  SummarySocialEditor: Needs<{ slug: string }>
  Agreement: Takes
}

export type ClassicRoutes = SharedRoutes & {
  InitialPage: Takes
  Search: Takes
  FindResult: Needs<{ keyword: string; tab?: string }>
  DetailStoryImages: Needs<StoryAddress & Pictures>
  Organization: Needs<{ author: string }>
  PromotedTopic: Needs<{ slug: string; 0?: string }>
  HeaderManagement: Takes
  QuickPostDetailComment: Needs<{ slug: string } & CommentTarget>

  Video: Takes<{ tab: string }>
  VideoChannel: Needs<{ slug: string; tab?: string }>
  DetailCollection: Needs<{ slug: string }>
  SpecialCollection: Takes<{ 0: string }>
  CollectionTopic: Needs<{ slug: string }>
}

export type DefaultRoutes = SharedRoutes & {
  NotFound: Takes
  DetailStoryImage: Needs<StoryAddress & Pictures>
  OrganisationInfo: Needs<{ author: string; slug?: string }>
  QuickDetailStory: Needs<{ slug: string; highlighted_comment?: string }>

  Snap: Needs<{ snapID: string; snapContentID: string }>
  VideoStory: Takes<{ tab: string }>
  LorvantaPlusCatalogue: Takes
  LorvantaPlusCategory: Needs<{ slug: string }>
  LorvantaPlusDetail: Needs<{ slug: string }>
}

export type ClassicTabRoutes = {
  Home: Takes
  Newest: Takes
  CollectionCatalogue: Takes
  InstantDetailVideoStory: Takes<{ author: string; id: string }>
  Menu: Takes
}

export type DefaultTabRoutes = { Home: Takes; ForYou: Takes; Latest: Takes; Menu: Takes }

type TabRoutes = ClassicTabRoutes & DefaultTabRoutes

export type MinistryReportRoutes = {
  MinistryReportHome: Takes
  MinistryReportMethodology: Takes
  MinistryReportAbout: Takes
  MinistryReportContact: Takes
}

/** All routes that can be opened by name. Many pages are used in both interfaces, so this has the routes of both. */
export type StackRoutes = ClassicRoutes & DefaultRoutes

/** All routes with their parameters, including the tabs. */
export type Routes = StackRoutes & TabRoutes & MinistryReportRoutes
export type RouteName = keyof Routes

declare global {
  namespace ReactNavigation {
    interface RootParamList extends StackRoutes {}
  }
}

export type StackNavigation = StackNavigationProp<StackRoutes>
export type PageProps<Name extends RouteName> = StackScreenProps<Routes, Name>
export type AnyRoute = RouteProp<Routes>

export const useStackNavigation = () => useNavigation<StackNavigation>()

/** The parameters of the page's own route: `useRouteParams<'TopicDetail'>()`. */
export function useRouteParams<Name extends RouteName>() {
  return (useRoute().params ?? {}) as NonNullable<Routes[Name]>
}

type AllParams = NonNullable<Routes[Exclude<RouteName, 'Tab' | 'MinistryReport'>]>
type KeysOf<Union> = Union extends unknown ? keyof Union : never
type ValueOf<Union, Key> = Union extends unknown
  ? Key extends keyof Union
    ? Union[Key]
    : never
  : never

/** The parameters of all routes, for components that are used on many pages, such as a header. */
export type AnyParams = { [Key in KeysOf<AllParams>]?: ValueOf<AllParams, Key> }

export const paramsOf = (route?: { params?: object }): AnyParams => route?.params ?? {}

type StackAction = <Name extends keyof StackRoutes>(
  name: Name,
  ...params: undefined extends StackRoutes[Name]
    ? [params?: StackRoutes[Name]]
    : [params: StackRoutes[Name]]
) => StackActionType

/** Like `StackActions`, but TypeScript checks the route's name and parameters. */
export const RouteActions: Record<'push' | 'replace' | 'popTo', StackAction> = {
  push: (name, ...[params]) => StackActions.push(name, params),
  replace: (name, ...[params]) => StackActions.replace(name, params),
  popTo: (name, ...[params]) => StackActions.popTo(name, params),
}
