import { ElementType } from '@/document/ElementType'
import { asText } from '@/document/engine/readValue'
import type { DocumentNode, DocumentValue } from '@/document/engine/types'

export interface ExcerptPiece {
  text: string
  isName?: boolean
}

/** The beginning of a comment on one line. It ends with "..." when `charLimit` is reached. */
export function excerptComment({ document }: DocumentValue, charLimit = 90): ExcerptPiece[] {
  const pieces: ExcerptPiece[] = []
  let remainingLength = charLimit || 90
  const add = (text: string | undefined, cutLength: number, isName?: boolean) => {
    if (!text || remainingLength <= 0) return
    const shortened = text.length <= remainingLength ? text : text.slice(0, cutLength)
    // Half an emoji would show as a broken letter.
    pieces.push({ text: shortened.replace(/[\uD800-\uDBFF]$/, ''), isName })
    remainingLength -= shortened.length
  }
  const addLeaves = ({ leaves }: DocumentNode) => {
    for (const { text } of leaves) add(text, remainingLength + 1)
  }

  for (const [index, block] of document.nodes.entries()) {
    if (block.type === ElementType.PARAGRAPH && index > 0) add(' ', 1)
    for (const child of block.nodes) {
      if (child.object === 'text') addLeaves(child)
      else if (child.type === ElementType.COMMENT_URL) child.nodes.forEach(addLeaves)
      else if (child.type === ElementType.COMMENT_MENTION) {
        add(asText(child.data.get('name')), remainingLength, true)
        add(asText(child.data.get('url')), remainingLength)
      }
    }
  }
  return remainingLength > 0 ? pieces : [...pieces, { text: '...' }]
}
