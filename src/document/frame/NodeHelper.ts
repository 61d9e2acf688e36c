import { Editor, Element, Node, Path, type Range, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import type { EditingElement } from '../editingNodes'
import type { DocumentEditor } from './types'

export const NodeHelper = { getClosestElement, insertNewLine }

/** The element at a path, or else the nearest one around it. */
function getClosestElement(editor: DocumentEditor, path: Path): [EditingElement, Path] | undefined {
  for (const level of Path.levels(path, { reverse: true })) {
    const node = Node.has(editor, level) ? Node.get(editor, level) : null
    if (Element.isElement(node)) return [node, level]
  }
}

/** Inserts an empty paragraph below the selected block and moves the caret there. */
function insertNewLine(editor: DocumentEditor, selection: Range) {
  const line = { type: ElementType.PARAGRAPH, children: [{ text: '' }] }
  const at = [Editor.path(editor, selection, { edge: 'end' })[0] + 1]
  Transforms.insertNodes(editor, line, { at, select: true })
}
