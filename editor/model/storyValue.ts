import { createBlock } from '@/document/blocks/blockCommands'
import { ElementType, INLINES } from '@/document/ElementType'
import { type EditingElement, type EditingNode, isEditingText } from '@/document/editingNodes'
import type { StoryValue } from '@/features/writing/editor/bridge/messages'
import { isCaption, isCard, isFigure, isImage, isLine, isList, isListItem, toCard } from './blocks'

/**
 * Moves the title to the top, or adds an empty one. Blocks that can't be edited in this page are wrapped in cards,
 * because Slate changes or removes blocks that it doesn't know.
 */
export function toPageValue(value: StoryValue): EditingElement[] {
  const blocks = value.map(toPageBlock)
  const title = blocks.findIndex(({ type }) => type === ElementType.HEADING_LARGE)
  if (title < 0) return [createBlock(ElementType.HEADING_LARGE), ...blocks]
  return [blocks[title], ...blocks.filter((_block, index) => index !== title)]
}

export const toStoryValue = (blocks: EditingNode[]) =>
  blocks.map(block => (isCard(block) ? block.block : block)) as StoryValue

function toPageBlock(block: EditingNode): EditingElement {
  if (isEditingText(block)) return { type: ElementType.PARAGRAPH, children: [block] }
  if (!isEditable(block)) return toCard(block)
  const lacksCaption = block.type === ElementType.FIGURE && block.children.length === 1
  if (!lacksCaption) return block
  return { ...block, children: [...block.children, createBlock(ElementType.IMAGE_CAPTION)] }
}

function isEditable(block: EditingElement): boolean {
  const { type, children } = block
  if (isList(block as unknown)) return children.every(item => isListItem(item) && hasOnlyText(item))
  if (isFigure(block as unknown)) {
    const [image, caption, ...more] = children
    return isImage(image) && (!caption || (isCaption(caption) && hasOnlyText(caption))) && !more[0]
  }
  return type !== ElementType.LIST_ITEM && isLine(block) && hasOnlyText(block)
}

const hasOnlyText = ({ children }: EditingElement): boolean =>
  children.every(
    child => isEditingText(child) || (INLINES.includes(child.type) && hasOnlyText(child)),
  )
