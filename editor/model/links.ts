import { Editor, Path, Range, type RangeRef, Text, Transforms } from 'slate'
import { LinkPlugin } from '@/document/blocks/LinkPlugin'
import { ElementType } from '@/document/ElementType'
import type { EditingElement } from '@/document/editingNodes'
import { asText } from '@/document/engine/readValue'
import type { MessageToApp, PageRange } from '@/features/writing/editor/bridge/messages'
import { isLink } from './blocks'

/**
 * The selection for which the link dialog was opened. A `RangeRef` stays correct if a picture or a card is inserted
 * while the dialog is open.
 */
const dialogRanges = new WeakMap<Editor, RangeRef>()

export const createLink = (href: string, text: string): EditingElement => ({
  type: ElementType.LINK,
  href,
  children: [{ text }],
})

export function createLinkDialogMessage(editor: Editor): MessageToApp | undefined {
  const range = getSelectedText(editor)
  if (!range) return
  dialogRanges.get(editor)?.unref()
  dialogRanges.set(editor, Editor.rangeRef(editor, range))
  const [[link] = []] = Editor.nodes<EditingElement>(editor, { at: range, match: isLink })
  if (!link) return { type: 'show_modal_insert_link', range, mode: 'add', url: '' }
  return { type: 'show_modal_edit_link', range, mode: 'edit', url: asText(link.href) ?? '' }
}

/** The selection without a link beside it, which the dialog would change otherwise. */
function getSelectedText(editor: Editor) {
  const { selection } = editor
  if (!selection || Range.isCollapsed(selection)) return selection
  const selected = [...Editor.nodes(editor, { match: Text.isText })]
    .map(([, path]) => Range.intersection(selection, Editor.range(editor, path)))
    .filter(range => range && Range.isExpanded(range))
  const [first, last] = [selected[0], selected.at(-1)]
  return first && last ? { anchor: Range.start(first), focus: Range.end(last) } : selection
}

export function insertLink(
  editor: Editor,
  { text, href, range }: { text: string; href: string; range: PageRange },
) {
  const at = selectDialogRange(editor, range)
  if (!at) return
  const [[, linkPath] = []] = Editor.nodes(editor, { match: isLink })
  if (linkPath) return Transforms.setNodes(editor, { href }, { at: linkPath })

  const selected = Editor.string(editor, at)
  // If the text hasn't changed, it keeps its bold and italic parts.
  if (selected && (!text || text === selected)) LinkPlugin.commands.wrapLink(editor, href)
  else {
    if (Range.isExpanded(at)) Transforms.delete(editor)
    Transforms.insertNodes(editor, createLink(href, text || href))
  }
  leaveLink(editor)
}

export function removeLink(editor: Editor, range: PageRange) {
  if (selectDialogRange(editor, range)) LinkPlugin.commands.unwrapLink(editor)
}

/** Moves the caret out of the link, so that the next letters don't become part of it. */
function leaveLink(editor: Editor) {
  const link = [...Editor.nodes(editor, { match: isLink })].at(-1)
  if (link) Transforms.select(editor, Editor.start(editor, Path.next(link[1])))
}

function selectDialogRange(editor: Editor, sentRange: PageRange) {
  const tracked = dialogRanges.get(editor)?.unref()
  dialogRanges.delete(editor)
  const range = [tracked, sentRange, editor.selection]
    .filter(Range.isRange)
    .find(each => Range.edges(each).every(({ path }) => Editor.hasPath(editor, path)))
  if (range) Transforms.select(editor, range)
  return range
}
