import { Editor, Element, Node, Path, type Range, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import type { EditingElement } from '../editingForm'
import type { DocumentEditor } from './types'

export const NodeHelper = { getClosestElement, insertNewLine }

/** The nearest element that contains a path, or the element that it names. */
function getClosestElement(editor: DocumentEditor, path: Path): [EditingElement, Path] | undefined {
  for (const level of Path.levels(path, { reverse: true })) {
    const node = Node.has(editor, level) ? Node.get(editor, level) : null
    if (Element.isElement(node)) return [node, level]
  }
}

/** Leaves the caret on an empty line below the block of the selection. */
function insertNewLine(editor: DocumentEditor, selection: Range) {
  const line = { type: ElementType.PARAGRAPH, children: [{ text: '' }] }
  const at = [Editor.path(editor, selection, { edge: 'end' })[0] + 1]
  Transforms.insertNodes(editor, line, { at, select: true })
}
