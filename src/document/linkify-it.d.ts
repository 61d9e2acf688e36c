/** The package has no types of its own. These cover what is used here. */
declare module 'linkify-it' {
  export interface Match {
    /** The prefix in the text, such as `https:`, or an empty text if there is none. */
    schema: string
    index: number
    lastIndex: number
    /** The matched part of the text, unchanged. */
    raw: string
    /** The address to open: `raw`, with `http://` added if it has no prefix. */
    url: string
  }

  export default class LinkifyIt {
    constructor(options?: { fuzzyLink?: boolean; fuzzyEmail?: boolean })
    tlds(list: readonly string[]): this
    /** `validate` returns the length of the match after the prefix, or 0 if it doesn't match. */
    add(prefix: string, rule: { validate: (text: string, position: number) => number }): this
    match(text: string): Match[] | null
  }
}
