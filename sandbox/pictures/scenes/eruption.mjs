import { car, house, person, tree, volcano } from '../figures.mjs'
import { moodOf, sky } from '../light.mjs'
import {
  circle,
  ellipse,
  filled,
  glow,
  line,
  mix,
  move,
  path,
  rect,
  ridgeLine,
  shaded,
  times,
} from '../paint.mjs'

const skins = ['#8a5638', '#7a4b33', '#a56a43']
const shirts = ['#d1495b', '#edae49', '#00798c', '#5a4fcf', '#e07a1f', '#2f7f6d']
const shadow = ellipse(0, 2, 32, 6, '#2f2c2e', 'opacity=".3"')

/** A village road under falling ash. Everybody wears a mask. */
export function hujanabu(random) {
  const ash = '#b5aca3'
  const mood = {
    ...moodOf(random, ['mendung']),
    ...{ sky: ['#6a6668', '#9a918b', '#d3c7b8'], haze: '#c6baac' },
  }
  const [coat, shirt, small] = random.shuffle(shirts)
  const roof = mix('#7a3f34', mood.ink, 0.2)
  const home = (x, y, scale) =>
    move(
      x,
      y,
      scale,
      house(mix(random.pick(['#e2b884', '#a9c6c8', '#dca183']), ash, 0.3), roof, '#ffdf94') +
        path('M-6 -109L66 -60L40 -66L12 -78L-10 -74L-34 -72L-62 -64z', '#a79e96'),
    )
  const side = (x, direction) =>
    times(4, index => {
      const near = 1 + index * 0.55
      const at = x + direction * (index * 130 + index * index * 26)
      const grey = mix('#4d6650', ash, 0.45)
      return (
        home(at, 720 + index * 62, near) +
        move(at + direction * near * 92, 730 + index * 62, near * 0.9, tree(grey, '#c9c1b9'))
      )
    })
  const umbrella =
    line('M27 -70L27 -146', '#3b3f46', 3) +
    path(
      'M-32 -126C-28 -172 82 -172 86 -126C76 -134 60 -134 47 -126C36 -134 18 -134 7 -126C-6 -134 -22 -134 -32 -126z',
      '#d62839',
    )
  const walker = (x, y, scale, color, arm) =>
    move(x, y, scale, shadow + person(color, random.pick(skins), { arm, isMasked: true }))
  return [
    sky(random, mood, { horizon: 690, clouds: 0 }),
    move(random.between(720, 880), 350, 0.72, volcano(random, mood, { lean: -16 })),
    filled(ridgeLine(random, 690, 70), [
      [0, mix('#6f6a64', mood.haze, 0.4)],
      [1, mood.haze],
    ]),
    shaded(0, 705, 1600, 505, [
      [0, mix(ash, mood.haze, 0.5)],
      [1, mix(ash, '#5d5650', 0.3)],
    ]),
    filled('M764 705L836 705L1290 1200L310 1200z', [
      [0, mix('#85807d', mood.haze, 0.4)],
      [1, '#625e5e'],
    ]),
    path('M780 705L790 705L690 1200L570 1200zM810 705L820 705L1030 1200L910 1200z', ash),
    side(560, -1) + side(1040, 1),
    move(765, 820, 1.1, glow(96, -30, 110, '#fff0b8', 0.85) + car('#2f6690', '#4b5a63')),
    walker(610, 915, 2.5, shirt),
    move(900, 985, 3, umbrella),
    walker(900, 985, 3, coat, 1),
    walker(1004, 995, 1.9, small),
    times(170, index =>
      circle(
        random.between(0, 1600),
        random.between(0, 1200),
        random.between(1.5, 4.5),
        index % 3 ? '#5d5753' : '#d8d0c8',
        'opacity=".7"',
      ),
    ),
  ].join('')
}

/** The village hall, in which families from the slope stay. */
export function posko(random) {
  const { sky: light } = moodOf(random, ['malam', 'fajar', 'siang'])
  const colors = random.shuffle(shirts)
  const seated = color =>
    ellipse(0, -4, 33, 10, mix(color, '#10131f', 0.45)) +
    path('M-17 -6C-19 -40 -12 -50 0 -50C12 -50 19 -40 17 -6z', color) +
    circle(0, -61, 10.5, random.pick(skins)) +
    path('M-11 -62A11 11 0 0 1 11 -62C6 -67 -6 -67 -11 -62z', '#1d1720')
  const sleeper = color =>
    rect(-74, -16, 30, 14, '#f4f1e8', 'rx="6"') +
    circle(-54, -18, 10.5, random.pick(skins)) +
    path('M-62 -25A11 11 0 0 0 -58 -8C-64 -14 -66 -20 -62 -25z', '#1d1720') +
    path('M-44 -2C-46 -22 -30 -28 0 -24C30 -28 66 -22 76 -2z', color)
  const mat = (x, y, scale, guest) =>
    move(x, y, scale, path('M-84 6L-66 -12L92 -12L84 6z', '#d9c49a') + guest)
  return [
    shaded(0, 0, 1600, 760, [
      [0, '#6b4a38'],
      [1, '#e2b67c'],
    ]),
    times(4, index => {
      const x = 140 + index * 370
      return (
        shaded(x, 380, 210, 220, [
          [0, light[0]],
          [1, light.at(-1)],
        ]) +
        rect(x + 101, 380, 8, 220, '#7a5236') +
        rect(x - 12, 600, 234, 14, '#7a5236')
      )
    }),
    rect(0, 210, 1600, 28, '#5a3b2b'),
    shaded(0, 740, 1600, 470, [
      [0, '#b98f62'],
      [1, '#7d5a3e'],
    ]),
    times(
      3,
      index =>
        line(`M${410 + index * 390} 230L${410 + index * 390} 290`, '#2b2026', 4) +
        glow(410 + index * 390, 310, 330, '#ffe2a0', 0.8) +
        circle(410 + index * 390, 304, 20, '#fff6da'),
    ),
    times(5, index =>
      rect(
        1060 + (index % 3) * 92 + (index > 2 ? 46 : 0),
        index > 2 ? 622 : 696,
        86,
        70,
        index % 2 ? '#c99a63' : '#b5804a',
      ),
    ),
    times(3, row =>
      times(4, index => {
        const scale = 1.7 + row * 0.55
        const color = colors[(index + row * 2) % 6]
        return mat(
          800 + (index - 1.5) * (300 + row * 70) + row * 40,
          840 + row * 125,
          scale,
          (index + row) % 2 ? seated(color) : sleeper(color),
        )
      }),
    ),
  ].join('')
}

/** The kitchen of a shelter below the volcano, with its tents. */
export function dapurumum(random) {
  const mood = moodOf(random, ['fajar', 'siang', 'emas', 'senja'])
  const tarp = random.pick(['#2472b5', '#d9692a', '#2a8a78'])
  const colors = random.shuffle(shirts)
  const tent = color =>
    path('M0 -92L120 -92L186 0L60 0z', mix(color, mood.ink, 0.2)) +
    path('M-60 0L0 -92L60 0z', color) +
    path('M-20 0L0 -62L20 0z', mix(color, '#1c1a24', 0.7))
  const steam = x => line(`M${x} 812q-16 -24 0 -48t0 -48t0 -48`, '#ffffff', 9, 'opacity=".55"')
  const pot = x =>
    steam(x - 22) +
    steam(x + 22) +
    shaded(
      x - 66,
      838,
      132,
      92,
      [
        [0, '#e6eaed'],
        [1, '#858f98'],
      ],
      { x2: 1, y2: 0 },
      'rx="12"',
    ) +
    ellipse(x, 838, 70, 14, '#f4f6f7') +
    ellipse(x, 839, 55, 9, '#d98a2b')
  const cook = (x, color, arm) =>
    move(
      x,
      1000,
      2.9,
      person(color, random.pick(skins), { arm }) + path('M-9 -64L9 -64L13 -30L-13 -30z', '#fbf6ea'),
    )
  /** Seen from behind, with a bowl. */
  const guest = (x, scale, color) =>
    move(x, 1165, scale, shadow + person(color, '#1d1720') + ellipse(20, -52, 12, 5, '#f4f1e8'))
  return [
    sky(random, mood, { horizon: 660, clouds: 2 }),
    move(
      random.between(560, 1040),
      230,
      0.8,
      volcano(random, mood, { lean: random.between(-20, 20) }),
    ),
    filled(ridgeLine(random, 660, 100), [
      [0, mix('#4d7263', mood.haze, 0.4)],
      [1, mood.haze],
    ]),
    shaded(0, 700, 1600, 510, [
      [0, mix('#b9a878', mood.haze, 0.35)],
      [1, mix('#8d7f58', mood.ink, 0.2)],
    ]),
    times(8, index => move(60 + index * 210, 770, 1.3, tent(index % 3 ? '#f4f1e8' : '#e9a13b'))),
    times(2, index => rect(402 + index * 784, 560, 12, 460, '#6b4d36')),
    path('M350 590L470 480L1130 480L1250 590z', tarp),
    path('M350 590L1250 590L1250 612L350 612z', mix(tarp, mood.ink, 0.35)),
    times(5, index =>
      line(`M${602 + index * 99} 484L${554 + index * 123} 588`, '#ffffff', 4, 'opacity=".25"'),
    ),
    cook(650, colors[0], 12) + cook(800, colors[1]) + cook(960, colors[2], 12),
    times(4, index => pot(545 + index * 170)),
    rect(440, 924, 720, 18, '#c99a63') + rect(456, 942, 688, 90, mix('#8a5f3c', mood.ink, 0.1)),
    guest(520, 2.5, colors[3]) + guest(630, 1.8, colors[4]) + guest(1070, 2.6, colors[5]),
  ].join('')
}
