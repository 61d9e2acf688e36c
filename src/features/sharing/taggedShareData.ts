import { CollectionCategory } from '@/core/data/schemaTypes'
import type { Collection, QuickStory, StorySimple, VideoStory } from '@/core/data/types'
import { getStoryPath, getVideoStoryPath } from '@/core/records/cardRecords'
import { StoryHelper } from '@/core/records/StoryHelper'
import { settings } from '@/settings'
import { generateShareLink } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import type { ShareData } from './shareData'

/** The text at the end of a shared message. */
export const ShareMessageType = { COMMON: 0, LORVANTA_PLUS: 1, RUNNING_NEWS: 2 } as const
export type ShareMessageType = (typeof ShareMessageType)[keyof typeof ShareMessageType]

/** A page of the platform's website, with its texts for sharing. */
export interface SharedPage {
  /** Starts with "/". */
  path: string
  title: string
  /** Undefined for a message that ends with the link. */
  messageType?: ShareMessageType
  /** Replaces the title at the start of the message for the phone's share sheet, where the target app isn't known. */
  lead?: string
  cover?: string | null
}

/**
 * Composes the link and the message to share a page. The link has `medium` as a parameter. Without `medium` the message
 * is for the phone's share sheet.
 */
export function generateShareDefaultData(
  page: SharedPage,
  shareID: string,
  medium?: string,
): ShareData {
  const { path, title, messageType, lead = title } = page
  const url = generateShareLink({ path, shareID, medium })
  const ending = messageType === undefined ? '' : generateAdditionalText(messageType)
  return { title, url, shareID, message: `${medium ? title : lead} ${url}${ending}` }
}

export function generateAdditionalText(type: ShareMessageType) {
  if (type === ShareMessageType.LORVANTA_PLUS) return `\n\n${t('common:share-install-lrvplus')}`
  if (type !== ShareMessageType.RUNNING_NEWS) return `\n\n${t('common:share-install')}`
  const follow = `Ikuti kronologi lengkap berita ini di ${settings.OWN_WEB_HOST}`
  return `\n\n${t('common:breaking-news-share-follow', follow)}`
}

export const describeStory = (story: StorySimple): SharedPage => ({
  path: getStoryPath(story),
  title: story.title?.trim() ?? '',
  messageType: getMessageType(story.collection?.category),
})

export const describeQuickStory = ({ slug, title }: QuickStory): SharedPage => ({
  path: `/quickpost/${slug?.split('-').pop()}`,
  title: title ?? '',
})

export const describeVideoStory = (story: VideoStory): SharedPage => ({
  path: getVideoStoryPath(story),
  title: story.title ?? '',
  messageType: ShareMessageType.COMMON,
})

export const getCollectionTrackingContext = ({
  category,
  slug,
  title,
  coverMedia,
}: Collection): SharedPage => ({
  path: `/${category === CollectionCategory.LORVANTAPLUS ? 'lorvanta-plus' : 'breakingnews'}/${slug}`,
  title: title ?? '',
  messageType: getMessageType(category),
  cover: coverMedia?.externalURL,
})

/**
 * For the share bar below a story. It sets `lead`, so the message for the phone's share sheet begins with the story's
 * lead text or description. A quick story also gets a `messageType`, which `describeQuickStory` leaves out.
 */
export function describeForBar(story: StorySimple | QuickStory): SharedPage {
  if (story.__typename === 'QuickStory') {
    const messageType = getMessageType(story.collection?.category)
    return { ...describeQuickStory(story), messageType, lead: story.description ?? '' }
  }
  // The link is short: it has only the end of the slug. Stories from before 2019 can't be found by that, and get the
  // whole slug.
  const isOld = new Date(story.publishedAt ?? '').getFullYear() < 2019
  const path = StoryHelper.getStoryPath(story, null, !isOld)
  return { ...describeStory(story), path, lead: story.leadText?.trim() ?? '' }
}

function getMessageType(category?: string | null) {
  if (category === CollectionCategory.LORVANTAPLUS) return ShareMessageType.LORVANTA_PLUS
  return category === CollectionCategory.RUNNING_NEWS
    ? ShareMessageType.RUNNING_NEWS
    : ShareMessageType.COMMON
}
