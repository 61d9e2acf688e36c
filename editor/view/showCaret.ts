/** What stays free between the caret and the toolbar, or the header. */
const CARET_MARGIN = 32

/**
 * The page gets shorter when the keyboard comes, and a picture pushes down what is below it. Either
 * can take the caret's line out of sight.
 */
export function showCaret() {
  const selection = window.getSelection()
  if (!selection?.rangeCount || !selection.isCollapsed) return
  const [caret] = selection.getRangeAt(0).getClientRects()
  const { top, bottom } = caret ?? selection.focusNode?.parentElement?.getBoundingClientRect() ?? {}
  if (top === undefined) return
  const below = bottom + CARET_MARGIN - window.innerHeight
  if (below > 0) window.scrollBy(0, below)
  else if (top < 0) window.scrollBy(0, top - CARET_MARGIN)
}
