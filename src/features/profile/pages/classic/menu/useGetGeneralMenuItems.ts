import { use } from 'react'
import type { PremiumTopic } from '@/core/data/types'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindAllPinnedPremiumTopicsQuery } from '@/features/premium/operations/FindAllPinnedPremiumTopicsQuery'
import { companyPage } from '@/features/profile/menu/companyPage'
import { MenuIconContext } from '@/navigation/MenuIconContext'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import type { LegacyMenuItem } from './LegacyMenuItem'

/** The app's sections, with the pinned premium topics among them. */
export function useGetGeneralMenuItems() {
  const { anyPinnedBreakingNews } = use(MenuIconContext)
  const hasAudio = useFeature().isActive(FeatureFlagConstant.AUDIO_STORY)
  const topics = useFindAllPinnedPremiumTopicsQuery({
    errorPolicy: 'ignore',
    context: { cacheTtl: 60, persistedQuery: true },
  })
  const gallery = useFindTopicBySlugQuery({
    variables: { slug: 'galeri-foto' },
    errorPolicy: 'ignore',
    context: { persistedQuery: true },
  })
  return composeGeneralRows({
    anyPinnedBreakingNews,
    hasAudio,
    premiumTopics: topics.data?.FindAllPinnedPremiumTopics ?? [],
    galleryTopicID: gallery.data?.FindTopicBySlug?.id,
  })
}

interface Sources {
  anyPinnedBreakingNews: boolean
  hasAudio: boolean
  premiumTopics: Pick<PremiumTopic, 'id' | 'name' | 'slug'>[]
  galleryTopicID?: string
}

const ROWS_BEFORE_TOPICS = 5

export function composeGeneralRows(sources: Sources): LegacyMenuItem[] {
  const sections = composeSections(sources)
  const topics = sources.premiumTopics.map(({ id, name, slug }, index) => ({
    qaTag: 'nb-premium-topic',
    name: name ?? '',
    icon: { name: 'tag' },
    path: `/topic/${slug}`,
    trackingData: {
      click: EventTypes.CLICK_PREMIUM_TOPIC,
      context: { additional_info: id, object_position: index + 1 },
    },
  }))
  return [
    ...sections.slice(0, ROWS_BEFORE_TOPICS),
    ...topics,
    ...sections.slice(ROWS_BEFORE_TOPICS),
  ]
}

const audio: LegacyMenuItem = {
  qaTag: 'nb-audio',
  name: 'Audio Story',
  icon: { name: 'headphones' },
  path: '/audio-story',
  trackingData: { click: EventTypes.CLICK_PLAYLIST, context: { menu_label: 'baru' } },
  label: 'Baru',
}

const composeSections = (sources: Sources): LegacyMenuItem[] => [
  {
    qaTag: 'nb-dark-mode',
    name: 'Mode Gelap',
    icon: { name: 'moon' },
    path: '/darkmode-settings',
    trackingData: { click: EventTypes.CLICK_DARK_MODE },
    showSeparator: true,
  },
  {
    qaTag: 'nb-partnership',
    name: 'Informasi Kerja Sama',
    icon: { name: 'mail' },
    path: companyPage('collaboration'),
    trackingData: { click: EventTypes.CLICK_PARTNERSHIP },
    showSeparator: true,
  },
  {
    qaTag: 'nb-breaking-news',
    name: t('collection:breaking-news', 'Breaking News'),
    icon: { name: 'breaking-news-outline', redDot: sources.anyPinnedBreakingNews },
    path: '/breakingnews',
    trackingData: { click: EventTypes.CLICK_BREAKING_NEWS_CATALOGUE },
  },
  {
    qaTag: 'nb-video',
    name: t('common:video-story', 'Video Story'),
    icon: { name: 'tv' },
    path: '/video-story',
    trackingData: { click: EventTypes.CLICK_VIDEO },
  },
  ...(sources.hasAudio ? [audio] : []),
  {
    qaTag: 'nb-trending',
    name: t('story:trending', 'Trending'),
    icon: { name: 'trending-fill' },
    path: '/trending',
    trackingData: { click: EventTypes.CLICK_TRENDING },
  },
  {
    qaTag: 'nb-kabar-daerah',
    name: t('common:kabar-daerah', 'Kabar Daerah'),
    icon: { name: 'map-pin' },
    path: '/kabar-daerah',
    trackingData: { click: EventTypes.CLICK_KABAR_DAERAH },
  },
  {
    qaTag: 'nb-gallery',
    name: t('common:photo-gallery', 'Galeri Foto'),
    icon: { name: 'camera' },
    path: '/topic/galeri-foto',
    trackingData: {
      click: EventTypes.CLICK_PHOTO_GALLERY,
      context: { topicId: sources.galleryTopicID },
    },
  },
  {
    qaTag: 'nb-opini-cerita',
    name: t('story:content-user', 'Opini & Cerita'),
    icon: { name: 'edit-1' },
    path: '/opini-cerita',
    trackingData: { click: EventTypes.CLICK_USER_CONTENT },
  },
  {
    qaTag: 'nb-writer-scoreboard',
    name: 'Peringkat Penulis',
    icon: { name: 'bullet-list' },
    path: '/user-campaign',
    trackingData: { click: EventTypes.CLICK_LEADERBOARD },
    showSeparator: true,
  },
]
