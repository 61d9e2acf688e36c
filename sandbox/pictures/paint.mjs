/** SVG shapes and gradients for the scenes, whose `viewBox` is 1600 × 1200. */

const channels = color => [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16))

/** Mixes two colours: a `share` of 0 returns `from`, 1 returns `to`. Used for distance and light. */
export function mix(from, to, share) {
  const target = channels(to)
  return `#${channels(from)
    .map((value, index) => Math.round(value + (target[index] - value) * share))
    .map(value => value.toString(16).padStart(2, '0'))
    .join('')}`
}

let serial = 0

/**
 * A gradient from top to bottom, or in the given direction. The picture needs the `definition`, and a shape with this
 * gradient gets the `fill`.
 */
export function gradient(stops, { x1 = 0, y1 = 0, x2 = 0, y2 = 1 } = {}) {
  const id = `g${serial++}`
  const marks = stops.map(([offset, color, opacity = 1]) => stop(offset, color, opacity)).join('')
  return {
    definition: `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${marks}</linearGradient>`,
    fill: `url(#${id})`,
  }
}

const stop = (offset, color, opacity) =>
  `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`

/** A soft light, made with a gradient. With `feGaussianBlur` most of the rendering time would go into the blur. */
export function glow(x, y, radius, color, strength = 0.9) {
  const id = `g${serial++}`
  return `<radialGradient id="${id}">${stop(0, color, strength)}${stop(0.35, color, strength * 0.45)}${stop(1, color, 0)}</radialGradient><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`
}

/** A ball of smoke or steam, dense in the middle and transparent at the edge. */
export function puff(x, y, radius, color) {
  const id = `g${serial++}`
  return `<radialGradient id="${id}">${stop(0, color, 0.95)}${stop(0.6, color, 0.8)}${stop(1, color, 0)}</radialGradient><circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="url(#${id})"/>`
}

/**
 * Replaces a shape's `opacity`, for which `renderAsync` would render a separate layer. That is slow, and it aborts
 * the process if such a layer lies outside the picture.
 */
const faint = more =>
  more.replace(/(?<![-\w])opacity="([^"]+)"/, 'fill-opacity="$1" stroke-opacity="$1"')

export const rect = (x, y, width, height, fill, more = '') =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" fill="${fill}" ${faint(more)}/>`

export const circle = (x, y, radius, fill, more = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}" ${faint(more)}/>`

export const ellipse = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}" ${faint(more)}/>`

export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${faint(more)}/>`

export const line = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${faint(more)}/>`

export const move = (x, y, scale, content) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${scale})">${content}</g>`

export const times = (count, draw) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

export const round = value => Math.round(value * 10) / 10

export function shaded(x, y, width, height, stops, direction, more) {
  const { definition, fill } = gradient(stops, direction)
  return definition + rect(x, y, width, height, fill, more)
}

export function filled(d, stops, direction, more) {
  const { definition, fill } = gradient(stops, direction)
  return definition + path(d, fill, more)
}

/** A ridge whose edge is rough on every scale, closed at the bottom of the picture. */
export function ridgeLine(random, level, height, roughness = 0.55, bottom = 1210) {
  let points = [random.between(-0.5, 0.5), random.between(-0.5, 0.5)]
  for (let size = 1; points.length < 130; size *= roughness) {
    points = points.flatMap((value, index) =>
      index === points.length - 1
        ? [value]
        : [value, (value + points[index + 1]) / 2 + random.between(-0.5, 0.5) * size],
    )
  }
  const step = 1640 / (points.length - 1)
  const edge = points.map(
    (value, index) => `${round(index * step - 20)} ${round(level - value * height)}`,
  )
  return `M-20 ${bottom}L${edge.join('L')}L1620 ${bottom}z`
}
