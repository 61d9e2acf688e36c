/** The package has no types of its own. These cover what is used here. */
declare module 'markdown-it' {
  export interface Token {
    type: string
    tag: string
    /** 1 for an opening token, -1 for a closing one, 0 for a token without a closing one. */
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
