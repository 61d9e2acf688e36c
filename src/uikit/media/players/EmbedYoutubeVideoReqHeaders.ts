import { settings } from '@/settings'

/** The players reject requests without a `Referer`. */
export const EmbedYoutubeVideoReqHeaders = {
  Referer: `https://${settings.OWN_WEB_HOST}`,
  'Referrer-Policy': 'strict-origin-when-cross-origin',
}
