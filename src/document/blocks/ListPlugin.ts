import { Editor, Element, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import type { EditingElement } from '../editingNodes'
import type { DocumentEditor, KeyHandler, Normalizer } from '../frame/types'

type ListType = typeof ElementType.BULLETED_LIST | typeof ElementType.NUMBERED_LIST

const isList = (node: unknown): node is EditingElement =>
  Element.isElement(node) &&
  (node.type === ElementType.BULLETED_LIST || node.type === ElementType.NUMBERED_LIST)

const isItem = (node: unknown): node is EditingElement =>
  Element.isElement(node) && node.type === ElementType.LIST_ITEM

/** The innermost list that contains the caret. */
const getList = (editor: DocumentEditor) => Editor.above<EditingElement>(editor, { match: isList })

/**
 * Outside a list: turns the selected lines into a list. In a list of the other type: changes the type of the list. In a
 * list of this type: turns the selected items back into lines.
 */
function toggleList(editor: DocumentEditor, type: ListType) {
  const list = getList(editor)
  Editor.withoutNormalizing(editor, () => {
    if (list && list[0].type !== type) {
      Transforms.setNodes(editor, { type }, { at: list[1] })
    } else if (list) {
      leaveList(editor)
    } else {
      Transforms.setNodes(editor, { type: ElementType.LIST_ITEM })
      Transforms.wrapNodes(editor, { type, children: [] }, { match: isItem })
    }
  })
}

function leaveList(editor: DocumentEditor) {
  Transforms.unwrapNodes(editor, { match: isList, split: true })
  Transforms.setNodes(editor, { type: ElementType.PARAGRAPH }, { match: isItem })
}

/** Enter on an empty item ends the list. */
const onKeyDown: KeyHandler = (event, editor, next) => {
  const item = Editor.above<EditingElement>(editor, { match: isItem })
  if (event.key !== 'Enter' || !item || Editor.string(editor, item[1])) return next()
  event.preventDefault()
  Editor.withoutNormalizing(editor, () => leaveList(editor))
}

/** Anything in a list that isn't an item gets wrapped in one. */
const normalizer: Normalizer = ([node, path], editor, next) => {
  const strayIndex = isList(node) ? node.children.findIndex(child => !isItem(child)) : -1
  if (strayIndex < 0) return next()
  const item = { type: ElementType.LIST_ITEM, children: [] }
  Transforms.wrapNodes(editor, item, { at: [...path, strayIndex] })
}

export const ListPlugin = {
  commands: { toggleList },
  utils: { getList },
  normalizer,
  onKeyDown,
}
