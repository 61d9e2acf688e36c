import { Editor, Node, Path, Range, Transforms } from 'slate'
import type { ReactEditor } from 'slate-react'
import { getCurrentBlock } from '@/document/blocks/blockCommands'
import { ElementType } from '@/document/ElementType'
import {
  type EditingElement,
  type EditingNode,
  getEditingText,
  isEditingText,
} from '@/document/editingNodes'
import type { ClipboardTransfer } from '@/document/frame/types'
import {
  getCaretBlock,
  isCaption,
  isEmptyLine,
  isInTitle,
  isLine,
  isListItem,
  isParagraph,
} from './blocks'
import { setLineType } from './formats'
import { readHtml } from './readHtml'
import { moveToEmptyBodyLine, splitForTitle } from './withTitle'

export interface PasteOptions {
  /** Called when the pasted text is only a URL, and the caret's line is empty. */
  onURLPasted(url: string): void
}

const FRAGMENT = 'application/x-slate-fragment'

export function withPaste(editor: Editor & ReactEditor, { onURLPasted }: PasteOptions) {
  const { setFragmentData } = editor
  // Any web site can put blocks in Slate's format on the clipboard. So only blocks that were copied in this editor are
  // trusted.
  let copied: { code: string; blocks: EditingNode[] } | undefined

  editor.setFragmentData = (transfer, origin) => {
    setFragmentData(transfer, origin)
    const code = transfer.getData(FRAGMENT)
    if (!code) return
    copied = { code, blocks: getCopiedBlocks(editor) }
    // Slate leaves the code out of the HTML if the selection ends in a picture or a card.
    const html = transfer.getData('text/html')
    if (!html.includes(code)) transfer.setData('text/html', `${html}<!--${code}-->`)
  }

  editor.insertData = (transfer: ClipboardTransfer) => {
    if (!editor.selection) return
    const text = transfer.getData('text/plain')
    const html = transfer.getData('text/html')
    // Slate's code is read from the HTML, because Android's clipboard doesn't keep the type `FRAGMENT`.
    const ownBlocks =
      copied && html.includes(copied.code) ? structuredClone(copied.blocks) : undefined
    const formattedBlocks = (ownBlocks as EditingElement[] | undefined) ?? readHtml(html)
    const pasted = formattedBlocks.length > 0 ? formattedBlocks : toParagraphs(text)
    // If only a picture was copied, there is nothing to paste. Without this the selected text would be deleted.
    if (pasted.length === 0) return
    if (Range.isExpanded(editor.selection)) Transforms.delete(editor)
    if (!ownBlocks && isURLForEmptyLine(editor, text)) return onURLPasted(text.trim())
    insertBlocks(editor, pasted)
  }
}

/**
 * Words from a single list item or caption are copied as a paragraph. With their list or figure around them, they would
 * split the line into which they are pasted.
 */
function getCopiedBlocks(editor: Editor): EditingNode[] {
  const blocks = editor.getFragment() as EditingElement[]
  const [line, nextLine] = blocks.flatMap(({ children }) => children)
  const isPartOfBlock = !nextLine && (isListItem(line) || isCaption(line))
  return isPartOfBlock ? [{ ...line, type: ElementType.PARAGRAPH }] : blocks
}

export const isURLForEmptyLine = (editor: Editor, text: string) =>
  /^https?:\/\/\S+$/i.test(text.trim()) && isEmptyLine(getCurrentBlock(editor)?.[0])

const toParagraphs = (text: string): EditingElement[] =>
  text
    ? text
        .split(/\r\n|\r|\n/)
        .map(line => ({ type: ElementType.PARAGRAPH, children: [{ text: line }] }))
    : []

function insertBlocks(editor: Editor, pasted: EditingElement[]) {
  const blocks = pasted.map(block =>
    block.type === ElementType.HEADING_LARGE
      ? { ...block, type: ElementType.HEADING_MEDIUM }
      : block,
  )
  if (isInTitle(editor)) {
    if (isLine(blocks[0])) blocks.splice(0, 1, ...fillTitle(editor, blocks[0]))
    if (blocks.length === 0) return
    moveToEmptyBodyLine(editor)
  }
  if (Editor.void(editor)) editor.insertBreak()
  const [target] = getCaretBlock(editor) ?? []
  if (isCaption(target)) return editor.insertText(blocks.map(getEditingText).join(' '))

  // Plain paragraphs continue the caret's line. A single heading or quote does so, too, unless the caret's line is
  // empty: there it keeps its format.
  const isOneLine = blocks.length === 1 && isLine(blocks[0]) && !isEmptyLine(target)
  if (isOneLine || blocks.every(isParagraph)) return insertLines(editor, blocks, isListItem(target))
  insertAtCaret(editor, blocks)
}

/** Inserts the line's text into the title, and returns the rest that doesn't fit. */
function fillTitle(editor: Editor, line: EditingElement): EditingElement[] {
  const text = getEditingText(line)
  const [words, rest] = splitForTitle(editor, text)
  if (words) editor.insertText(words)
  return rest ? [{ ...line, children: dropStart(line.children, text.length - rest.length) }] : []
}

function dropStart(nodes: EditingNode[], length: number): EditingNode[] {
  let remaining = length
  return nodes.flatMap(node => {
    const words = getEditingText(node)
    const dropped = Math.min(remaining, words.length)
    remaining -= dropped
    if (dropped === words.length) return []
    if (isEditingText(node)) return { ...node, text: words.slice(dropped) }
    return { ...node, children: dropStart(node.children, dropped) }
  })
}

function insertLines(editor: Editor, lines: EditingElement[], isInList: boolean) {
  if (!isInList) return Transforms.insertFragment(editor, lines)
  for (const [index, line] of lines.filter(getEditingText).entries()) {
    if (index > 0) Transforms.splitNodes(editor, { always: true })
    Transforms.insertFragment(editor, line.children)
  }
}

/**
 * Splits the caret's block and inserts the new blocks between the two halves, so that they never end up inside a list
 * or a line.
 */
function insertAtCaret(editor: Editor, blocks: EditingElement[]) {
  // Normalizing would join the two halves of a list again.
  Editor.withoutNormalizing(editor, () => {
    // An empty list item leaves its list, so that it is replaced like any other empty line.
    const [line] = getCaretBlock(editor) ?? []
    if (isListItem(line) && !Node.string(line)) setLineType(editor, ElementType.PARAGRAPH)
    Transforms.splitNodes(editor, { match: (_node, path) => path.length === 1 })
    const [block, path] = getCurrentBlock(editor) ?? []
    if (!editor.selection || !path) return
    const isAtStart = Editor.isStart(editor, editor.selection.focus, path)
    const at = isAtStart ? path : Path.next(path)
    if (isEmptyLine(block)) Transforms.removeNodes(editor, { at })
    Transforms.insertNodes(editor, blocks, { at, select: true })
  })
}
