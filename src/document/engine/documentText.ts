import type { DocumentNode, DocumentValue } from './types'

export interface ParagraphData {
  index: number
  /** From 0 to 1: the share of all paragraphs' words that a reader has passed at the end of this paragraph. */
  readPercentage: number
}

export const getTextFromTextNode = (node: DocumentNode) =>
  node.leaves.map(leaf => leaf.text).join('')

export const getTextFromNode = (node: DocumentNode): string =>
  node.object === 'text' ? getTextFromTextNode(node) : node.nodes.map(getTextFromNode).join('')

/**
 * Whether the node or any node inside it has the type. `nodeData` lists the inner nodes with the type. If the node
 * itself has the type, `nodeData` is empty.
 */
export function containNodeType(
  node: DocumentNode,
  type: string,
): { nodeData: DocumentNode[]; hasNodeType: boolean } {
  if (node.type === type) return { nodeData: [], hasNodeType: true }
  const nodeData = node.nodes.flatMap(child =>
    child.type === type ? [child] : containNodeType(child, type).nodeData,
  )
  return { nodeData, hasNodeType: nodeData.length > 0 }
}

/** The number of top-level paragraphs, and the data of each by its node's key. */
export function getParagraphData(value: DocumentValue): [number, Map<string, ParagraphData>] {
  const paragraphs = value.document.nodes.filter(node => node.type === 'paragraph')
  const words = paragraphs.map(paragraph => paragraph.text.split(/\s/u).length)
  const total = words.reduce((sum, count) => sum + count, 0)
  let read = 0
  const entries = paragraphs.map((paragraph, index): [string, ParagraphData] => {
    read += words[index]
    return [paragraph.key, { index, readPercentage: read / total }]
  })
  return [paragraphs.length, new Map(entries)]
}
