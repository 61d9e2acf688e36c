import type { ParagraphData } from './documentText'
import type { DocumentValue, DrawnNode } from './types'

/** A row of a list that shows a document between other things. */
export interface SlateBlock {
  type: string
  node: DrawnNode
  isSlateBlock: true
  /** Only paragraphs have it, see `injectParagraphBlockData`. */
  value?: ParagraphData & { totalParagraphs: number }
  /** Where the page that composes the list has put the row. */
  position?: number
}

/** One block for every top-level node, in order. */
export function transformToBlockRenderer(
  nodes: readonly DrawnNode[],
  value: DocumentValue,
): SlateBlock[] {
  return nodes.map((node, index) => ({
    type: value.document.nodes[index]?.type ?? 'unknown',
    node,
    isSlateBlock: true,
  }))
}
