import { Editor, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import { type EditingNode, isEditingText } from '../editingNodes'
import type { DocumentEditor, Normalizer } from '../frame/types'
import { withLorvantaCore } from './withLorvantaCore'

/** Adds an empty paragraph if nobody could type at the end of the document, for example below a picture. */
const normalizer: Normalizer = ([node], editor, next) => {
  if (!Editor.isEditor(node) || isWritable(editor, editor.children.at(-1))) return next()
  const line = { type: ElementType.PARAGRAPH, children: [{ text: '' }] }
  Transforms.insertNodes(editor, line, { at: [editor.children.length] })
}

function isWritable(editor: DocumentEditor, block: EditingNode | undefined) {
  if (!block || isEditingText(block)) return Boolean(block)
  return block.type !== ElementType.FIGURE && !editor.isVoid(block)
}

export const CorePlugin = { withLorvantaCore, normalizer }
