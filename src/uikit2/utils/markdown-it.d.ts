/** The part of the tokeniser that is used here; the package brings no types. */
declare module 'markdown-it' {
  export interface Token {
    type: string
    tag: string
    /** 1 opens, -1 closes, 0 stands alone. */
    nesting: 1 | 0 | -1
    content: string
    children: Token[] | null
    /** Set on the paragraphs of a list without blank lines. */
    hidden: boolean
    attrGet(name: string): string | null
  }

  export default class MarkdownIt {
    constructor(options?: { html?: boolean })
    validateLink: (url: string) => boolean
    disable(rules: string | string[]): this
    parse(text: string, env: object): Token[]
  }
}
