import { Editor, type NodeEntry, Range, Transforms } from 'slate'
import { TextFormattingPlugin } from '@/document/blocks/TextFormattingPlugin'
import { ElementType } from '@/document/ElementType'
import type { EditingElement } from '@/document/editingNodes'
import {
  configsToolbar,
  type FormatAction,
  type HeadingAction,
  StatusToolbar,
  type ToolbarButton,
} from '@/features/writing/editor/rules/configsToolbar'
import { getCaretBlock, isLine, isLink, isList, isQuote } from './blocks'

const { PARAGRAPH, LIST_ITEM, BULLETED_LIST, NUMBERED_LIST, QUOTE } = ElementType
const marks = ['bold', 'italic', 'underline'] as const

export function applyFormat(editor: Editor, action: Exclude<FormatAction, 'link'> | HeadingAction) {
  if (marks.some(mark => mark === action)) return TextFormattingPlugin.toggleMark(editor, action)
  const isActive = getSelectedLines(editor).every(line => formatOf(editor, line) === action)
  setLineType(editor, isActive ? PARAGRAPH : action)
}

/** Changes the selected lines of the body to the given type. If that is a type of list, the lines become its items. */
export function setLineType(editor: Editor, type: string) {
  const isListType = type === BULLETED_LIST || type === NUMBERED_LIST
  const lines = getSelectedLines(editor).map(([, path]) => Editor.pathRef(editor, path))
  Editor.withoutNormalizing(editor, () => {
    for (const line of lines) {
      if (line.current?.length === 2) Transforms.liftNodes(editor, { at: line.current })
      const at = line.unref()
      if (!at) continue
      Transforms.setNodes(editor, { type: isListType ? LIST_ITEM : type }, { at })
      if (isListType) Transforms.wrapNodes(editor, { type, children: [] }, { at })
    }
  })
}

export function getToolbarStatus(editor: Editor) {
  const lines = getSelectedLines(editor)
  const [block] = lines[0] ?? (editor.selection && getCaretBlock(editor)) ?? []
  if (!block || editor.isVoid(block)) return configsToolbar('default')

  // A list item allows the same formats as a paragraph. The list's own button stays enabled, because pressing it ends
  // the list.
  const status = configsToolbar(block.type === LIST_ITEM ? PARAGRAPH : block.type)
  if (block.type === LIST_ITEM) status['text-format'].variant = null
  const blockFormats: ToolbarButton[] = [QUOTE, BULLETED_LIST, NUMBERED_LIST]
  const active: ToolbarButton[] = [
    ...marks.filter(mark => TextFormattingPlugin.isMarkActive(editor, mark)),
    ...blockFormats.filter(
      format => lines[0] && lines.every(line => formatOf(editor, line) === format),
    ),
    ...(Editor.above(editor, { match: isLink }) ? [ElementType.LINK] : []),
  ]
  for (const button of active) {
    if (status[button].status !== StatusToolbar.DISABLED)
      status[button].status = StatusToolbar.ACTIVE
  }
  return status
}

function getSelectedLines(editor: Editor) {
  const { selection } = editor
  if (!selection) return []
  // If whole lines are selected, the selection ends at the start of the next line. `unhangRange` leaves that line out.
  const at = Range.isExpanded(selection) ? Editor.unhangRange(editor, selection) : selection
  const lines = Editor.nodes<EditingElement>(editor, { at, match: isLine })
  return [...lines].filter(([, path]) => path[0] > 0)
}

function formatOf(editor: Editor, [line, path]: NodeEntry<EditingElement>): string {
  const [parent] = Editor.parent(editor, path)
  if (isList(parent)) return parent.type
  return isQuote(line as unknown) ? QUOTE : line.type
}
