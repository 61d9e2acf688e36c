// A part of the document library that neither the app nor its editor uses.

import { Range, Transforms } from 'slate'
import { NodeHelper } from '../frame/NodeHelper'
import type { DocumentEditor, KeyEvent, KeyHandler } from '../frame/types'

/**
 * Keys that work in every editor. Alt with the left or right arrow moves the caret to the end of the selected text and
 * deselects it. On a void element, Backspace and Delete remove it, and Enter starts a new line below it.
 */
export const commonOnKeyDown: KeyHandler = (event, editor, next) => {
  const { selection } = editor
  if (isAltArrow(event)) {
    if (!selection || Range.isCollapsed(selection)) return next()
    return Transforms.collapse(editor, { edge: 'end' })
  }
  if (!selection || !isOnVoid(editor)) return next()
  switch (event.key) {
    case 'Backspace':
    case 'Delete':
      event.preventDefault()
      return Transforms.removeNodes(editor)
    case 'Enter':
      return NodeHelper.insertNewLine(editor, selection)
  }
  return next()
}

const isAltArrow = ({ key, altKey, ctrlKey, metaKey, shiftKey }: KeyEvent) =>
  altKey && !ctrlKey && !metaKey && !shiftKey && (key === 'ArrowLeft' || key === 'ArrowRight')

function isOnVoid(editor: DocumentEditor) {
  const path = editor.selection?.anchor.path
  const closest = path && NodeHelper.getClosestElement(editor, path)
  return closest ? editor.isVoid(closest[0]) : false
}
