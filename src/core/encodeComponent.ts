const surrogates = /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g

/** `encodeURIComponent` throws on half an emoji, which a shortened text can end with. This one replaces it. */
export const encodeComponent = (text: string) =>
  encodeURIComponent(text.replace(surrogates, found => (found.length === 2 ? found : '\uFFFD')))
