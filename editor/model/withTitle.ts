import { Editor, Node, Range, Transforms } from 'slate'
import { HistoryEditor } from 'slate-history'
import { createBlock } from '@/document/blocks/blockCommands'
import { ElementType } from '@/document/ElementType'
import { MAX_TITLE_LENGTH } from '@/features/writing/editor/rules/limits'
import { isEmptyLine, isInTitle, isLine } from './blocks'

/** The first block is the title: one line with a maximum length, which is never joined with the body. */
export function withTitle(editor: Editor & HistoryEditor) {
  const { insertText, insertBreak, insertSoftBreak, delete: deleteText } = editor

  editor.insertText = (text, options) => {
    if (options?.at || !editor.selection || !isInTitle(editor)) return insertText(text, options)
    if (Range.isExpanded(editor.selection)) Transforms.delete(editor)
    // Android keyboards also paste with `insertText`. Text with several words counts as pasted, a single word as typed.
    const [words, rest] = /\S\s+\S/.test(text) ? splitForTitle(editor, text) : []
    if (rest) {
      if (words) insertText(words)
      moveToEmptyBodyLine(editor)
      return insertText(rest)
    }
    const fitting = truncate(text, getRemainingLength(editor))
    if (fitting) return insertText(fitting)
    // The browser has already inserted the letter into the page. Only a change of the document makes React render the
    // line again without it.
    const { path, offset } = editor.selection.focus
    HistoryEditor.withoutSaving(editor, () => {
      editor.apply({ type: 'insert_text', path, offset, text })
      editor.apply({ type: 'remove_text', path, offset, text })
    })
  }

  editor.insertBreak = () => (isInTitle(editor) ? moveToBody(editor) : insertBreak())
  // Keyboards that paste several lines send soft breaks between them.
  editor.insertSoftBreak = () =>
    isInTitle(editor) ? moveToEmptyBodyLine(editor) : insertSoftBreak()

  editor.delete = (options = {}) => {
    const { at = editor.selection } = options
    if (!Range.isRange(at)) return deleteText(options)
    const [start, end] = Range.edges(at)
    if (start.path[0] !== 0 || end.path[0] === 0) return deleteText(options)
    const inTitle = Editor.range(editor, start, Editor.end(editor, [0]))
    const isToTheEnd = Editor.isEnd(editor, end, [])
    const inBody = Editor.range(editor, Editor.start(editor, [1]), end)
    Editor.withoutNormalizing(editor, () => {
      Transforms.select(editor, start)
      if (Range.isExpanded(inTitle)) deleteText({ at: inTitle })
      if (isToTheEnd) removeBody(editor)
      else if (Range.isExpanded(inBody)) deleteText({ at: inBody, hanging: true })
    })
  }
}

const getRemainingLength = ({ children: [title] }: Editor) =>
  MAX_TITLE_LENGTH - Node.string(title).length

/** Returns the words that fit into the title, and the remaining text. */
export function splitForTitle(editor: Editor, text: string) {
  const remainingLength = getRemainingLength(editor)
  if (text.length <= remainingLength) return [text, '']
  const words = text
    .slice(0, remainingLength + 1)
    .replace(/\S*$/, '')
    .trimEnd()
  return [words, text.slice(words.length).trimStart()]
}

/**
 * Moves the caret to an empty line at the start of the body, so that pasted text isn't joined with the body's first
 * line.
 */
export function moveToEmptyBodyLine(editor: Editor) {
  if (!isEmptyLine(editor.children[1])) {
    Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), { at: [1] })
  }
  Transforms.select(editor, Editor.start(editor, [1]))
}

function moveToBody(editor: Editor) {
  if (!isLine(editor.children[1])) {
    Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), { at: [1] })
  }
  Transforms.select(editor, Editor.start(editor, [1]))
}

function removeBody(editor: Editor) {
  while (editor.children.length > 1) Transforms.removeNodes(editor, { at: [1] })
}

/** Cuts the text to `length`, but no emoji in half, which would show as a broken character. */
const truncate = (text: string, length: number) =>
  text.length <= length ? text : text.slice(0, Math.max(length, 0)).replace(/[\ud800-\udbff]$/, '')
