import { NativeModules, processColor } from 'react-native'
import { type Box, isHidden, isModal, layOut } from './layout'
import { reportProblem } from './problems'
import { systemBars } from './screenSize'

const setStyle = jest.spyOn(NativeModules.StatusBarManager, 'setStyle')
const clock = { x: 24, y: systemBars.top / 2 }

/** Reports a clock that can't be read on the colour behind it. Pages with a picture, gradient or modal there are ignored. */
export function inspectStatusBar() {
  let layers: string[] = []
  layOut(boxes => {
    layers = boxes.flatMap(box => findLayers(box, 0, 0))
  })
  const color = layers.at(-1)
  if (!color || color === PICTURE || layers.includes(ON_TOP)) return
  const icons = setStyle.mock.lastCall?.[0]
  if (isLight(color) === (icons === 'light-content'))
    reportProblem(`The status bar has the style ${icons} on ${color}`)
}

const PICTURE = 'picture'
/** A modal, or a header's gradient. They may be rendered before the page, but lie on top of it. */
const ON_TOP = 'on top'

/** Returns what lies behind the clock, in the order in which it is rendered. */
function findLayers(box: Box, x: number, y: number): string[] {
  const { rendered, node, style, children } = box
  const { type, props } = rendered
  if (isHidden(box)) return []
  if (isModal(rendered)) return [ON_TOP]
  const { left, top, width, height } = node.getComputedLayout()
  const distance = { x: clock.x - x - left, y: clock.y - y - top }
  const isBehind = distance.x >= 0 && distance.x < width && distance.y >= 0 && distance.y < height
  const own = /Gradient/.test(type)
    ? ON_TOP
    : /Image|Video/.test(type) || props.pagingEnabled
      ? PICTURE
      : isOpaque(style.backgroundColor) && String(style.backgroundColor)
  // The pages of a pager can be scrolled to any place.
  const inner = props.pagingEnabled
    ? []
    : children.flatMap(child => findLayers(child, x + left, y + top))
  return isBehind && own ? [own, ...inner] : inner
}

/** The colour's alpha, red, green and blue, from 0 to 255. */
const channelsOf = (color: unknown) =>
  [24, 16, 8, 0].map(shift => (Number(processColor(color as string)) >>> shift) & 255)
const isOpaque = (color: unknown) => Boolean(color) && channelsOf(color)[0] > 127
const isLight = (color: string) => channelsOf(color)[2] > 127
