import { car, person } from '../figures.mjs'
import { moodOf } from '../light.mjs'
import { circle, ellipse, line, move, path, rect, shaded, times } from '../paint.mjs'

const steel = '#3c4a5a'
const frame = '#2f5d6b'

/** A hall in which people and robots build an electric car. */
export function pabrik(random) {
  const { sky } = moodOf(random, ['fajar', 'siang', 'emas'])
  const light = sky.map((color, index) => [index / (sky.length - 1), color])
  const paint = random.pick(['#d8433b', '#1d8f86', '#3568b8'])
  return [
    shaded(0, 0, 1600, 830, [
      [0, frame],
      [1, '#7fb0ad'],
    ]),
    times(5, index => {
      const x = 60 + index * 310
      return (
        shaded(x, 330, 240, 440, light, undefined, 'rx="120"') +
        rect(x + 116, 330, 8, 440, frame) +
        rect(x, 540, 240, 8, frame)
      )
    }),
    shaded(0, 800, 1600, 410, [
      [0, '#dcd3c2'],
      [1, '#a2968a'],
    ]),
    rect(0, 250, 1600, 30, steel),
    move(1190, 280, 1.15, arm),
    move(410, 280, 1.15, `<g transform="scale(-1 1)">${arm}</g>`),
    ellipse(800, 985, 540, 74, steel) + ellipse(800, 972, 540, 74, '#8d9aa5'),
    move(800, 950, 4.2, car(paint, '#24404f')),
    move(800, 880, 1.3, path('M12 -40L-22 6L-2 6L-12 40L22 -8L2 -8z', '#ffd34d')),
    move(420, 1080, 2.7, person('#f4f1e8', '#8a5638', { arm: 6 })),
    move(1180, 1060, 2.9, robot),
  ].join('')
}

/** Hangs from the ceiling, and reaches to the left. */
const arm = [
  rect(-44, -20, 88, 46, steel, 'rx="8"'),
  line('M0 20L46 190', '#f2a33a', 44) + line('M46 190L-90 300', '#f2a33a', 34),
  circle(0, 24, 30, steel) + circle(46, 190, 32, steel) + circle(46, 190, 13, '#f4f1e8'),
  line('M-90 300L-118 352M-90 300L-66 354', steel, 14) + circle(-90, 300, 20, steel),
].join('')

const robot = [
  rect(-13, -6, 9, 16, steel) + rect(4, -6, 9, 16, steel),
  rect(-17, -46, 34, 44, '#e8edf0', 'rx="8"') + circle(0, -28, 6, '#5fe3d0'),
  line('M-18 -38L-30 -18M18 -38L34 -54', '#b8c3cb', 7),
  line('M0 -84L0 -95', steel, 3) + circle(0, -97, 4, '#f2a33a'),
  rect(-20, -84, 40, 32, '#f7f9fa', 'rx="10"') + rect(-15, -77, 30, 17, '#1f3140', 'rx="7"'),
  circle(-6, -69, 3.4, '#5fe3d0') + circle(6, -69, 3.4, '#5fe3d0'),
].join('')
