import { ElementType } from '@/document/ElementType'
import { asText } from '@/document/engine/readValue'
import type { DocumentNode, DocumentValue } from '@/document/engine/types'

export interface ExcerptPiece {
  text: string
  isName?: boolean
}

/** The beginning of a comment as one line, with "..." when it fills the limit. */
export function excerptComment({ document }: DocumentValue, charLimit = 90): ExcerptPiece[] {
  const pieces: ExcerptPiece[] = []
  let budget = charLimit || 90
  const add = (text: string | undefined, cut: number, isName?: boolean) => {
    if (!text || budget <= 0) return
    const kept = text.length <= budget ? text : text.slice(0, cut)
    // Half an emoji would show as a broken letter.
    pieces.push({ text: kept.replace(/[\uD800-\uDBFF]$/, ''), isName })
    budget -= kept.length
  }
  const addLeaves = ({ leaves }: DocumentNode) => {
    for (const { text } of leaves) add(text, budget + 1)
  }

  for (const [index, block] of document.nodes.entries()) {
    if (block.type === ElementType.PARAGRAPH && index > 0) add(' ', 1)
    for (const child of block.nodes) {
      if (child.object === 'text') addLeaves(child)
      else if (child.type === ElementType.COMMENT_URL) child.nodes.forEach(addLeaves)
      else if (child.type === ElementType.COMMENT_MENTION) {
        add(asText(child.data.get('name')), budget, true)
        add(asText(child.data.get('url')), budget)
      }
    }
  }
  return budget > 0 ? pieces : [...pieces, { text: '...' }]
}
