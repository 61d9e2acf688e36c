import type { GradientPoint } from './types'

export interface Box {
  width: number
  height: number
}

/**
 * The start and end points of a gradient with a CSS angle, relative to its box. The CSS gradient line runs through
 * the centre, and is just long enough that the first and last colour reach two opposite corners.
 */
export function pointsOfAngle(angle: number, { width, height }: Box) {
  const { x, y } = directionOf(angle)
  const half = lengthOf(angle, { width, height }) / 2
  const reach = { x: (x * half) / width, y: (y * half) / height }
  return {
    start: { x: 0.5 - reach.x, y: 0.5 - reach.y },
    end: { x: 0.5 + reach.x, y: 0.5 + reach.y },
  }
}

/**
 * Converts a gradient between two points into a CSS angle, and its colour stops into positions on the CSS gradient
 * line.
 */
export function angleOfPoints(
  start: GradientPoint,
  end: GradientPoint,
  locations: number[],
  { width, height }: Box,
) {
  const run = { x: (end.x - start.x) * width, y: (end.y - start.y) * height }
  const angle = (Math.atan2(run.x, -run.y) * 180) / Math.PI
  const direction = directionOf(angle)
  const length = lengthOf(angle, { width, height })
  return {
    angle,
    locations: locations.map(location => {
      const x = (start.x - 0.5) * width + location * run.x
      const y = (start.y - 0.5) * height + location * run.y
      return 0.5 + (x * direction.x + y * direction.y) / length
    }),
  }
}

export const evenLocations = (count: number) =>
  Array.from({ length: count }, (_, index) => (count > 1 ? index / (count - 1) : 0))

function directionOf(angle: number) {
  const radians = (angle * Math.PI) / 180
  return { x: Math.sin(radians), y: -Math.cos(radians) }
}

function lengthOf(angle: number, { width, height }: Box) {
  const { x, y } = directionOf(angle)
  return Math.abs(width * x) + Math.abs(height * y)
}
