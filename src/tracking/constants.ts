/**
 * Constants for tracking events. The tracking services expect exactly these values, so don't correct misspelled ones.
 * The same value can have different meanings in different fields.
 */
export { EventTypes } from './eventTypes'
export { CardNames, CardTypes, PageTypes } from './pageAndCardTypes'

export const NotificationTypes = {
  APPROVE_STORY_PUBLICATION_SUBMISSION: 'approved_story',
  CONTRIBUTOR_INVITATION: 'contributor_invitation',
  MEMBER_INVITATION: 'member_invitation',
  OWNER_INVITATION: 'owner_invitation',
  PUSH_NOTIFICATION_STORY: 'push_notification_story',
  PUSH_NOTIFICATION_COLLECTION_STORY: 'push_notification_collection_story',
  PUSH_NOTIFICATION_BREAKING_NEWS: 'push_notification_breaking_news',
  USER_COMMENT_YOUR_STORY: 'user_comment_your_story',
  USER_FOLLOW_YOU: 'user_follow_you',
  USER_LIKE_YOUR_COMMENT: 'user_like_your_comment',
  USER_LIKE_YOUR_STORY: 'user_like_your_story',
  USER_MENTION_YOU: 'user_mention_you',
  USER_REPLY_YOUR_COMMENT: 'user_reply_your_comment',
  REJECT_STORY_PUBLICATION_SUBMISSION: 'rejected_story',
  USER_JOIN_CORPORATE_PUBLISHER_AS_MEMBER: 'user_join_corporate_publisher_as_member',
} as const

export const ObjectCardTypes = {
  AUTO_HEIGHT_CARD: 'auto_height_card',
  REGULAR: 'regular',
  SMALL_CARD: 'small_card',
  BIG_CARD: 'big_card',
} as const

export const ProfileTypes = {
  MEDIA: 'media',
  PUBLISHER: 'publisher',
  PREMIUM_PUBLISHER: 'premium_publisher',
  USER: 'user',
} as const

export const StoryTypes = {
  APP_ONLY: 'app_only',
  PAID_STORY: 'paid_story',
  REGULAR: 'regular',
  LORVANTA_PLUS: 'lorvanta_plus',
  BREAKING_NEWS: 'breaking_news',
  QUICK_POST: 'quick_post',
} as const

/** Not used by the app itself. */
export const StoryCardTypes = {
  HEADLINE: 'headline',
} as const

export const SearchTabTypes = {
  STORY: 'story',
  VIDEO_STORY: 'video_story',
  COLLECTION: 'collection',
  TOPIC: 'topic',
  USER: 'user',
  PUBLISHER: 'publisher',
} as const

export const SortTypes = {
  RECOMMENDED: 'rekomendasi',
  LATEST: 'terbaru',
  OLDEST: 'terlama',
} as const

export const MinistrySortTypes = {
  DEFAULT: 'urutan kementerian',
  DESC: 'nilai tertinggi',
  ASC: 'nilai terendah',
} as const

export const SearchStoryResultType = {
  RELEVANCE: 'relevansi',
  NEWEST: 'terbaru',
} as const

export const MenuNames = {
  PAID: 'paid',
  SELECTED: 'pilihan_redaksi',
} as const

export const MenuLabel = {
  NEW: 'baru',
  NO_LABEL: 'non_label',
} as const

/** Not used by the app itself. */
export const TooltipContextTypes = {
  NAME_USER_CAMPAIGN: 'user_campaign',
  POSITION_MENU: 'menu',
} as const

export const ContentTabs = {
  MY_DRAFT: 'my-draft',
  PENDING: 'pending',
  PUBLISHED: 'published',
  REJECTED: 'rejected',
  SCHEDULED: 'scheduled',
} as const

export const LoginProvider = {
  FB: 'facebook',
  GOOGLE: 'google',
  PHONE: 'phone number',
  APPLE: 'apple',
} as const

export const BannerTypes = {
  LOGIN: 'login',
  REGISTER: 'register',
  ADD_EMAIL: 'add_email',
  ADD_PHONE_NUMBER: 'add_phone_number',
  VERIFICATION_EMAIL: 'verification_email',
  VERIFICATION_PHONE_NUMBER: 'verification_phone_number',
  PROFILE_METERS: 'profile_meters',
  WA_CHANNEL: 'wa_channel',
} as const

export const SchemaType = {
  FAQ: 'faq',
  RECIPE: 'recipe',
  HOW_TO: 'how_to',
  NON_SCHEMA: 'non_schema',
} as const

export const AnnouncementTypes = {
  VIDEO_STORY: 'video_story',
} as const

export const PopupTypes = {
  POPUP_AGREEMENT: 'popup_agreement',
  CONFIRMATION_POPUP_AGREEMENT: 'confirmation_popup_agreement',
  DECLINED_POPUP_AGREEMENT: 'declined_popup_agreement',
} as const
