import { isSpace, type Space } from './spaces'

/** One value for all sides, or several in the order top, right, bottom, left. */
type SpaceList = Space | readonly Space[]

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

type Kind = 'margin' | 'padding'
type Side = `${Kind}${'Top' | 'Right' | 'Bottom' | 'Left'}`
type SpacingStyle = { [Name in Side]?: unknown }

const namesOf = <const Name extends Kind>(all: Name) =>
  ({
    all,
    top: `${all}Top`,
    right: `${all}Right`,
    bottom: `${all}Bottom`,
    left: `${all}Left`,
    x: `${all}X`,
    y: `${all}Y`,
  }) as const

// Created only once, because they are needed for every box and text on the screen.
const margins = namesOf('margin')
const paddings = namesOf('padding')

export const spacingPropNames: string[] = [margins, paddings].flatMap(Object.values)

/** Adds the props' margins and paddings to the style. */
export function addSpacing(style: SpacingStyle, props: SpacingProps) {
  addSides(style, props, margins)
  addSides(style, props, paddings)
}

function addSides(
  style: SpacingStyle,
  props: SpacingProps,
  names: typeof margins | typeof paddings,
) {
  const all = props[names.all]
  const [top, right = top, bottom = top, left = right] = Array.isArray(all) ? all : [all]
  const x = props[names.x]
  const y = props[names.y]
  addSide(style, names.top, props[names.top] ?? top, y)
  addSide(style, names.right, props[names.right] ?? right, x)
  addSide(style, names.bottom, props[names.bottom] ?? bottom, y)
  addSide(style, names.left, props[names.left] ?? left, x)
}

function addSide(style: SpacingStyle, side: Side, step: unknown, axis: number | undefined) {
  const value = isSpace(step) ? step : axis
  if (value !== undefined) style[side] = value
}
