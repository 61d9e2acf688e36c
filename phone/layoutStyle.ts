import * as yoga from 'yoga-layout/load'

/** Sets the styles that Yoga supports, and ignores the others. */
export function setStyle(node: yoga.Node, style: Record<string, unknown>) {
  for (const [name, value] of Object.entries(style)) {
    if (typeof value === 'number' || typeof value === 'string') setEntry(node, name, value)
  }
}

const choices: Record<string, Record<string, unknown>> = {
  alignContent: yoga.Align,
  alignItems: yoga.Align,
  alignSelf: yoga.Align,
  display: yoga.Display,
  flexDirection: yoga.FlexDirection,
  flexWrap: { nowrap: yoga.Wrap.NoWrap, ...yoga.Wrap },
  justifyContent: yoga.Justify,
  overflow: yoga.Overflow,
  position: yoga.PositionType,
}

const edges: Record<string, yoga.Edge | undefined> = yoga.Edge as never
const gaps: Record<string, yoga.Gutter | undefined> = {
  gap: yoga.Gutter.All,
  rowGap: yoga.Gutter.Row,
  columnGap: yoga.Gutter.Column,
}

const lengths = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis']
const shares = ['flex', 'flexGrow', 'flexShrink']

function setEntry(node: yoga.Node, name: string, value: number | string) {
  const [, kind, side = 'All'] =
    name.match(/^(margin|padding|border)([A-Z][a-z]+?)??(Width)?$/) ?? []
  const edge = edges[side] ?? yoga.Edge.All
  const positionEdge = edges[capitalize(name)]
  const gap = gaps[name]
  const length = value as number
  const set = (setter: string, option: unknown) =>
    (node as unknown as Record<string, (value: unknown) => void>)[setter](option)

  if (kind === 'margin') node.setMargin(edge, length)
  else if (kind === 'padding') node.setPadding(edge, length)
  else if (kind === 'border' && name.endsWith('Width')) node.setBorder(edge, length)
  else if (positionEdge !== undefined) node.setPosition(positionEdge, length)
  else if (gap !== undefined) node.setGap(gap, length)
  else if (name === 'aspectRatio') node.setAspectRatio(ratioOf(value))
  else if (name in choices) {
    const option = choices[name][String(value)] ?? choices[name][capitalize(String(value))]
    if (option !== undefined)
      set(name === 'position' ? 'setPositionType' : `set${capitalize(name)}`, option)
  } else if (lengths.includes(name)) set(`set${capitalize(name)}`, value)
  else if (shares.includes(name)) set(`set${capitalize(name)}`, Number(value))
}

/** "flex-start" becomes "FlexStart". */
const capitalize = (name: string) => name.replace(/(^|-)./g, start => start.slice(-1).toUpperCase())

function ratioOf(value: number | string) {
  const [width, height = 1] = String(value).split('/').map(Number)
  return width / height
}
