import { type Box, isHidden, layOut } from './layout'
import { reportProblem } from './problems'
import { isText } from './views'

/** In points. Fingers often miss a smaller control. */
const MIN_SIZE = 28

/** Reports sliders, and buttons with only an icon, that are large enough for a mouse, but not for a finger. */
export const inspectTouchAreas = () =>
  layOut(boxes => {
    for (const problem of boxes.flatMap(findSmallControls)) reportProblem(problem)
  })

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
