import { type Box, isHidden, isModal, isScrolled, layOut } from './layout'
import { reportProblem } from './problems'
import { height, systemBars } from './screenSize'
import { isText } from './views'

/** In points. Fingers often miss a smaller control. */
const MIN_SIZE = 28

/** Reports controls that a finger misses, or that lie under the system's bars. */
export const inspectTouchAreas = () =>
  layOut(boxes => {
    const problems = boxes.flatMap(box => [...findSmallControls(box), ...findCoveredControls(box)])
    for (const problem of problems) reportProblem(problem)
  })

/** Finds sliders, and buttons with only an icon, that are large enough for a mouse, but not for a finger. */
function findSmallControls(box: Box): string[] {
  const { rendered, children } = box
  const { accessible, accessibilityLabel, accessibilityRole, onClick } = rendered.props
  if (isHidden(box)) return []
  const isIconButton = accessible && onClick && accessibilityRole === 'button' && !hasText(box)
  if (!isIconButton && !/Slider/.test(rendered.type)) return children.flatMap(findSmallControls)
  const name = accessibilityLabel ?? JSON.stringify(rendered).match(/[^/"]+\.(webp|png)/)?.[0]
  return getTouchSize(box) < MIN_SIZE ? [`Fingers miss "${name}", which is too small`] : []
}

const hasText = ({ rendered, children }: Box): boolean => isText(rendered) || children.some(hasText)

/** The shorter side of the control with its `hitSlop`, or of the `TouchMargin` in it. */
function getTouchSize({ rendered, node, children }: Box) {
  const { hitSlop } = rendered.props
  const slop = typeof hitSlop === 'number' ? hitSlop : 0
  return Math.max(
    getShorterSide(node) + 2 * slop,
    ...children.map(child => getShorterSide(child.node)),
  )
}

function getShorterSide(node: Box['node']) {
  const { width, height } = node.getComputedLayout()
  return Math.min(width, height)
}

/**
 * Finds buttons whose text or icon has its middle under the status bar or the navigation buttons, where the app gets no
 * taps. The rows of a list are ignored, because the reader can scroll them away.
 */
function findCoveredControls(box: Box, y = 0, end = height, outer?: Box): string[] {
  const { rendered, node, children, words } = box
  const { accessible, horizontal, onClick, pagingEnabled } = rendered.props
  const isList = isScrolled(rendered) && !horizontal && !pagingEnabled
  if (isHidden(box) || isList) return []
  const layout = node.getComputedLayout()
  const top = isModal(rendered) ? 0 : y + layout.top
  const bottom = top + layout.height
  const control = accessible && onClick ? box : outer
  if (!isText(rendered) && !/Image/.test(rendered.type)) {
    // The pages after the current one aren't visible.
    const visibleEnd = pagingEnabled ? Math.min(end, bottom) : end
    return children.flatMap(child => findCoveredControls(child, top, visibleEnd, control))
  }
  const middle = (top + bottom) / 2
  const isCovered = middle < systemBars.top || middle > height - systemBars.bottom
  if (!control || !isCovered || middle >= end) return []
  const name = control.rendered.props.accessibilityLabel ?? words?.text
  return [`The button "${name}" lies under the system's bars, from ${top} to ${bottom}`]
}
