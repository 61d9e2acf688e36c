import type { DocumentValue, DrawnNode } from './types'

/** A row of a list that shows a document between other things. */
export interface SlateBlock {
  type: string
  node: DrawnNode
  isSlateBlock: true
}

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
