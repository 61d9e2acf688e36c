/** In pixels. The minimum distance between the caret and the toolbar or the header. */
const CARET_MARGIN = 32

/**
 * Scrolls to the caret. It can be out of view after the keyboard has opened, which makes the page shorter, or after a
 * picture has been inserted above it.
 */
export function scrollToCaret() {
  const selection = window.getSelection()
  if (!selection?.rangeCount || !selection.isCollapsed) return
  const [caret] = selection.getRangeAt(0).getClientRects()
  const { top, bottom } = caret ?? selection.focusNode?.parentElement?.getBoundingClientRect() ?? {}
  if (top === undefined) return
  const below = bottom + CARET_MARGIN - window.innerHeight
  if (below > 0) window.scrollBy(0, below)
  else if (top < 0) window.scrollBy(0, top - CARET_MARGIN)
}
