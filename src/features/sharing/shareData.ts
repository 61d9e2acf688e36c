import { settings } from '@/settings'
import { generateShareID, generateShareLink } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'

type Space = 'space' | 'new_line' | 'double_new_line'

export interface ShareOptions {
  title: string
  /** The path of the shared page, without the leading "/". */
  shareSlug: string
  /** Replaces the invitation to install the app at the end of the shared text. */
  message?: string
  /** `urlShareSpace` separates the title from the link, and `captionSpace` the link from `message`. */
  urlShareSpace?: Space
  captionSpace?: Space
}

export interface ShareData {
  title: string
  message: string
  url: string
  /** The link and the events of the share contain this id, so that visits can be matched with the share. */
  shareID: string
  /** For Line and WhatsApp: also shares `url`, with the app's name as `utm_medium`. */
  includeURLShare?: boolean
}

const spaces = { space: ' ', new_line: '\n', double_new_line: '\n\n' }

export function composeShareData({
  title,
  shareSlug,
  message,
  urlShareSpace = 'double_new_line',
  captionSpace = 'double_new_line',
}: ShareOptions): ShareData {
  const shareID = generateShareID()
  const url = `${settings.PUBLIC_LORVANTA_HOST}/${shareSlug}?utm_source=lrvApp&utm_campaign=share&shareID=${shareID}`
  const caption = message || t('common:share-install')
  const text = [title, spaces[urlShareSpace], url, spaces[captionSpace], caption].join('')
  return { title, message: text, url, shareID }
}

/** The link on the sticker of an Instagram story. */
export const getStickerLink = (shareSlug: string, shareID: string) =>
  generateShareLink({ path: `/${shareSlug}`, shareID, medium: 'instagram-story' })
