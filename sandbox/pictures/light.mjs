import { circle, ellipse, glow, gradient, mix, path, rect, shaded, times } from './paint.mjs'

/** The colours at each time of day. Distant things are mixed with `haze`, near ones with `ink`. */
const moods = {
  fajar: {
    sky: ['#27426e', '#7f86b0', '#f0a98c', '#ffe0b0'],
    haze: '#e9b79c',
    ink: '#2c2746',
    light: '#fff3d6',
  },
  siang: {
    sky: ['#2f86c1', '#7fc0de', '#d9f0ee'],
    haze: '#c5e2e2',
    ink: '#1c4650',
    light: '#ffffff',
  },
  emas: {
    sky: ['#3d7ea6', '#a9c6b8', '#f7cf8a', '#fff0c9'],
    haze: '#f0d6a2',
    ink: '#2f4238',
    light: '#fff7dd',
  },
  senja: {
    sky: ['#35264f', '#8e3f68', '#ec7457', '#ffc27a'],
    haze: '#e08767',
    ink: '#271a38',
    light: '#ffe9bd',
  },
  mendung: {
    sky: ['#566b80', '#93a6b1', '#d5dedc'],
    haze: '#bccace',
    ink: '#2f424b',
    light: '#f4f8f7',
  },
  malam: {
    sky: ['#080f2b', '#15275a', '#3b4e8c'],
    haze: '#34457c',
    ink: '#070c20',
    light: '#fdf3cf',
  },
}

export const moodOf = (random, names) => {
  const name = random.pick(names)
  return { name, ...moods[name] }
}

/** The sky down to the horizon, with the sun or moon, stars and clouds. */
export function sky(random, mood, { horizon = 1200, sun = true, clouds = 5 } = {}) {
  const stops = mood.sky.map((color, index) => [index / (mood.sky.length - 1), color])
  const x = random.between(520, 1080)
  const y = horizon < 1200 ? horizon - random.between(70, 260) : random.between(330, 520)
  const disc = mood.name === 'malam' ? 38 : random.between(44, 70)
  return [
    rect(0, horizon, 1600, 1210 - horizon, mood.haze),
    shaded(0, 0, 1600, horizon + 2, stops),
    mood.name === 'malam' ? stars(random, horizon) : '',
    sun && mood.name !== 'mendung'
      ? glow(x, y, disc * 8, mood.light, 0.75) + circle(x, y, disc, mood.light)
      : '',
    times(clouds, () => cloud(random, mood, horizon)),
  ].join('')
}

const stars = (random, horizon) =>
  times(90, () =>
    circle(
      random.between(0, 1600),
      random.between(0, horizon * 0.85),
      random.between(1, 3.2),
      '#ffffff',
      `opacity="${random.between(0.25, 0.95).toFixed(2)}"`,
    ),
  )

/** One path for all parts of a cloud, so that they don't show through each other. */
function cloud(random, mood, horizon) {
  const x = random.between(-100, 1700)
  const y = random.between(90, Math.min(horizon, 900) * 0.62)
  const width = random.between(70, 210)
  const color = mix(mood.haze, mood.light, mood.name === 'malam' ? 0.05 : 0.65)
  const puffs = [
    [-0.84, 0, 0.3, 0.12],
    [-0.42, 0.15, 0.34, 0.2],
    [0, 0.23, 0.38, 0.24],
    [0.42, 0.11, 0.32, 0.18],
    [0.84, 0, 0.3, 0.1],
    [0, -0.04, 1, 0.08],
  ]
  const outline = puffs.map(([right, up, across, down]) =>
    oval(x + right * width, y - up * width, across * width, down * width),
  )
  return path(outline.join(''), color, `opacity="${mood.name === 'malam' ? 0.3 : 0.62}"`)
}

const oval = (x, y, rx, ry) => {
  const [left, half, high] = [x - rx, rx * 2, ry].map(Math.round)
  return `M${left} ${Math.round(y)}a${Math.round(rx)} ${high} 0 1 0 ${half} 0a${Math.round(rx)} ${high} 0 1 0 ${-half} 0z`
}

/** Water that mirrors the sky, with glints under the light. */
export function water(random, mood, top, { bottom = 1200, x = 800 } = {}) {
  const low = mood.sky.at(-1)
  const surface = gradient([
    [0, mix(low, mood.haze, 0.35)],
    [0.35, mix(mood.sky[1], mood.haze, 0.25)],
    [1, mix(mood.sky[0], mood.ink, 0.35)],
  ])
  const glints = times(46, index => {
    const depth = (index / 46) ** 1.6
    const width = 30 + depth * 240
    return ellipse(
      x + random.between(-1, 1) * (50 + depth * 330),
      top + 8 + depth * (bottom - top - 10),
      width * random.between(0.3, 1),
      1.5 + depth * 4,
      mood.light,
      `opacity="${(0.5 - depth * 0.35).toFixed(2)}"`,
    )
  })
  return surface.definition + rect(0, top, 1600, bottom - top, surface.fill) + glints
}
