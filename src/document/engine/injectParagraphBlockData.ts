// Neither the app nor its editor uses this: it completes the document library.

import { getParagraphData } from './documentText'
import type { SlateBlock } from './transformToBlockRenderer'
import type { DocumentValue } from './types'

/** Tells the paragraphs among a document's blocks how far a reader is with them. */
export function injectParagraphBlockData(value: DocumentValue, blocks: SlateBlock[]): SlateBlock[] {
  const [totalParagraphs, dataByKey] = getParagraphData(value)
  return blocks.map((block, index) => {
    const data = dataByKey.get(value.document.nodes[index]?.key)
    if (!data || block.type !== 'paragraph') return block
    return { ...block, value: { ...data, totalParagraphs } }
  })
}
