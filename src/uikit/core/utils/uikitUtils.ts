export { cleanUpLorvantaPaging } from './cleanUpLorvantaPaging'
export { customLocale } from './customLocale'
export { deltaDate } from './deltaDate'
export { errorInformation, initModalError } from './errorInformation'
export { fbThumbnail } from './fbThumbnail'
export {
  matchFileVideoURL,
  matchInternalDomain,
  matchInternalVideoLorvantaCover,
  matchJWPlayerURL,
  matchLorvantaDomain,
  matchMediaAssetsLorvantaUrl,
} from './fileMatchers'
export { formatDate, formatDateTime, formatDateTimeUTC, formatDayDateTimeAMPM } from './formatDate'
export { formatMoney } from './formatMoney'
export { formatShortDate } from './formatShortDate'
export { formatTime } from './formatTime'
export { generateIframelyURL } from './generateIframelyURL'
export { getBadgeCount } from './getBadgeCount'
export { getPathAndSlug } from './getPathAndSlug'
export { getStyleObjectFromString } from './getStyleObjectFromString'
export { getUikitAssets } from './getUikitAssets'
export { hexToFilter } from './hexToFilter'
export { hexToRgb } from './hexToRgb'
export { InlineChromiumSpan } from './InlineChromiumSpan'
export { Matcher } from './Matcher'
export { getImageURL, getURL, getURLV3 } from './mediaImageURL'
export { memoize } from './memoize'
export { numToRem } from './numToRem'
export { rgbToHex } from './rgbToHex'
export { safeUrlWithProtocol } from './safeUrlWithProtocol'
export { shouldForwardProp } from './shouldForwardProp'
export {
  matchFacebookPosts,
  matchFacebookURL,
  matchFacebookVideoURL,
  matchInstagramShortcode,
  matchInstagramURL,
  matchTwitterID,
  matchTwitterURL,
  matchYoutubeURL,
} from './siteMatchers'
export { thousandSeparator } from './thousandSeparator'
export { activeOpacity, datePickerSrc, externalUrlRegex, fullUrlRegex } from './uikitConstants'
export { urlMatcher } from './urlMatcher'
export { useDebouncedValue } from './useDebouncedValue'
export { useLazyCSS } from './useLazyCSS'
export { useOpenCloseAnimationState } from './useOpenCloseAnimationState'
export { useRelativeTimeText } from './useRelativeTimeText'
export { valueToCssShorthandProperties } from './valueToCssShorthandProperties'
export { valueToUnit } from './valueToUnit'
