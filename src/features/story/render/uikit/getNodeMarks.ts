import type { DocumentNode } from '@/document/engine/types'

const marks = ['bold', 'italic', 'underline'] as const

/** The marks that all words of a list item have. The item's number is rendered with the same marks. */
export function getNodeMarks(item: DocumentNode) {
  const leaves = leavesOf(item)
  const isCommon = (type: string) =>
    leaves.every(leaf => leaf.marks.some(mark => mark.type === type))
  const [bold, italic, underline] = marks.map(isCommon)
  return { bold, italic, underline }
}

const leavesOf = (node: DocumentNode): DocumentNode['leaves'] =>
  node.object === 'text'
    ? node.leaves
    : node.nodes.filter(child => !isList(child)).flatMap(leavesOf)

export const isList = ({ type }: DocumentNode) =>
  type === 'numbered-list' || type === 'bulleted-list'
