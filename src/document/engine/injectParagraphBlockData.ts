// A part of the document library that neither the app nor its editor uses.

import { getParagraphData } from './documentText'
import type { SlateBlock } from './transformToBlockRenderer'
import type { DocumentValue } from './types'

/** Adds the data of `getParagraphData` to the blocks that are paragraphs. */
export function injectParagraphBlockData(value: DocumentValue, blocks: SlateBlock[]): SlateBlock[] {
  const [totalParagraphs, dataByKey] = getParagraphData(value)
  return blocks.map((block, index) => {
    const data = dataByKey.get(value.document.nodes[index]?.key)
    if (!data || block.type !== 'paragraph') return block
    return { ...block, value: { ...data, totalParagraphs } }
  })
}
