import {
  matchFileVideoURL,
  matchInternalVideoLorvantaCover,
  matchMediaAssetsLorvantaUrl,
} from './fileMatchers'
import {
  matchFacebookURL,
  matchInstagramURL,
  matchTwitterURL,
  matchYoutubeURL,
} from './siteMatchers'

/** What a media link is: the first key whose test accepts it. */
export const urlMatcher = {
  file: matchFileVideoURL,
  facebook: matchFacebookURL,
  youtube: matchYoutubeURL,
  lorvanta: matchMediaAssetsLorvantaUrl,
  instagram: matchInstagramURL,
  twitter: matchTwitterURL,
  coverInternalVideo: matchInternalVideoLorvantaCover,
}
