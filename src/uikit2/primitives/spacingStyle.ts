import { isSpace, type Space } from './spaces'

/** One step for all sides, or steps in the order top, right, bottom, left. */
export type SpaceList = Space | readonly Space[]

export interface SpacingProps {
  margin?: SpaceList
  marginTop?: Space
  marginRight?: Space
  marginBottom?: Space
  marginLeft?: Space
  marginX?: number
  marginY?: number
  padding?: SpaceList
  paddingTop?: Space
  paddingRight?: Space
  paddingBottom?: Space
  paddingLeft?: Space
  paddingX?: number
  paddingY?: number
}

export const spacingPropNames = (['margin', 'padding'] as const).flatMap(kind => [
  kind,
  ...(['Top', 'Right', 'Bottom', 'Left', 'X', 'Y'] as const).map(side => `${kind}${side}` as const),
])

type Side = `${'margin' | 'padding'}${'Top' | 'Right' | 'Bottom' | 'Left'}`
type SpacingStyle = { [Name in Side]?: unknown }

/** Adds the margins and paddings that the props ask for to the style. */
export function addSpacing(style: SpacingStyle, props: SpacingProps) {
  addSides(style, props, 'margin')
  addSides(style, props, 'padding')
}

function addSides(style: SpacingStyle, props: SpacingProps, kind: 'margin' | 'padding') {
  const all = props[kind]
  const [top, right = top, bottom = top, left = right] = Array.isArray(all) ? all : [all]
  addSide(style, `${kind}Top`, props[`${kind}Top`] ?? top, props[`${kind}Y`])
  addSide(style, `${kind}Right`, props[`${kind}Right`] ?? right, props[`${kind}X`])
  addSide(style, `${kind}Bottom`, props[`${kind}Bottom`] ?? bottom, props[`${kind}Y`])
  addSide(style, `${kind}Left`, props[`${kind}Left`] ?? left, props[`${kind}X`])
}

function addSide(style: SpacingStyle, side: Side, step: unknown, axis: number | undefined) {
  const value = isSpace(step) ? step : axis
  if (value !== undefined) style[side] = value
}
