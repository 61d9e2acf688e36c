// Only pure functions. Functions that use the phone's services are in separate files of this folder.
export {
  generateStoryType,
  generateStoryTypeFromStoryFragment,
} from '@/tracking/storyType'
export { convertMilisecondTimeIntoDate, getTimestamp } from '@/tracking/timestamps'
export { convertLegacyToNewDateFormat, DateFormat, TimeFormat } from './dateFormats'
export { getCurrentDate, getPeriod } from './dates'
export { generateAnySEOContentTypeFromStory } from './generateAnySEOContentTypeFromStory'
export { isIosHasNotch } from './isIosHasNotch'
export {
  cleanLorvantaFullUrl,
  isLorvantaPageUrl,
  isLorvantaStory,
  isLorvantaUrl,
  LORVANTA_URL_REGEX,
} from './ownSiteLinks'
export {
  generateShareID,
  generateShareLink,
  generateShareMessage,
  getShareMedium,
  SHORT_MEDIUM_OBJECT,
} from './shareLinks'
export {
  getExternalUrlType,
  isFacebookVideoUrl,
  isImageUrl,
  matchFacebookPosts,
  matchFacebookURL,
  matchFacebookVideos,
  matchInstagramURL,
  matchNwsUrl,
  matchTiktokURL,
  matchTwitterURL,
  matchYoutubeURL,
  transformFacebookPermalink,
} from './socialLinks'
export { capitalizeText, snakeCase } from './text'
