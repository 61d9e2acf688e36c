import { Editor, Element, type NodeEntry } from 'slate'
import { ElementType } from '@/document/ElementType'
import type { EditingElement } from '@/document/editingNodes'

/**
 * The type of a placeholder for a block that can't be edited in this page. Its field `block` has the original, which is
 * saved unchanged.
 */
export const CARD = 'card'

const { PARAGRAPH, HEADING_MEDIUM, HEADING_MINOR_SUBTITLE, QUOTE, BIG_QUOTE } = ElementType

const hasType =
  (...types: string[]) =>
  (node: unknown): node is EditingElement =>
    Element.isElement(node) && types.includes(node.type)

export const isHeading = hasType(ElementType.HEADING_LARGE, HEADING_MEDIUM, HEADING_MINOR_SUBTITLE)
export const isQuote = hasType(QUOTE, BIG_QUOTE)
export const isParagraph = hasType(PARAGRAPH)
export const isList = hasType(ElementType.BULLETED_LIST, ElementType.NUMBERED_LIST)
export const isListItem = hasType(ElementType.LIST_ITEM)
export const isLink = hasType(ElementType.LINK)
export const isFigure = hasType(ElementType.FIGURE)
export const isImage = hasType(ElementType.IMAGE)
export const isCaption = hasType(ElementType.IMAGE_CAPTION)
export const isCard = hasType(CARD)

/** A paragraph, heading, quote or list item. Captions contain only text, too, but aren't included. */
export const isLine = (node: unknown): node is EditingElement =>
  [isParagraph, isHeading, isQuote, isListItem].some(is => is(node))

export const isEmptyLine = (node: unknown) =>
  isParagraph(node) && node.children.every(({ text }) => text === '')

export const toCard = (block: EditingElement): EditingElement => ({
  type: CARD,
  block,
  children: [{ text: '' }],
})

export const isInTitle = (editor: Editor) =>
  Boolean(editor.selection && Editor.start(editor, editor.selection).path[0] === 0)

/** The innermost block with the caret. */
export const getCaretBlock = (editor: Editor): NodeEntry<EditingElement> | undefined =>
  Editor.above<EditingElement>(editor, {
    at: editor.selection?.focus,
    match: node => Element.isElement(node) && Editor.isBlock(editor, node),
    voids: true,
  })
