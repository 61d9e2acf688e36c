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

/** The type of a media link is the first key whose function returns a truthy value. */
export const urlMatcher = {
  file: matchFileVideoURL,
  facebook: matchFacebookURL,
  youtube: matchYoutubeURL,
  lorvanta: matchMediaAssetsLorvantaUrl,
  instagram: matchInstagramURL,
  twitter: matchTwitterURL,
  coverInternalVideo: matchInternalVideoLorvantaCover,
}
