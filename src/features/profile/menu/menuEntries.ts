import type { Channel, CurrentUser, PremiumTopic } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import type { IconName } from '@/uikit2'
import { companyPage } from './companyPage'

/**
 * A plain row of the menu, in both interfaces. `Icon` can be set, because `uikit` and `uikit2` name some icons
 * differently.
 */
export interface MenuEntry<Icon extends string = IconName> {
  qaTag?: string
  name: string
  icon?: { name: Icon }
  /** A path inside the app. */
  to?: string
  onClick?: () => void
  tracker?: { clickEventName?: string; context?: Record<string, unknown> }
  redDot?: boolean
  label?: MenuEntryLabel
}

type MenuEntryLabel = 'NEW' | 'INTERNAL'

export const labelTexts: Record<MenuEntryLabel, string> = { NEW: 'Baru', INTERNAL: 'Internal' }

/** The rows that both menus have. Each menu has its own order, and changes some icons and labels. */
export const commonEntries = {
  darkMode: {
    qaTag: 'nb-dark-mode',
    name: 'Mode Gelap',
    icon: { name: 'moon' },
    to: '/darkmode-settings',
    tracker: { clickEventName: EventTypes.CLICK_DARK_MODE },
  },
  partnership: {
    qaTag: 'nb-partnership',
    name: 'Informasi Kerja Sama',
    icon: { name: 'mail' },
    to: companyPage('collaboration'),
    tracker: { clickEventName: EventTypes.CLICK_PARTNERSHIP },
  },
  breakingNews: {
    qaTag: 'nb-breaking-news',
    name: 'Breaking News',
    icon: { name: 'breaking-news' },
    to: '/breakingnews',
    tracker: { clickEventName: EventTypes.CLICK_BREAKING_NEWS_CATALOGUE },
  },
  video: {
    qaTag: 'nb-video',
    name: 'Video Story',
    icon: { name: 'tv' },
    to: '/video-story',
    tracker: { clickEventName: EventTypes.CLICK_VIDEO },
  },
  trending: {
    qaTag: 'nb-trending',
    name: 'Trending',
    icon: { name: 'trending-up' },
    to: '/trending',
    tracker: { clickEventName: EventTypes.CLICK_TRENDING },
  },
  regionalNews: {
    qaTag: 'nb-kabar-daerah',
    name: 'Kabar Daerah',
    icon: { name: 'map-pin' },
    to: '/kabar-daerah',
    tracker: { clickEventName: EventTypes.CLICK_KABAR_DAERAH },
  },
  userContent: {
    qaTag: 'nb-opini-cerita',
    name: 'Opini & Cerita',
    icon: { name: 'edit-line' },
    to: '/opini-cerita',
    tracker: { clickEventName: EventTypes.CLICK_USER_CONTENT },
  },
  leaderboard: {
    qaTag: 'nb-writer-scoreboard',
    name: 'Peringkat Penulis',
    icon: { name: 'list' },
    to: '/user-campaign',
    tracker: { clickEventName: EventTypes.CLICK_LEADERBOARD },
  },
  howToWrite: {
    qaTag: 'nb-how-to-write',
    name: 'Cara Menulis di lorvanta',
    to: '/kolaborasi/cara-sukses-menulis-di-lorvanta-1vCuZrrTxYy',
    tracker: { clickEventName: EventTypes.CLICK_INFORMASI_MENULIS },
  },
  myContent: {
    qaTag: 'nb-mycontent',
    name: 'Konten Saya',
    icon: { name: 'file-text' },
    to: '/my-content',
    tracker: { clickEventName: EventTypes.CLICK_MY_CONTENT },
  },
  history: {
    qaTag: 'nb-history',
    name: 'Riwayat Baca',
    icon: { name: 'history' },
    to: '/history',
    tracker: { clickEventName: EventTypes.CLICK_HISTORY },
  },
  developerInfo: {
    qaTag: 'nb-internal',
    name: 'Developer Info',
    icon: { name: 'lorvanta-gray' },
    to: '/developer-info',
    redDot: true,
    label: 'INTERNAL',
  },
} satisfies Record<string, MenuEntry>

export const composeProfileEntry = ({ username }: CurrentUser): MenuEntry => ({
  qaTag: 'nb-profile-page',
  name: 'Halaman Profil',
  icon: { name: 'user' },
  to: `/${username}`,
  tracker: { clickEventName: EventTypes.CLICK_PROFILE },
})

export const composeSettingsEntry = (user: CurrentUser): MenuEntry => ({
  qaTag: 'nb-settings',
  name: 'Pengaturan dan Privasi',
  icon: { name: 'settings' },
  to: '/profile/settings',
  redDot: user.userTermsAndConditionsAgreement?.status !== 'AGREED',
  tracker: { clickEventName: EventTypes.CLICK_SETTINGS },
})

export const composePremiumTopicEntry = (
  { id, name, slug }: Pick<PremiumTopic, 'id' | 'name' | 'slug'>,
  index: number,
): MenuEntry => ({
  qaTag: 'nb-premium-topic',
  name: name ?? '',
  icon: { name: 'tag' },
  to: `/topic/${slug}`,
  tracker: {
    clickEventName: EventTypes.CLICK_PREMIUM_TOPIC,
    context: { additional_info: id, object_position: index + 1 },
  },
})

export const composeChannelEntry = ({
  id,
  name,
  slug,
}: Pick<Channel, 'id' | 'name' | 'slug'>): MenuEntry => ({
  qaTag: 'nb-channel',
  name: name ?? '',
  to: `/channel/${slug}`,
  tracker: { clickEventName: EventTypes.CLICK_CHANNEL, context: { additional_info: id } },
})
