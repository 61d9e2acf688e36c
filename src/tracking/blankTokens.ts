/**
 * Removes the values of all query parameters whose names end in "token". Links in mails have them, and people who read
 * analytics or crash reports could otherwise use such a link.
 */
export const blankTokens = (text: string) =>
  text
    .replace(/(token=)[^&#"\s]*/gi, '$1')
    // Also removes tokens from a URL that is encoded in the query of another URL.
    .replace(/(token%3D)(?:(?!%26|%23)[^&#"\s])*/gi, '$1')
