/**
 * Empties the value of every query key that ends in "token". Mail links carry such keys, and what
 * analytics and crash reports receive is read by people who must not be able to use them.
 */
export const blankTokens = (text: string) =>
  text
    .replace(/(token=)[^&#"\s]*/gi, '$1')
    // An address inside another one's query.
    .replace(/(token%3D)(?:(?!%26|%23)[^&#"\s])*/gi, '$1')
