/** The part of the link matcher that is used here; the package brings no types. */
declare module 'linkify-it' {
  export interface Match {
    /** The prefix that was found; empty for an address written without one. */
    schema: string
    index: number
    lastIndex: number
    /** As it is written. */
    raw: string
    /** With the prefix that an address written without one lacks. */
    url: string
  }

  export default class LinkifyIt {
    constructor(options?: { fuzzyLink?: boolean; fuzzyEmail?: boolean })
    tlds(list: readonly string[]): this
    /** The validator gives the length of the match after the prefix, 0 to refuse. */
    add(prefix: string, rule: { validate: (text: string, position: number) => number }): this
    match(text: string): Match[] | null
  }
}
