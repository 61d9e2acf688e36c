/**
 * Removes the values of all query parameters whose names end in "token". Links in mails have them, and people who read
 * analytics or crash reports could otherwise use such a link.
 */
export const blankTokens = (text: string) =>
  text
    .replace(/(token=)[^&#"\s]*/gi, '$1')
    // The same in a URL that is encoded in the query of another one.
    .replace(/(token%3D)(?:(?!%26|%23)[^&#"\s])*/gi, '$1')
