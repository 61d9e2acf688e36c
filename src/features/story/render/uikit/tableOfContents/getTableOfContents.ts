import type { DocumentNode } from '@/document/engine/types'

export const ToCLevels = { HEADING_MEDIUM: 0, HEADING_MINOR_SUBTITLE: 1 } as const

/** The argument of `onClickItem`. */
export interface ToCItem {
  id: string
  level: number
  /** The heading's index among the document's top-level nodes. */
  nodeIndex: number
}

export interface ToCEntry extends ToCItem {
  text: string
  children: ToCEntry[]
}

/** The document's headings of medium size, each with the smaller ones below it. */
export function getTableOfContents(nodes: readonly DocumentNode[]): ToCEntry[] {
  const entries: ToCEntry[] = []
  nodes.forEach((node, nodeIndex) => {
    if (node.type === 'heading-medium') {
      entries.push(toEntry(node, nodeIndex, ToCLevels.HEADING_MEDIUM))
    }
    if (node.type === 'heading-minor-subtitle') {
      const entry = toEntry(node, nodeIndex, ToCLevels.HEADING_MINOR_SUBTITLE)
      entries.at(-1)?.children.push(entry)
    }
  })
  return entries
}

function toEntry({ nodes }: DocumentNode, nodeIndex: number, level: number): ToCEntry {
  const text = nodes[0]?.text ?? ''
  return { id: text.toLowerCase().replace(' ', '-'), level, nodeIndex, text, children: [] }
}
