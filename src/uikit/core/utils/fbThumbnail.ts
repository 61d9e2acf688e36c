import { settings } from '@/settings'
import { matchFacebookURL } from './siteMatchers'

/** The preview picture of a Facebook post or video. */
export function fbThumbnail(url: string) {
  const pieces = (matchFacebookURL(url) || '').split('/')
  const id = pieces.pop() || pieces.pop() || ''
  return {
    getID: () => id,
    getAppId: () => settings.FB_APP_ID,
    getFbThumbnail: () => `https://graph.facebook.com/${id}/picture`,
  }
}
