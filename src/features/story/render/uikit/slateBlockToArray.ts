import { getParagraphData, type ParagraphData } from '@/document/engine/documentText'
import { loadDocument } from '@/document/engine/loadDocument'
import { renderDocument } from '@/document/engine/renderDocument'
import type { RenderedNode, StoredDocument } from '@/document/engine/types'
import { getPlugins, type RenderOptions } from './getPlugins'

/** A top-level node of a story, rendered as a row of a list. */
export interface DocumentItem {
  type: string
  node: RenderedNode
  /** Only for paragraphs: how much of the text has been read at their end. */
  data?: ParagraphData & { totalParagraphs: number }
}

/** One row for every top-level node, in order. */
export function slateBlockToArray(stored: StoredDocument, options: RenderOptions): DocumentItem[] {
  const value = loadDocument(stored)
  const [totalParagraphs, dataByKey] = getParagraphData(value)
  return renderDocument(value, getPlugins(stored, options)).map(node => {
    const { key, type = 'unknown' } = node.props.node
    const data = dataByKey.get(key)
    return data ? { type, node, data: { ...data, totalParagraphs } } : { type, node }
  })
}
