import { Editor, Path, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import { type EditingElement, getEditingText } from '../editingNodes'
import { NodeHelper } from '../frame/NodeHelper'
import type { DocumentEditor, KeyHandler } from '../frame/types'

export type Fields = Readonly<Record<string, unknown>>

/** The top-level block that contains the caret. */
export function getCurrentBlock(editor: DocumentEditor): [EditingElement, Path] | undefined {
  const path = editor.selection?.focus.path.slice(0, 1)
  return path && NodeHelper.getClosestElement(editor, path)
}

/** A block with an empty text, because Slate requires a child in every element. */
export const createBlock = (type: string, fields: Fields = {}): EditingElement => ({
  type,
  ...fields,
  children: [{ text: '' }],
})

/**
 * Inserts a block below the one that contains the caret, or in place of an empty line. Without a caret the block is
 * added at the end of the document. Afterwards the caret is in the line below the block.
 */
export function insertBlock(editor: DocumentEditor, block: EditingElement) {
  const [current, path] = getCurrentBlock(editor) ?? []
  const isEmptyLine = current?.type === ElementType.PARAGRAPH && !getEditingText(current)
  const at = path ? (isEmptyLine ? path : Path.next(path)) : [editor.children.length]
  Editor.withoutNormalizing(editor, () => {
    Transforms.insertNodes(editor, block, { at })
    const line = Path.next(at)
    if (!isEmptyLine)
      Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), { at: line })
    Transforms.select(editor, Editor.start(editor, line))
  })
}

/** Changes the type of the block that contains the caret. If it has that type already, it becomes a paragraph. */
export function toggleBlockType(editor: DocumentEditor, type: string) {
  const [block, at] = getCurrentBlock(editor) ?? []
  if (!block) return
  Transforms.setNodes(editor, { type: block.type === type ? ElementType.PARAGRAPH : type }, { at })
}

/**
 * If the block above a line has one of these types, Backspace at the start of the line selects that block, instead of
 * merging the line into it.
 */
export const selectBlockAbove =
  (...types: string[]): KeyHandler =>
  (event, editor, next) => {
    const [, path] = getCurrentBlock(editor) ?? []
    const caret = editor.selection?.focus
    if (event.key !== 'Backspace' || !path || !caret || path[0] === 0) return next()
    const above = Path.previous(path)
    const [block] = NodeHelper.getClosestElement(editor, above) ?? []
    if (!block || !types.includes(block.type) || !Editor.isStart(editor, caret, path)) return next()
    event.preventDefault()
    Transforms.select(editor, Editor.start(editor, above))
  }
