import { Editor, Element, type NodeEntry } from 'slate'
import { ElementType } from '@/document/ElementType'
import type { EditingElement } from '@/document/editingForm'

/**
 * The type of a block that replaces one which can't be edited here. The original is kept unchanged in its field
 * `block`.
 */
export const CARD = 'card'

const { PARAGRAPH, HEADING_MEDIUM, HEADING_MINOR_SUBTITLE, QUOTE, BIG_QUOTE } = ElementType

const hasTypeOf =
  (...types: string[]) =>
  (node: unknown): node is EditingElement =>
    Element.isElement(node) && types.includes(node.type)

export const isHeading = hasTypeOf(
  ElementType.HEADING_LARGE,
  HEADING_MEDIUM,
  HEADING_MINOR_SUBTITLE,
)
export const isQuote = hasTypeOf(QUOTE, BIG_QUOTE)
export const isParagraph = hasTypeOf(PARAGRAPH)
export const isList = hasTypeOf(ElementType.BULLETED_LIST, ElementType.NUMBERED_LIST)
export const isItem = hasTypeOf(ElementType.LIST_ITEM)
export const isLink = hasTypeOf(ElementType.LINK)
export const isFigure = hasTypeOf(ElementType.FIGURE)
export const isImage = hasTypeOf(ElementType.IMAGE)
export const isCaption = hasTypeOf(ElementType.IMAGE_CAPTION)
export const isCard = hasTypeOf(CARD)

/** A block that contains only text. */
export const isLine = (node: unknown): node is EditingElement =>
  [isParagraph, isHeading, isQuote, isItem].some(is => is(node))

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
