const surrogates = /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g

/**
 * `encodeURIComponent` throws an error if the text contains half an emoji, as a shortened text can. This function
 * replaces the half emoji by U+FFFD.
 */
export const encodeComponent = (text: string) =>
  encodeURIComponent(text.replace(surrogates, found => (found.length === 2 ? found : '\uFFFD')))
