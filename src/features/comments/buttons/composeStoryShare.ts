import type { StorySimple } from '@/core/data/types'
import { StoryHelper } from '@/core/records/StoryHelper'
import type { ShareData } from '@/features/sharing/shareData'
import { settings } from '@/settings'
import { generateShareLink } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'

/** Without a medium it is for the phone's own sheet, where the lead stands in for the title. */
export function composeStoryShare(story: StorySimple, shareID: string, medium?: string): ShareData {
  const title = story.title ?? ''
  // Only since 2019 is the end of a slug enough to find a story.
  const isOld = new Date(story.publishedAt ?? '').getFullYear() < 2019
  const path = StoryHelper.getStoryPath(story, null, !isOld)
  const url = generateShareLink({ path, shareID, medium })
  const start = medium ? title : (story.leadText?.trim() ?? '')
  return { title, url, shareID, message: `${start} ${url}\n\n${getEnding(story)}` }
}

function getEnding({ collection }: StorySimple) {
  switch (collection?.category) {
    case 'LORVANTAPLUS':
      return t('common:share-install-lrvplus')
    case 'RUNNING_NEWS':
      return t(
        'common:breaking-news-share-follow',
        `Ikuti kronologi lengkap berita ini di ${settings.OWN_WEB_HOST}`,
      )
    default:
      return t('common:share-install')
  }
}
