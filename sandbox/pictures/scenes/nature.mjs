import { boat, canoe, house, palm, person, pine, tree, volcano } from '../figures.mjs'
import { moodOf, sky, water } from '../light.mjs'
import {
  circle,
  ellipse,
  filled,
  glow,
  line,
  mix,
  move,
  path,
  ridgeLine,
  times,
} from '../paint.mjs'

const greens = ['#2f6b4f', '#3c7a45', '#4b7f3a', '#2d6a6a']

/** Ridges from far to near, each darker and greener than the one behind it. */
function ridges(random, mood, levels, near = random.pick(greens)) {
  return levels
    .map(([level, height], index) => {
      const distance = 1 - index / levels.length
      const color = mix(mix(near, mood.ink, 0.25), mood.haze, distance * 0.85)
      return filled(ridgeLine(random, level, height), [
        [0, color],
        [1, mix(color, mood.haze, 0.35)],
      ])
    })
    .join('')
}

export function bukit(random) {
  const mood = moodOf(random, ['fajar', 'siang', 'emas', 'senja', 'mendung'])
  const near = mix(random.pick(greens), mood.ink, 0.35)
  const figure = random.chance(0.4) ? pine(near) : tree(near, mix(near, mood.light, 0.3))
  return [
    sky(random, mood, { horizon: 760 }),
    ridges(random, mood, [
      [660, 260],
      [740, 200],
      [830, 150],
      [930, 120],
    ]),
    times(5, index =>
      ellipse(
        random.between(0, 1600),
        780 + index * 34,
        random.between(260, 520),
        24,
        mood.haze,
        'opacity=".35"',
      ),
    ),
    path(ridgeLine(random, 1040, 110), near),
    times(11, () =>
      move(random.between(0, 1600), random.between(1010, 1090), random.between(0.9, 1.9), figure),
    ),
    random.chance(0.5)
      ? move(random.between(700, 900), 1000, 1.1, person('#d1495b', '#7a4b33', { arm: 6 }))
      : '',
  ].join('')
}

export function gunungapi(random) {
  const mood = moodOf(random, ['fajar', 'senja', 'mendung', 'malam', 'emas'])
  const x = random.between(680, 920)
  const top = random.between(420, 500)
  const isHot = mood.name === 'malam' || mood.name === 'senja' || random.chance(0.4)
  const lean = random.between(-26, 30)
  return [
    sky(random, mood, { horizon: 820, clouds: 3 }),
    filled(ridgeLine(random, 790, 150), [
      [0, mix(mix('#4b4453', mood.haze, 0.35), mood.haze, 0.6)],
      [1, mood.haze],
    ]),
    move(x, top, 1, volcano(random, mood, { lean, isHot })),
    ridges(random, mood, [
      [930, 90],
      [1020, 90],
    ]),
    times(9, () =>
      move(
        random.between(0, 1600),
        random.between(1070, 1130),
        random.between(1, 1.7),
        house(mix('#c9b79c', mood.ink, 0.5), mix('#8a3b2e', mood.ink, 0.45), '#ffd27d'),
      ),
    ),
    times(14, () =>
      move(
        random.between(0, 1600),
        random.between(1120, 1190),
        random.between(0.9, 1.6),
        tree(mix('#27553f', mood.ink, 0.5), '#5f8f5a'),
      ),
    ),
  ].join('')
}

export function sungai(random) {
  const mood = moodOf(random, ['mendung', 'fajar', 'siang', 'emas'])
  const bank = mix('#5a7a4a', mood.ink, 0.35)
  const stilts = (x, y, scale) =>
    move(
      x,
      y,
      scale,
      times(4, index => line(`M${-50 + index * 33} 0L${-50 + index * 33} 40`, mood.ink, 6)) +
        house(
          mix(random.pick(['#d9b382', '#9fc0c4', '#d98f6f', '#e5d4a8']), mood.ink, 0.2),
          mix('#7a3f34', mood.ink, 0.2),
          '#ffe3a0',
        ),
    )
  return [
    sky(random, mood, { horizon: 640 }),
    ridges(random, mood, [
      [600, 110],
      [650, 70],
    ]),
    water(random, mood, 660, { x: 800 }),
    times(8, index =>
      stilts(90 + index * 78 - (index > 3 ? 0 : 30), 700 + index * 9, 0.8 + index * 0.05),
    ),
    times(6, index => stilts(1580 - index * 92, 696 + index * 12, 0.85 + index * 0.06)),
    move(random.between(700, 860), 900, 1.9, canoe(random.pick(['#b5523b', '#2f6f8f', '#c98f2e']))),
    move(random.between(980, 1120), 790, 1.1, canoe('#4b3b34')),
    path('M0 1200L0 1010C160 1050 330 1100 420 1200z', bank),
    times(5, index =>
      move(40 + index * 70, 1080 + index * 18, 1.7, palm(mix(bank, mood.ink, 0.4))),
    ),
  ].join('')
}

export function sawah(random) {
  const mood = moodOf(random, ['fajar', 'siang', 'emas'])
  const rice = random.pick(['#7fae3f', '#5f9e4a', '#b9b44a'])
  return [
    sky(random, mood, { horizon: 600 }),
    ridges(random, mood, [
      [560, 220],
      [620, 120],
    ]),
    times(9, index => {
      const y = 610 + index * index * 7.6
      const shift = random.between(-60, 60)
      const edge = `M0 ${y + 40}C300 ${y - 20 + shift} 620 ${y + 70} 900 ${y + 12}C1180 ${y - 40} 1380 ${y + 60 - shift} 1600 ${y}L1600 1200L0 1200z`
      const field =
        index % 3 === 1
          ? mix(mood.sky.at(-1), mood.sky[1], 0.3)
          : mix(rice, mood.haze, 0.5 - index * 0.055)
      return (
        filled(edge, [
          [0, field],
          [1, mix(field, mood.ink, 0.25)],
        ]) + line(edge.split('L')[0], mix(rice, mood.ink, 0.45), 5 + index)
      )
    }),
    times(3, index =>
      move(
        560 + index * 190 + random.between(-50, 50),
        880 + index * 70,
        1.1 + index * 0.3,
        person(random.pick(['#c8553d', '#28666e', '#e0a030']), '#7a4b33') +
          path('M-24 -88L0 -108L24 -88z', '#d8b36a'),
      ),
    ),
    times(4, () =>
      move(
        random.between(0, 1600),
        random.between(640, 690),
        1,
        palm(mix('#2c5a3f', mood.haze, 0.2)),
      ),
    ),
  ].join('')
}

export function laut(random) {
  const mood = moodOf(random, ['fajar', 'siang', 'senja', 'malam', 'emas'])
  const sails = ['#f4efe2', '#e76f51', '#e9c46a', '#a8dadc', '#d62839']
  return [
    sky(random, mood, { horizon: 620 }),
    filled(ridgeLine(random, 612, 74), [
      [0, mix('#3f6b74', mood.haze, 0.6)],
      [1, mood.haze],
    ]),
    water(random, mood, 618, { x: 800 }),
    times(4, () =>
      move(
        random.between(150, 1450),
        random.between(650, 720),
        random.between(0.45, 0.8),
        boat(mood.ink, mix(random.pick(sails), mood.haze, 0.4)),
      ),
    ),
    move(
      random.between(640, 900),
      random.between(880, 950),
      random.between(2.3, 2.9),
      ellipse(0, 16, 96, 9, mood.ink, 'opacity=".35"') +
        boat(random.pick(['#8c3b2a', '#1f4e5f', '#38423b']), random.pick(sails)),
    ),
    times(7, () =>
      line(
        `M${random.between(100, 1500)} ${random.between(180, 420)}q16 -16 30 0q14 -16 30 0`,
        mix(mood.ink, mood.haze, 0.3),
        4,
      ),
    ),
  ].join('')
}

export function pantai(random) {
  const mood = moodOf(random, ['siang', 'emas', 'senja', 'fajar'])
  const sand = mix('#f0d4a0', mood.ink, 0.1)
  return [
    sky(random, mood, { horizon: 560 }),
    filled(ridgeLine(random, 552, 90), [
      [0, mix('#3e7b6a', mood.haze, 0.5)],
      [1, mood.haze],
    ]),
    water(random, mood, 556, { x: 900 }),
    times(3, index =>
      path(
        `M1600 ${800 - index * 10}C1240 ${780 + index * 44} 980 ${860 + index * 40} 700 ${1000 + index * 30}C520 ${1090 + index * 20} 300 ${1140 + index * 14} 0 ${1130 + index * 18}L0 1200L1600 1200z`,
        index === 2 ? sand : '#ffffff',
        index === 2 ? '' : 'opacity=".45"',
      ),
    ),
    move(
      1060,
      1000,
      1.5,
      path('M-60 0L60 0L0 -96z', '#d62839') +
        path('M-20 0L20 0L0 -96z', '#ffffff') +
        line('M0 -96L0 30', '#7a5a3a', 5),
    ),
    move(940, 1040, 1.4, person('#2a9d8f', '#8a5638', { arm: 8 })),
    times(4, index =>
      move(
        1290 + index * 90,
        1010 + index * 46,
        2.8 + index * 0.4,
        palm(mix('#20503a', mood.ink, 0.45)),
      ),
    ),
    move(420, 800, 1.1, boat('#5b4636', '#f4efe2')),
  ].join('')
}

export function taman(random) {
  const mood = moodOf(random, ['siang', 'emas', 'fajar', 'senja'])
  const grass = mix(random.pick(['#6ea84f', '#5b9a63', '#86a846']), mood.ink, 0.08)
  const leaves = ['#3f7d4a', '#5d9148', '#2f6b5b', '#c58a2f', '#b5533c']
  const walkers = ['#d1495b', '#edae49', '#00798c', '#5a4fcf']
  return [
    sky(random, mood, { horizon: 620 }),
    times(22, index =>
      move(
        index * 76 + random.between(-20, 20),
        700,
        random.between(1.4, 2.2),
        tree(mix(random.pick(leaves), mood.haze, 0.5), mood.light),
      ),
    ),
    filled('M0 680C400 640 1200 650 1600 690L1600 1200L0 1200z', [
      [0, mix(grass, mood.haze, 0.35)],
      [1, mix(grass, mood.ink, 0.25)],
    ]),
    path(
      'M700 690C760 780 520 860 620 960C700 1040 560 1120 380 1200L1060 1200C1120 1060 960 1000 900 930C830 850 900 760 780 690z',
      mix('#ead9b8', mood.ink, 0.08),
    ),
    ellipse(1280, 850, 250, 56, mix(mood.sky[1], mood.light, 0.2)),
    ellipse(1250, 842, 120, 12, mood.light, 'opacity=".4"'),
    times(4, index =>
      move(
        [330, 180, 1390, 1540][index],
        880 + index * 40,
        3.4,
        tree(mix(leaves[index % 5], mood.ink, 0.15), mood.light),
      ),
    ),
    times(3, index =>
      move(
        700 + index * 95,
        900 + index * 64,
        1.3 + index * 0.4,
        person(walkers[(index + random.whole(0, 3)) % 4], '#8a5638', { arm: 5 }),
      ),
    ),
  ].join('')
}

export function antariksa(random) {
  const mood = {
    ...moodOf(random, ['malam']),
    haze: random.pick(['#4a3f8c', '#2f5d8c', '#6b3f7f']),
  }
  const ground = '#050816'
  return [
    sky(random, mood, { sun: false, clouds: 0 }),
    `<g transform="rotate(${random.whole(-38, -20)} 800 600)">`,
    times(7, index =>
      ellipse(
        800 + random.between(-240, 240),
        560 + (index - 3) * 26,
        900 - index * 70,
        70 - index * 6,
        mix(mood.haze, '#ffd9c7', index * 0.09),
        'opacity=".16"',
      ),
    ),
    times(170, () =>
      circle(
        random.between(-200, 1800),
        560 + random.between(-1, 1) * random.between(0, 170),
        random.between(0.8, 3),
        '#ffffff',
        `opacity="${random.between(0.3, 0.95).toFixed(2)}"`,
      ),
    ),
    '</g>',
    random.chance(0.5)
      ? glow(1040, 330, 190, '#ffd8a8', 0.5) +
        circle(1040, 330, 66, '#e8a36c') +
        ellipse(
          1040,
          330,
          120,
          18,
          'none',
          'stroke="#f4d3a6" stroke-width="9" opacity=".85" transform="rotate(-18 1040 330)"',
        )
      : line('M1180 180L820 330', '#ffffff', 4, 'opacity=".9"') +
        line('M520 130L340 210', '#ffffff', 3, 'opacity=".6"'),
    filled(ridgeLine(random, 1000, 130), [
      [0, '#0d1533'],
      [1, ground],
    ]),
    path(ridgeLine(random, 1080, 70), ground),
    move(760, 1070, 1.9, person(ground, ground, { arm: 10 })),
    move(
      850,
      1072,
      1.7,
      line('M0 0L22 -58M44 0L22 -58M22 0L22 -58', ground, 6) +
        `<rect x="-18" y="-78" width="84" height="20" rx="6" fill="${ground}" transform="rotate(-32 24 -68)"/>`,
    ),
  ].join('')
}
