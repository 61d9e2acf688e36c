import { settings } from '@/settings'

/** For the pages of embedded video players, which reject requests without a `Referer`. */
export const EmbedYoutubeVideoReqHeaders = {
  Referer: `https://${settings.OWN_WEB_HOST}`,
  'Referrer-Policy': 'strict-origin-when-cross-origin',
}
