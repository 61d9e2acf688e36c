import { use } from 'react'
import type { PremiumTopic } from '@/core/data/types'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindAllPinnedPremiumTopicsQuery } from '@/features/premium/operations/FindAllPinnedPremiumTopicsQuery'
import { commonEntries, composePremiumTopicEntry } from '@/features/profile/menu/menuEntries'
import { MenuIconContext } from '@/navigation/MenuIconContext'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { EventTypes, MenuLabel } from '@/tracking/constants'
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
  return [
    ...sections.slice(0, ROWS_BEFORE_TOPICS),
    ...sources.premiumTopics.map(composePremiumTopicEntry),
    ...sections.slice(ROWS_BEFORE_TOPICS),
  ]
}

const audio: LegacyMenuItem = {
  qaTag: 'nb-audio',
  name: 'Audio Story',
  icon: { name: 'headphones' },
  to: '/audio-story',
  tracker: { clickEventName: EventTypes.CLICK_PLAYLIST, context: { menu_label: MenuLabel.NEW } },
  label: 'NEW',
}

const composeSections = (sources: Sources): LegacyMenuItem[] => [
  { ...commonEntries.darkMode, showSeparator: true },
  { ...commonEntries.partnership, showSeparator: true },
  {
    ...commonEntries.breakingNews,
    icon: { name: 'breaking-news-outline' },
    redDot: sources.anyPinnedBreakingNews,
  },
  commonEntries.video,
  ...(sources.hasAudio ? [audio] : []),
  { ...commonEntries.trending, icon: { name: 'trending-fill' } },
  commonEntries.regionalNews,
  {
    qaTag: 'nb-gallery',
    name: 'Galeri Foto',
    icon: { name: 'camera' },
    to: '/topic/galeri-foto',
    tracker: {
      clickEventName: EventTypes.CLICK_PHOTO_GALLERY,
      context: { topicId: sources.galleryTopicID },
    },
  },
  { ...commonEntries.userContent, icon: { name: 'edit-1' } },
  { ...commonEntries.leaderboard, icon: { name: 'bullet-list' }, showSeparator: true },
]
