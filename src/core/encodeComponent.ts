const surrogates = /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g

/** `encodeURIComponent` for texts from outside. That one throws on half an emoji, as a cut leaves it. */
export const encodeComponent = (text: string) =>
  encodeURIComponent(text.replace(surrogates, found => (found.length === 2 ? found : '\uFFFD')))
