import { Node, type Point, type Range, Text } from 'slate'
import { ElementType } from '../ElementType'
import { type EditingElement, type EditingNode, isEditingText } from '../editingNodes'
import { NodeHelper } from '../frame/NodeHelper'
import type { ClipboardTransfer, DocumentEditor } from '../frame/types'

/**
 * Changes three things in an editor: pasting leaves out nodes that are still loading, such as pictures, a lost
 * selection is restored if its texts still exist, and `cursorOnElement` is kept up to date.
 */
export function withLorvantaCore(editor: DocumentEditor): DocumentEditor {
  const { insertData, apply } = editor
  let lastSelection: Range | null = null
  editor.cursorOnElement = null

  editor.insertData = transfer => {
    if (!pasteFragment(editor, transfer)) insertData(transfer)
  }

  editor.apply = operation => {
    apply(operation)
    if (!editor.selection && lastSelection && isWithin(editor, lastSelection)) {
      editor.selection = lastSelection
      return
    }
    lastSelection = editor.selection
    if (!lastSelection) editor.cursorOnElement = null
    else {
      const closest = NodeHelper.getClosestElement(editor, lastSelection.anchor.path)
      if (closest) editor.cursorOnElement = closest
    }
  }
  return editor
}

/** The clipboard type under which Slate stores copied nodes. */
const fragmentType = 'application/x-slate-fragment'

function pasteFragment(editor: DocumentEditor, transfer: ClipboardTransfer) {
  const data = transfer.getData(fragmentType)
  if (!data) return false
  try {
    const nodes: EditingNode[] = JSON.parse(decodeURIComponent(atob(data)))
    editor.insertFragment(nodes.filter(node => !isLoading(node)))
    return true
  } catch {
    return false
  }
}

function isLoading(node: EditingNode) {
  if (node.loading) return true
  if (isEditingText(node) || node.type !== ElementType.FIGURE) return false
  return Boolean(node.children.find(isImage)?.loading)
}

const isImage = (node: EditingNode): node is EditingElement => node.type === ElementType.IMAGE

const isWithin = (editor: DocumentEditor, { anchor, focus }: Range) =>
  exists(editor, anchor) && exists(editor, focus)

function exists(editor: DocumentEditor, { path, offset }: Point) {
  const node = Node.has(editor, path) && Node.get(editor, path)
  return Text.isText(node) && offset <= node.text.length
}
