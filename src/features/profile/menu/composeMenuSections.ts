import type { Channel, CurrentUser, PremiumTopic } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { companyPage } from './companyPage'
import { composeAboutEntries } from './composeAboutEntries'
import { isStaff } from './isStaff'
import type { AboutHead, MenuEntry, MenuSectionItem } from './MenuSectionItem'

interface Sources {
  currentUser?: CurrentUser | null
  /** There is a session, and no word yet on whose it is. */
  isReaderUnknown?: boolean
  premiumTopics: Pick<PremiumTopic, 'id' | 'name' | 'slug'>[]
  channels: Pick<Channel, 'id' | 'name' | 'slug'>[]
  galleryTopicID?: string
  about: AboutHead
  login: () => void
  logout: MenuEntry
}

/** The whole menu, which is shorter for a guest. */
export function composeMenuSections(sources: Sources): MenuSectionItem[] {
  const { currentUser, channels, about, logout } = sources
  const guestRows = sources.isReaderUnknown
    ? [darkMode, separator]
    : composeGuestRows(sources.login)
  return [
    ...(currentUser ? composeOwnRows(currentUser) : guestRows),
    entry({
      qaTag: 'nb-partnership',
      name: 'Informasi Kerja Sama',
      icon: { name: 'mail' },
      to: companyPage('collaboration'),
      tracker: { clickEventName: EventTypes.CLICK_PARTNERSHIP },
    }),
    separator,
    ...composeSectionEntries(sources).map(entry),
    separator,
    ...channels.map(({ id, name, slug }) =>
      entry({
        qaTag: 'nb-channel',
        name: name ?? '',
        to: `/channel/${slug}`,
        tracker: { clickEventName: EventTypes.CLICK_CHANNEL, context: { additional_info: id } },
      }),
    ),
    ...(channels.length > 0 ? [separator] : []),
    entry({
      qaTag: 'nb-how-to-write',
      name: 'Cara Menulis di lorvanta',
      to: '/kolaborasi/cara-sukses-menulis-di-lorvanta-1vCuZrrTxYy',
      tracker: { clickEventName: EventTypes.CLICK_INFORMASI_MENULIS },
    }),
    { type: 'about-lorvanta-menu-head-section-item', value: about, position: null },
    ...(about.isVisible ? composeAboutEntries().map(entry) : []),
    ...(currentUser ? [entry(logout)] : []),
    { type: 'app-version-info-section-item', value: {}, position: null },
  ]
}

const entry = (value: MenuEntry): MenuSectionItem => ({
  type: 'menu-section-item',
  value,
  position: null,
})

const separator: MenuSectionItem = { type: 'menu-separator', value: {}, position: null }

const darkMode = entry({
  qaTag: 'nb-dark-mode',
  name: 'Mode Gelap',
  icon: { name: 'moon' },
  to: '/darkmode-settings',
  tracker: { clickEventName: EventTypes.CLICK_DARK_MODE },
})

const composeGuestRows = (login: () => void): MenuSectionItem[] => [
  entry({
    qaTag: 'login',
    name: 'Login',
    onClick: login,
    tracker: { clickEventName: EventTypes.CLICK_LOGIN },
  }),
  darkMode,
  separator,
]

function composeOwnRows(user: CurrentUser): MenuSectionItem[] {
  return [
    { type: 'profile-menu-section-item', value: user, position: null },
    separator,
    { type: 'create-story-button-section-item', value: {}, position: null },
    entry({
      qaTag: 'nb-mycontent',
      name: 'Konten Saya',
      icon: { name: 'file-text' },
      to: '/my-content',
      tracker: { clickEventName: EventTypes.CLICK_MY_CONTENT },
    }),
    separator,
    entry({
      qaTag: 'nb-profile-page',
      name: 'Halaman Profil',
      icon: { name: 'user' },
      to: `/${user.username}`,
      tracker: { clickEventName: EventTypes.CLICK_PROFILE },
    }),
    entry({
      qaTag: 'nb-settings',
      name: 'Pengaturan dan Privasi',
      icon: { name: 'settings' },
      to: '/profile/settings',
      redDot: user.userTermsAndConditionsAgreement?.status !== 'AGREED',
      tracker: { clickEventName: EventTypes.CLICK_SETTINGS },
    }),
    entry({
      qaTag: 'nb-history',
      name: 'Riwayat Baca',
      icon: { name: 'history' },
      to: '/history',
      tracker: { clickEventName: EventTypes.CLICK_HISTORY },
    }),
    ...(isStaff(user) ? [developerInfo] : []),
    darkMode,
    separator,
  ]
}

const developerInfo = entry({
  qaTag: 'nb-internal',
  name: 'Developer Info',
  icon: { name: 'lorvanta-gray' },
  to: '/developer-info',
  redDot: true,
  label: 'INTERNAL',
})

const composeSectionEntries = ({ premiumTopics, galleryTopicID = '' }: Sources): MenuEntry[] => [
  {
    qaTag: 'nb-breaking-news',
    name: 'Breaking News',
    icon: { name: 'breaking-news' },
    to: '/breakingnews',
    redDot: true,
    label: 'NEW',
    tracker: { clickEventName: EventTypes.CLICK_BREAKING_NEWS_CATALOGUE },
  },
  {
    qaTag: 'nb-video',
    name: 'Video Story',
    icon: { name: 'tv' },
    to: '/video-story',
    label: 'NEW',
    tracker: { clickEventName: EventTypes.CLICK_VIDEO },
  },
  ...premiumTopics.map(
    ({ id, name, slug }, index): MenuEntry => ({
      qaTag: 'nb-premium-topic',
      name: name ?? '',
      icon: { name: 'tag' },
      to: `/topic/${slug}`,
      tracker: {
        clickEventName: EventTypes.CLICK_PREMIUM_TOPIC,
        context: { additional_info: id, object_position: index + 1 },
      },
    }),
  ),
  {
    qaTag: 'nb-lorvantaplus',
    name: 'lorvantaPLUS',
    icon: { name: 'lorvanta-plus' },
    to: '/lorvanta-plus',
    tracker: { clickEventName: EventTypes.CLICK_COLLECTION_CATALOGUE },
  },
  {
    qaTag: 'nb-trending',
    name: 'Trending',
    icon: { name: 'trending-up' },
    to: '/trending',
    tracker: { clickEventName: EventTypes.CLICK_TRENDING },
  },
  {
    qaTag: 'nb-kabar-daerah',
    name: 'Kabar Daerah',
    icon: { name: 'map-pin' },
    to: '/kabar-daerah',
    tracker: { clickEventName: EventTypes.CLICK_KABAR_DAERAH },
  },
  {
    qaTag: 'nb-gallery-photo',
    name: 'Gallery Foto',
    icon: { name: 'camera' },
    to: '/topic/galeri-foto',
    tracker: {
      clickEventName: EventTypes.CLICK_PHOTO_GALLERY,
      context: { additional_info: galleryTopicID },
    },
  },
  {
    qaTag: 'nb-opini-cerita',
    name: 'Opini & Cerita',
    icon: { name: 'edit-line' },
    to: '/opini-cerita',
    tracker: { clickEventName: EventTypes.CLICK_USER_CONTENT },
  },
  {
    qaTag: 'nb-writer-scoreboard',
    name: 'Peringkat Penulis',
    icon: { name: 'list' },
    to: '/user-campaign',
    tracker: { clickEventName: EventTypes.CLICK_LEADERBOARD },
  },
]
