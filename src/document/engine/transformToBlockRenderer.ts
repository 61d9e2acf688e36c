import type { ParagraphData } from './documentText'
import type { DocumentValue, RenderedNode } from './types'

/** A top-level node as one row of a list. The list may have other rows, too. */
export interface SlateBlock {
  type: string
  node: RenderedNode
  isSlateBlock: true
  /** Only set by `injectParagraphBlockData`, and only for paragraphs. */
  value?: ParagraphData & { totalParagraphs: number }
  /** The row's number on its page, if the page counts its rows. */
  position?: number
}

/** One block for every top-level node, in order. */
export function transformToBlockRenderer(
  nodes: readonly RenderedNode[],
  value: DocumentValue,
): SlateBlock[] {
  return nodes.map((node, index) => ({
    type: value.document.nodes[index]?.type ?? 'unknown',
    node,
    isSlateBlock: true,
  }))
}
