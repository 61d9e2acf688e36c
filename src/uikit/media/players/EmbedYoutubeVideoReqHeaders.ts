import { settings } from '@/settings'

/** Players refuse pages that don't say who they are. */
export const EmbedYoutubeVideoReqHeaders = {
  Referer: `https://${settings.OWN_WEB_HOST}`,
  'Referrer-Policy': 'strict-origin-when-cross-origin',
}
