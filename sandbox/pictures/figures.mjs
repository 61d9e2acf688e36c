import {
  circle,
  ellipse,
  filled,
  glow,
  line,
  mix,
  move,
  path,
  puff,
  rect,
  times,
} from './paint.mjs'

/** Things that appear in several scenes. Each stands on the point 0 0. The tall ones are about 100 high. */

export const pine = color =>
  path('M0 -100L20 -62L10 -64L28 -30L14 -33L34 4L-34 4L-14 -33L-28 -30L-10 -64L-20 -62z', color) +
  rect(-4, 0, 8, 12, color)

export const tree = (color, lit) =>
  rect(-4, -38, 8, 40, mix(color, '#2b1d14', 0.5)) +
  circle(0, -66, 34, color) +
  circle(-22, -52, 24, color) +
  circle(23, -50, 25, color) +
  circle(-9, -78, 17, lit, 'opacity=".45"') +
  circle(14, -70, 13, lit, 'opacity=".3"')

export const palm = color => {
  const leaves = [-160, -125, -85, -45, -10, 25, 200]
  return (
    line('M0 0C6 -40 4 -70 16 -100', color, 7) +
    leaves
      .map(
        angle =>
          `<path transform="translate(16 -100) rotate(${angle})" d="M0 0C22 -16 50 -14 66 12C44 2 22 4 0 0z" fill="${color}"/>`,
      )
      .join('')
  )
}

export const person = (color, skin = color, { arm = 0, isMasked = false } = {}) =>
  path('M-13 0L-11 -44L11 -44L13 0L3 0L0 -26L-3 0z', mix(color, '#10131f', 0.45)) +
  path('M-15 -40C-17 -66 -12 -76 0 -76C12 -76 17 -66 15 -40z', color) +
  (arm ? line(`M11 -68L${26 + arm} ${-84 - arm}`, color, 7) : '') +
  circle(0, -87, 10.5, skin) +
  path('M-11 -88A11 11 0 0 1 11 -88C6 -93 -6 -93 -11 -88z', '#1d1720') +
  (isMasked ? path('M-10 -86L-6 -85L6 -85L10 -86L6 -78L-6 -78z', '#d5ebf2') : '')

export const boat = (hull, sail) =>
  path('M-74 -14L74 -20C66 4 48 12 34 12L-44 12C-58 10 -70 0 -74 -14z', hull) +
  rect(-3, -104, 5, 92, mix(hull, '#000000', 0.35)) +
  path('M6 -100C48 -70 54 -44 50 -28L6 -24z', sail) +
  path('M-8 -92L-8 -28L-46 -26C-42 -50 -28 -74 -8 -92z', mix(sail, '#ffffff', 0.25))

export const canoe = color =>
  path('M-80 -8C-40 8 40 8 80 -8C66 12 40 18 0 18C-40 18 -66 12 -80 -8z', color) +
  move(-16, 0, 0.6, person(mix(color, '#ffffff', 0.2), '#7a4b33', { arm: 14 }))

export const car = (color, glass) =>
  [
    ellipse(0, 4, 104, 12, '#10141c', 'opacity=".4"'),
    path('M-92 -8C-92 -34 -76 -40 -56 -42L-34 -74L34 -74L58 -42C80 -40 94 -32 94 -8z', color),
    path('M-48 -43L-30 -67L-3 -67L-3 -43zM4 -43L4 -67L31 -67L48 -43z', glass),
    path('M-92 -18L94 -18L94 -8L-92 -8z', mix(color, '#000000', 0.25)),
    ...[-54, 56].map(x => circle(x, -6, 17, '#1b1f27') + circle(x, -6, 7, '#c9ced6')),
    ellipse(90, -30, 7, 6, '#fff3c4'),
  ].join('')

/** A house with a pitched roof. `lit` is the colour of its windows. */
export const house = (wall, roof, lit) =>
  rect(-58, -62, 116, 64, wall) +
  path('M-74 -58L-6 -108L70 -58z', roof) +
  path('M-6 -108L70 -58L58 -58L-6 -96z', mix(roof, '#000000', 0.25)) +
  rect(-44, -44, 26, 24, lit) +
  rect(18, -44, 26, 24, lit) +
  rect(-10, -40, 20, 42, mix(wall, '#3a2418', 0.7))

export const lamp = (color, light) =>
  rect(-2, -100, 4, 100, color) +
  ellipse(0, -102, 11, 6, light) +
  circle(0, -98, 26, light, 'opacity=".22"')

/** Rows of heads, smaller and paler towards the back. */
export function crowd(random, { top, bottom, rows = 7, colors, x = [0, 1600] }) {
  return times(rows, row => {
    const depth = row / Math.max(1, rows - 1)
    const size = 9 + depth * 17
    const y = top + (bottom - top) * depth
    const count = Math.round((x[1] - x[0]) / (size * 2.5))
    return times(count, index => {
      const shirt = mix(random.pick(colors), '#0c1020', 0.55 - depth * 0.25)
      const at = x[0] + (index + random.between(0.2, 0.8)) * size * 2.5
      const lift = random.between(-4, 6)
      return (
        ellipse(at, y + size * 1.7 + lift, size * 1.15, size * 1.2, shirt) +
        circle(at, y + lift, size * 0.72, mix('#8d5a3c', '#0c1020', 0.5 - depth * 0.3))
      )
    })
  })
}

/** A smoking volcano, whose crater is at the point 0 0 and whose foot is 540 below. The smoke drifts by `lean`. */
export function volcano(random, mood, { lean, isHot = false }) {
  const rock = mix('#4b4453', mood.haze, 0.35)
  const smoke = mix(mood.haze, '#5b5661', 0.45)
  return [
    times(22, index => {
      const rise = index / 22
      const size = 44 + rise * 190
      const color = mix(smoke, index % 3 ? mood.light : mood.ink, random.between(0, 0.3))
      const drift = lean * rise * 9 + random.between(-1, 1) * size * 0.45
      return puff(drift, -10 - rise * 420, size, color)
    }),
    isHot ? glow(0, 6, 210, '#ff7b3a', 0.85) : '',
    filled('M-600 540C-330 420 -170 180 -62 0C-24 22 26 20 58 4C160 180 350 410 660 540z', [
      [0, mix(rock, mood.ink, 0.35)],
      [1, mix(rock, mood.haze, 0.35)],
    ]),
    path('M58 4C160 180 350 410 660 540L120 540C130 340 60 160 8 18z', mood.ink, 'opacity=".28"'),
    isHot
      ? line('M-8 16C26 120 -40 190 12 290', '#ff8a3d', 12) +
        line('M20 14C50 90 84 130 96 210', '#ffb25b', 7)
      : '',
  ].join('')
}
