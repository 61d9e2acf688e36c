import { Editor, Element, Node, Path, Transforms } from 'slate'
import { createBlock } from '@/document/blocks/blockCommands'
import { ImagePlugin } from '@/document/blocks/ImagePlugin'
import { LinkPlugin } from '@/document/blocks/LinkPlugin'
import { ListPlugin } from '@/document/blocks/ListPlugin'
import { CorePlugin } from '@/document/core/CorePlugin'
import { ElementType } from '@/document/ElementType'
import { composeNormalizer } from '@/document/frame/composeHandlers'
import type { Normalizer } from '@/document/frame/types'
import { isCaption, isFigure, isImage, isLine, isList, isListItem } from './blocks'

// Deleting and pasting across blocks can nest them in any way. These rules restore a valid document without losing
// text.

const ensureTitleAndBody: Normalizer = ([node], editor, next) => {
  if (!Editor.isEditor(node)) return next()
  if (editor.children[0]?.type !== ElementType.HEADING_LARGE) {
    Transforms.insertNodes(editor, createBlock(ElementType.HEADING_LARGE), { at: [0] })
  } else if (editor.children.length === 1) {
    Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), { at: [1] })
  } else next()
}

const ensureFigure: Normalizer = ([node, path], editor, next) => {
  if (!isFigure(node) || node.children.length === 0) return next()
  const { 0: image, 1: caption, length } = node.children
  if (!isImage(image)) return Transforms.unwrapNodes(editor, { at: path })
  if (!caption) {
    return Transforms.insertNodes(editor, createBlock(ElementType.IMAGE_CAPTION), {
      at: [...path, 1],
    })
  }
  if (length === 2 && isCaption(caption)) return next()
  Transforms.moveNodes(editor, { at: [...path, length - 1], to: Path.next(path) })
}

const ensureListItems: Normalizer = ([node, path], editor, next) => {
  const index = isList(node)
    ? node.children.findIndex(child => !isListItem(child) && containsText(child))
    : -1
  if (index < 0) return next()
  Transforms.setNodes(editor, { type: ElementType.LIST_ITEM }, { at: [...path, index] })
}

const flattenLines: Normalizer = ([node, path], editor, next) => {
  const isBlock = (child: Node) => Element.isElement(child) && Editor.isBlock(editor, child)
  const index = containsText(node) ? node.children.findIndex(isBlock) : -1
  if (index < 0) return next()
  Transforms.unwrapNodes(editor, { at: [...path, index], voids: true })
}

const containsText = (node: unknown): node is Element => isLine(node) || isCaption(node)

const tidyBlocks: Normalizer = ([node], editor, next) => {
  if (!Editor.isEditor(node)) return next()
  for (const [block, at] of Node.children(editor, [])) {
    if ([isListItem, isCaption].some(is => is(block)))
      return Transforms.setNodes(editor, { type: ElementType.PARAGRAPH }, { at })
    // A list with a `start` number isn't merged with the list above it.
    if (at[0] === 0 || !isList(block) || block.start) continue
    const above = Node.get(editor, Path.previous(at))
    if (isList(above) && above.type === block.type) return Transforms.mergeNodes(editor, { at })
  }
  next()
}

export const normalizer = composeNormalizer(
  ensureTitleAndBody,
  CorePlugin.normalizer,
  tidyBlocks,
  flattenLines,
  ensureListItems,
  ListPlugin.normalizer,
  ensureFigure,
  ImagePlugin.normalizer,
  LinkPlugin.normalizer,
)
