import MarkdownIt, { type Token } from 'markdown-it'

export interface MarkdownNode {
  /** The token's `type` without "_open", such as "heading", "text" or "strong". */
  kind: string
  token: Token
  children: MarkdownNode[]
}

// `html` lets the parser recognise HTML, so that it can be left out. All links are accepted here, so that their text
// stays: `MarkdownInline` decides which of them can be opened.
const parser = new MarkdownIt({ html: true }).disable('table')
parser.validateLink = () => true

/** Parses a text into a tree of its blocks and their inline content. */
export function parseMarkdown(text: string): MarkdownNode[] {
  return toNodes(parser.parse(text, {}))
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
