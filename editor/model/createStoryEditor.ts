import { Editor, Node, Path, Transforms } from 'slate'
import { type HistoryEditor, withHistory } from 'slate-history'
import { type ReactEditor, withReact } from 'slate-react'
import { createBlock } from '@/document/blocks/blockCommands'
import { ImagePlugin } from '@/document/blocks/ImagePlugin'
import { LinkPlugin } from '@/document/blocks/LinkPlugin'
import { ListPlugin } from '@/document/blocks/ListPlugin'
import { CorePlugin } from '@/document/core/CorePlugin'
import { ElementType, INLINES } from '@/document/ElementType'
import { composeNormalizer } from '@/document/frame/composeHandlers'
import { createDocumentEditor } from '@/document/frame/createDocumentEditor'
import type { DocumentEditor, Normalizer } from '@/document/frame/types'
import { withSchema } from '@/document/frame/withSchema'
import { CARD, isFigure, isItem, isList } from './blocks'
import { withKeys } from './withKeys'
import { type PasteOptions, withPaste } from './withPaste'
import { withTitle } from './withTitle'

export type StoryEditor = DocumentEditor & ReactEditor & HistoryEditor

/** Each layer is asked before those above it. */
export function createStoryEditor(options: PasteOptions): StoryEditor {
  const editor = withHistory(withReact(createDocumentEditor()))
  CorePlugin.withLorvantaCore(editor)
  withSchema({ inlines: INLINES, voids: [ElementType.IMAGE, CARD], normalizer })(editor)
  ImagePlugin.withImage(editor)
  withKeys(editor)
  withTitle(editor)
  withPaste(editor, options)
  return editor
}

const keepTitleAndBody: Normalizer = ([node], editor, next) => {
  if (!Editor.isEditor(node)) return next()
  if (editor.children[0]?.type !== ElementType.HEADING_LARGE) {
    Transforms.insertNodes(editor, createBlock(ElementType.HEADING_LARGE), { at: [0] })
  } else if (editor.children.length === 1) {
    Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), { at: [1] })
  } else next()
}

const keepCaption: Normalizer = ([node, path], editor, next) => {
  if (!isFigure(node) || node.children.length > 1) return next()
  Transforms.insertNodes(editor, createBlock(ElementType.IMAGE_CAPTION), { at: [...path, 1] })
}

const tidyLists: Normalizer = ([node], editor, next) => {
  if (!Editor.isEditor(node)) return next()
  for (const [block, at] of Node.children(editor, [])) {
    if (isItem(block)) return Transforms.setNodes(editor, { type: ElementType.PARAGRAPH }, { at })
    // A list that names its first number is one of its own.
    if (at[0] === 0 || !isList(block) || block.start) continue
    const above = Node.get(editor, Path.previous(at))
    if (isList(above) && above.type === block.type) return Transforms.mergeNodes(editor, { at })
  }
  next()
}

const normalizer = composeNormalizer(
  keepTitleAndBody,
  CorePlugin.normalizer,
  tidyLists,
  ListPlugin.normalizer,
  ImagePlugin.normalizer,
  keepCaption,
  LinkPlugin.normalizer,
)
