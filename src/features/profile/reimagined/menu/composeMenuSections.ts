import type { Channel, CurrentUser, PremiumTopic } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { composeAboutEntries } from '../../menu/composeAboutEntries'
import { isStaff } from '../../menu/isStaff'
import type { AboutHead, MenuRow, MenuSectionItem } from '../../menu/MenuSectionItem'
import {
  commonEntries,
  composeChannelEntry,
  composePremiumTopicEntry,
  composeProfileEntry,
  composeSettingsEntry,
  type MenuEntry,
} from '../../menu/menuEntries'

interface Sources {
  currentUser?: CurrentUser | null
  /** The reader is logged in, but their record hasn't loaded yet. */
  isReaderUnknown?: boolean
  premiumTopics: Pick<PremiumTopic, 'id' | 'name' | 'slug'>[]
  channels: Pick<Channel, 'id' | 'name' | 'slug'>[]
  galleryTopicID?: string
  about: AboutHead
  login: () => void
  logout: MenuRow
}

/** The whole menu, which is shorter for a guest. */
export function composeMenuSections(sources: Sources): MenuSectionItem[] {
  const { currentUser, channels, about, logout } = sources
  const guestRows = sources.isReaderUnknown
    ? [darkMode, separator]
    : composeGuestRows(sources.login)
  return [
    ...(currentUser ? composeOwnRows(currentUser) : guestRows),
    entry(commonEntries.partnership),
    separator,
    ...composeSectionEntries(sources).map(entry),
    separator,
    ...channels.map(channel => entry(composeChannelEntry(channel))),
    ...(channels.length > 0 ? [separator] : []),
    entry(commonEntries.howToWrite),
    { type: 'about-lorvanta-menu-head-section-item', value: about, position: null },
    ...(about.isVisible ? composeAboutEntries().map(entry) : []),
    ...(currentUser ? [entry(logout)] : []),
    { type: 'app-version-info-section-item', value: {}, position: null },
  ]
}

const entry = (value: MenuRow): MenuSectionItem => ({
  type: 'menu-section-item',
  value,
  position: null,
})

const separator: MenuSectionItem = { type: 'menu-separator', value: {}, position: null }

const darkMode = entry(commonEntries.darkMode)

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

const composeOwnRows = (user: CurrentUser): MenuSectionItem[] => [
  { type: 'profile-menu-section-item', value: user, position: null },
  separator,
  { type: 'create-story-button-section-item', value: {}, position: null },
  entry(commonEntries.myContent),
  separator,
  entry(composeProfileEntry(user)),
  entry(composeSettingsEntry(user)),
  entry(commonEntries.history),
  ...(isStaff(user) ? [entry(commonEntries.developerInfo)] : []),
  darkMode,
  separator,
]

const composeSectionEntries = ({ premiumTopics, galleryTopicID = '' }: Sources): MenuEntry[] => [
  { ...commonEntries.breakingNews, redDot: true, label: 'NEW' },
  { ...commonEntries.video, label: 'NEW' },
  ...premiumTopics.map(composePremiumTopicEntry),
  {
    qaTag: 'nb-lorvantaplus',
    name: 'lorvantaPLUS',
    icon: { name: 'lorvanta-plus' },
    to: '/lorvanta-plus',
    tracker: { clickEventName: EventTypes.CLICK_COLLECTION_CATALOGUE },
  },
  commonEntries.trending,
  commonEntries.regionalNews,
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
  commonEntries.userContent,
  commonEntries.leaderboard,
]
