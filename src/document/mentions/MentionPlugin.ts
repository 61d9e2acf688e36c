// A part of the document library that neither the app nor its editor uses.

import { Editor, Element, Range, Text, Transforms } from 'slate'
import { RangeType } from '../ElementType'
import type { DecorateHandler, DocumentEditor, KeyHandler } from '../frame/types'
import { type MentionedUser, toMentionElement } from './MentionUtils'

interface MentioningStatus {
  isMentioning: boolean
  /** The text between the "@" and the caret. */
  mentionTo?: string
}

/** The state of the component that shows the suggestions. */
interface SuggestionState {
  /**
   * Counts from 0 and points into `suggestedUser`.
   */
  suggestionIndex: number
  setSuggestedIndex: (index: number) => void
  suggestedUser: readonly MentionedUser[]
}

export const MentionPlugin = {
  commands: { insertMention },
  utils: { checkMentioningStatus },
  onKeyDown,
  decorate,
}

function checkMentioningStatus(editor: DocumentEditor): MentioningStatus {
  const { selection } = editor
  // Only a collapsed selection is a caret behind which a name can be typed.
  if (!selection || Range.isExpanded(selection)) return { isMentioning: false }
  const caret = selection.anchor
  const block = Editor.above(editor, {
    at: caret,
    // Skips inline elements, so that the text is read from the start of the whole block.
    // `isElement` rules out the editor, which is also an ancestor.
    match: node => Element.isElement(node) && Editor.isBlock(editor, node),
  })
  // Without a block, the empty path stands for the editor, and reading starts at the beginning of
  // the document.
  const line = { anchor: Editor.start(editor, block?.[1] ?? []), focus: caret }
  const mentionTo = /@([^\s@]*)$/.exec(Editor.string(editor, line))?.[1]
  // Compared with undefined because the name is empty right after the "@", which already counts as
  // mentioning.
  return mentionTo === undefined ? { isMentioning: false } : { isMentioning: true, mentionTo }
}

/** The range of the typed "@" and name. */
function getTypedRange(editor: DocumentEditor): Range | undefined {
  const { mentionTo } = checkMentioningStatus(editor)
  const focus = editor.selection?.focus
  if (mentionTo === undefined || !focus) return
  const distance = [...mentionTo].length + 1
  const anchor = Editor.before(editor, focus, { distance, unit: 'character' })
  return anchor && { anchor, focus }
}

/** Replaces the typed "@" and name by a mention, and moves the caret behind it. */
function insertMention(user: MentionedUser) {
  return (editor: DocumentEditor) => {
    const typed = getTypedRange(editor)
    if (!typed) return
    // Must come first: it leaves the caret where the "@" was, and the insertion below goes to the
    // caret.
    Transforms.delete(editor, { at: typed })
    Transforms.insertNodes(editor, toMentionElement(user))
    // After the insertion the caret is at the end of the mention's own text. One step takes it
    // into the text that follows, so further typing doesn't change the name.
    Transforms.move(editor, { unit: 'offset' })
  }
}

/** The arrow keys move through the suggestions, and Enter inserts the selected one. */
function onKeyDown(state: SuggestionState, onInserted?: () => void): KeyHandler {
  // Read once, when the handler is created, so a changed index or list needs a new handler.
  const { suggestionIndex, setSuggestedIndex, suggestedUser } = state
  return (event, editor, next) => {
    if (!checkMentioningStatus(editor).isMentioning) return next()
    switch (event.key) {
      case 'ArrowUp':
        event.preventDefault()
        if (suggestedUser.length > 0 && suggestionIndex > 0) setSuggestedIndex(suggestionIndex - 1)
        return
      case 'ArrowDown':
        event.preventDefault()
        // With an empty list the limit is -1, so nothing is set.
        if (suggestionIndex < suggestedUser.length - 1) setSuggestedIndex(suggestionIndex + 1)
        return
      case 'Enter': {
        event.preventDefault()
        const user = suggestedUser[suggestionIndex]
        // Without a suggestion, Enter does nothing, not even a line break, because its default is
        // already prevented.
        if (!user?.id) return
        insertMention(user)(editor)
        setSuggestedIndex(0)
        onInserted?.()
        return
      }
    }
    return next()
  }
}

function decorate(...[[node], ranges, editor, next]: Parameters<DecorateHandler>) {
  // The range follows from the selection, not from the node, which only has to be a text.
  const typed = Text.isText(node) && getTypedRange(editor)
  // Copied in both cases, because the given array is shared between calls.
  const all = typed ? [...ranges, toDecoration(editor, typed)] : [...ranges]
  return next ? next(all) : all
}

const toDecoration = (editor: DocumentEditor, typed: Range) => ({
  ...typed,
  mentionAnchorPath: typed.anchor.path,
  mentionTo: Editor.string(editor, typed),
  type: RangeType.COMMENT_MENTIONING,
})
