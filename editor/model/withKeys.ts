import { Editor, Node, Range, Transforms } from 'slate'
import { getCurrentBlock } from '@/document/blocks/blockCommands'
import { ListPlugin } from '@/document/blocks/ListPlugin'
import { QuotePlugin } from '@/document/blocks/QuotePlugin'
import { ElementType } from '@/document/ElementType'
import { composeOnKeyDownHandler } from '@/document/frame/composeHandlers'
import { NodeHelper } from '@/document/frame/NodeHelper'
import { noop } from '@/document/frame/utils'
import {
  getCaretBlock,
  isCaption,
  isCard,
  isEmptyLine,
  isFigure,
  isHeading,
  isListItem,
  isQuote,
} from './blocks'
import { setLineType } from './formats'

const endEmptyBlock = composeOnKeyDownHandler(ListPlugin.onKeyDown, QuotePlugin.onKeyDown)
const enterKeyEvent = { key: 'Enter', preventDefault: noop }

/**
 * Handles Enter, Backspace and Delete. It overrides the editor's methods, because Android keyboards send no key
 * events.
 */
export function withKeys(editor: Editor) {
  const { insertBreak, insertText, deleteBackward, deleteForward } = editor

  const leaveVoid = () => {
    const isOnVoid = Boolean(Editor.void(editor)) && !isExpanded(editor)
    if (isOnVoid && editor.selection) NodeHelper.insertNewLine(editor, editor.selection)
    return isOnVoid
  }

  editor.insertText = (text, options) => {
    if (!options?.at) leaveVoid()
    insertText(text, options)
  }

  editor.insertBreak = () => {
    if (isExpanded(editor)) Transforms.delete(editor)
    if (leaveVoid()) return
    endEmptyBlock(enterKeyEvent, editor, () => {
      insertBreak()
      const [block] = getCaretBlock(editor) ?? []
      if (isHeading(block) && !Node.string(block)) setLineType(editor, ElementType.PARAGRAPH)
    })
  }
  editor.insertSoftBreak = () => editor.insertBreak()

  editor.deleteBackward = unit => deleteAtEdge(editor, -1) || deleteBackward(unit)
  editor.deleteForward = unit => deleteAtEdge(editor, 1) || deleteForward(unit)
}

const isExpanded = ({ selection }: Editor) => Boolean(selection && Range.isExpanded(selection))

/**
 * Handles Backspace and Delete at the edge of a block. Returns false if Slate has to handle the key, by deleting a
 * character or joining two blocks.
 */
function deleteAtEdge(editor: Editor, direction: -1 | 1): boolean {
  const [block, path] = getCaretBlock(editor) ?? []
  const [currentBlock, at] = getCurrentBlock(editor) ?? []
  if (!editor.selection || isExpanded(editor) || !block || !path || !at) return false
  if (editor.isVoid(block)) {
    Transforms.removeNodes(editor, { at })
    return true
  }
  const isAtEdge = direction < 0 ? Editor.isStart : Editor.isEnd
  if (!isAtEdge(editor, editor.selection.focus, path)) return false
  if (isCaption(block)) return true
  if (direction < 0 && [isListItem, isQuote].some(is => is(block))) {
    setLineType(editor, ElementType.PARAGRAPH)
    return true
  }
  if (!isAtEdge(editor, editor.selection.focus, at)) return false

  // The first key press selects a picture or a card, the second deletes it. The title is never joined with the body.
  const index = at[0] + direction
  const neighbour = editor.children[index]
  const isTitleEdge = Math.min(index, at[0]) === 0
  if (!neighbour || !(isTitleEdge || [isCard, isFigure].some(is => is(neighbour)))) return false
  if (at[0] === 0) return true
  const isLast = at[0] === editor.children.length - 1
  Transforms.select(editor, (index === 0 ? Editor.end : Editor.start)(editor, [index]))
  if (isEmptyLine(currentBlock) && !isLast) Transforms.removeNodes(editor, { at })
  return true
}
