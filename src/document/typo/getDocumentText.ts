// Neither the app nor its editor uses this: it completes the document library.

import { ElementType } from '../ElementType'
import {
  type EditingElement,
  type EditingNode,
  getEditingText,
  isEditingText,
} from '../editingForm'
import { chunk } from '../frame/utils'
import type { Typo } from './typoRefs'

/** By a list block's index: where each of its items' texts ends, counted without the blanks between. */
export type TextOffset = Record<number, number[]>

/** The texts to be checked, in groups of `chunkSize` blocks. Items of a list are parted by a blank. */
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

/** Counts the findings in a list as the list's own text does, which has no blanks between items. */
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
