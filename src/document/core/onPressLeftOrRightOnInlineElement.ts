import { Editor, Element, Range, Transforms } from 'slate'
import type { KeyHandler } from '../frame/types'

/** Lets the caret leave an inline element at its edge, so that typing goes on outside it. */
export const onPressLeftOrRightOnInlineElement: KeyHandler = (event, editor, next) => {
  const { selection } = editor
  const isLeft = event.key === 'ArrowLeft'
  const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey
  if (hasModifier || (!isLeft && event.key !== 'ArrowRight')) return next()
  if (!selection || Range.isExpanded(selection)) return next()
  const inline = Editor.above(editor, {
    match: node => Element.isElement(node) && editor.isInline(node),
  })
  if (!inline) return next()
  const isAtEdge = isLeft ? Editor.isStart : Editor.isEnd
  if (!isAtEdge(editor, selection.anchor, inline[1])) return next()
  event.preventDefault()
  Transforms.move(editor, { unit: 'offset', reverse: isLeft })
}
