import MarkdownIt, { type Token } from 'markdown-it'

export interface MarkdownNode {
  /** The token's kind without "_open": "heading", "text", "strong" ... */
  kind: string
  token: Token
  children: MarkdownNode[]
}

// HTML is recognised so that it can be left out, and every link so that its text stays: which
// addresses open is decided where links are drawn.
const tokeniser = new MarkdownIt({ html: true }).disable('table')
tokeniser.validateLink = () => true

/** The text as a tree of its blocks and the runs within them. */
export function parseMarkdown(text: string): MarkdownNode[] {
  return toNodes(tokeniser.parse(text, {}))
}

function toNodes(tokens: readonly Token[]): MarkdownNode[] {
  const top: MarkdownNode[] = []
  const open = [top]
  for (const token of tokens) {
    const siblings = open[open.length - 1]
    if (token.nesting === -1) {
      open.pop()
    } else if (token.type === 'inline') {
      siblings.push(...toNodes(token.children ?? []))
    } else {
      const node = { kind: token.type.replace(/_open$/, ''), token, children: [] }
      siblings.push(node)
      if (token.nesting === 1) open.push(node.children)
    }
  }
  return top
}
