// A part of the document library that neither the app nor its editor uses.

import { ElementType } from '../ElementType'
import {
  type EditingElement,
  type EditingNode,
  getEditingText,
  isEditingText,
} from '../editingNodes'
import { chunk } from '../frame/utils'
import type { Typo } from './typoRefs'

/** Maps the index of a list block to the end of each item's text. The spaces between the items aren't counted. */
export type TextOffset = Record<number, number[]>

/**
 * The blocks' texts for the spelling service, in groups of `chunkSize` blocks, or by default in one group. List items
 * are separated by a space.
 */
export function getDocumentText(blocks: readonly EditingNode[], chunkSize = 0) {
  const textOffset: TextOffset = {}
  const texts = blocks.map((block, index) => {
    if (!isList(block)) return getEditingText(block)
    const items = block.children.flatMap(getItemTexts)
    let end = 0
    textOffset[index] = items.map(item => (end += item.length))
    return items.join(' ')
  })
  return { texts: chunk(texts, chunkSize || blocks.length), textOffset }
}

/**
 * Corrects the offsets of the typos in a list: the checked text has a space between two items, the list itself hasn't.
 */
export function offsetAdjuster(typos: Typo[], textOffset: TextOffset, blockIndex: number): Typo[] {
  const ends = textOffset[blockIndex]
  if (!ends) return typos
  for (const typo of typos) {
    const item = ends.findIndex((end, blanks) => end + blanks > typo.offset)
    typo.offset -= Math.max(item, 0)
  }
  return typos
}

const isList = (node: EditingNode): node is EditingElement =>
  node.type === ElementType.BULLETED_LIST || node.type === ElementType.NUMBERED_LIST

/** A list in an item is flattened into the list around it. */
function getItemTexts(node: EditingNode): string[] {
  if (isEditingText(node) || node.type !== ElementType.LIST_ITEM) return [getEditingText(node)]
  return node.children.flatMap(child =>
    isList(child) ? child.children.flatMap(getItemTexts) : [getEditingText(child)],
  )
}
