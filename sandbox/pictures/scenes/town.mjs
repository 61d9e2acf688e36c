import { car, lamp, person, tree } from '../figures.mjs'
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
  rect,
  ridgeLine,
  shaded,
  times,
} from '../paint.mjs'

const walls = ['#e9dcc3', '#d9a878', '#c8d3cf', '#e3b7a0', '#a9bfc9', '#f0e6d2']

/** A row of towers. At night some of their windows are lit. */
function skyline(random, mood, { base, low, high, distance, step = 92 }) {
  const isNight = mood.name === 'malam'
  return times(Math.ceil(1640 / step) + 1, index => {
    const x = index * step - 30 + random.between(-12, 12)
    const width = step * random.between(0.72, 1.04)
    const height = random.between(low, high)
    const color = mix(mix(random.pick(walls), mood.ink, isNight ? 0.82 : 0.45), mood.haze, distance)
    const columns = Math.max(2, Math.floor(width / 18))
    const rows = Math.floor(height / 26)
    const windows = times(Math.min(rows * columns, 70), () => {
      const at = [
        x + 7 + random.whole(0, columns - 1) * 17,
        base - height + 12 + random.whole(0, rows - 1) * 26,
      ]
      return rect(
        at[0],
        at[1],
        9,
        13,
        isNight ? random.pick(['#ffdd8a', '#ffc861', '#b9dcff']) : mood.light,
        `opacity="${isNight ? 0.9 - distance * 0.5 : 0.28}"`,
      )
    })
    const roof = random.chance(0.3) ? rect(x + width / 2 - 3, base - height - 46, 6, 46, color) : ''
    return (
      filled(
        `M${x} ${base}L${x} ${base - height}L${x + width} ${base - height}L${x + width} ${base}z`,
        [
          [0, color],
          [1, mix(color, mood.haze, 0.4)],
        ],
      ) +
      roof +
      windows
    )
  })
}

function cityWith(random, mood) {
  return [
    sky(random, mood, { horizon: 800 }),
    skyline(random, mood, { base: 800, low: 160, high: 420, distance: 0.6, step: 74 }),
    skyline(random, mood, { base: 820, low: 120, high: 360, distance: 0.25, step: 108 }),
    water(random, mood, 820, { x: 800 }),
    times(18, () =>
      rect(
        random.between(0, 1600),
        random.between(830, 900),
        random.between(6, 14),
        random.between(60, 190),
        mood.name === 'malam' ? '#ffcf70' : mood.ink,
        'opacity=".14"',
      ),
    ),
    rect(0, 806, 1600, 22, mix(mood.ink, mood.haze, 0.2)),
    times(13, index =>
      move(
        40 + index * 126,
        812,
        0.9,
        index % 2 ? lamp(mood.ink, '#ffe6a3') : tree(mix('#35684a', mood.ink, 0.45), mood.haze),
      ),
    ),
    line('M-20 1010C400 880 1200 880 1620 1010', mix(mood.ink, mood.haze, 0.15), 22),
    times(15, index =>
      line(
        `M${80 + index * 104} ${925 + Math.abs(index - 7) * 9}L${80 + index * 104} 1040`,
        mix(mood.ink, mood.haze, 0.15),
        6,
      ),
    ),
  ].join('')
}

export const kota = random =>
  cityWith(random, moodOf(random, ['fajar', 'siang', 'emas', 'senja', 'mendung']))
export const kotamalam = random => cityWith(random, moodOf(random, ['malam']))

export function jalan(random) {
  const mood = moodOf(random, ['siang', 'emas', 'senja', 'mendung', 'fajar'])
  const field = mix(random.pick(['#6f9a4f', '#8d9a4b', '#4f8a62']), mood.ink, 0.15)
  const paint = random.pick(['#d62839', '#f4f1e8', '#1d6fb8', '#f2b134', '#2a9d8f'])
  return [
    sky(random, mood, { horizon: 640 }),
    filled(ridgeLine(random, 610, 220), [
      [0, mix('#4a6a74', mood.haze, 0.5)],
      [1, mood.haze],
    ]),
    filled('M0 640C500 610 1100 620 1600 650L1600 1200L0 1200z', [
      [0, mix(field, mood.haze, 0.45)],
      [1, mix(field, mood.ink, 0.25)],
    ]),
    filled(
      'M840 636C900 690 700 740 760 820C820 900 560 1020 330 1200L1330 1200C1180 1040 1010 930 960 830C910 740 960 690 870 636z',
      [
        [0, mix('#59616b', mood.haze, 0.4)],
        [1, '#3c434d'],
      ],
    ),
    line(
      'M854 640C920 700 800 750 862 826C900 900 830 1030 820 1200',
      '#f4e6c0',
      9,
      'stroke-dasharray="44 40"',
    ),
    times(12, index =>
      move(
        index % 2 ? 1180 + index * 30 : 420 - index * 32,
        700 + index * 38,
        0.8 + index * 0.17,
        tree(mix('#3d6f46', mood.ink, 0.15), mood.light),
      ),
    ),
    move(862, 880, 1.4, car(paint, mix(mood.sky[1], '#1b2733', 0.45))),
  ].join('')
}

export function gedung(random) {
  const mood = moodOf(random, ['siang', 'emas', 'senja', 'fajar', 'mendung'])
  const stone = mix('#eee7d8', mood.haze, 0.15)
  const roof = random.pick(['#3f7f6a', '#8c4a36', '#4a6a8c'])
  const flag = move(
    800,
    430,
    1,
    rect(-3, -110, 6, 110, '#5b5b5b') +
      rect(3, -108, 66, 20, '#d62839') +
      rect(3, -88, 66, 20, '#ffffff'),
  )
  return [
    sky(random, mood, { horizon: 830 }),
    times(16, index =>
      move(index * 108, 840, 2.2, tree(mix('#3e6f4c', mood.haze, 0.45), mood.light)),
    ),
    flag,
    filled('M520 560C560 400 700 420 800 420C900 420 1040 400 1080 560z', [
      [0, mix(roof, mood.light, 0.25)],
      [1, mix(roof, mood.ink, 0.25)],
    ]),
    path(
      'M800 420C900 420 1040 400 1080 560L860 560C870 500 850 450 800 420z',
      mood.ink,
      'opacity=".16"',
    ),
    shaded(300, 560, 1000, 40, [
      [0, stone],
      [1, mix(stone, mood.ink, 0.2)],
    ]),
    shaded(330, 600, 940, 230, [
      [0, mix(stone, mood.ink, 0.42)],
      [1, mix(stone, mood.ink, 0.25)],
    ]),
    times(13, index =>
      shaded(
        346 + index * 74,
        600,
        30,
        230,
        [
          [0, stone],
          [0.6, stone],
          [1, mix(stone, mood.ink, 0.3)],
        ],
        { x1: 0, y1: 0, x2: 1, y2: 0 },
      ),
    ),
    times(6, index =>
      shaded(280 - index * 34, 830 + index * 18, 1040 + index * 68, 18, [
        [0, mix(stone, mood.light, 0.3)],
        [1, mix(stone, mood.ink, 0.25)],
      ]),
    ),
    filled('M0 936L1600 936L1600 1200L0 1200z', [
      [0, mix('#9aa58a', mood.haze, 0.3)],
      [1, mix('#5c7350', mood.ink, 0.2)],
    ]),
    path('M690 936L910 936L1120 1200L480 1200z', mix('#e5dac2', mood.ink, 0.08)),
    times(9, () =>
      move(
        random.between(420, 1180),
        random.between(950, 1090),
        random.between(1, 1.5),
        person(random.pick(['#33415c', '#7d1d3f', '#ede0d4', '#2a6f97']), '#8a5638'),
      ),
    ),
  ].join('')
}

export function kereta(random) {
  const mood = moodOf(random, ['fajar', 'emas', 'senja', 'siang', 'malam'])
  const paint = random.pick(['#c8102e', '#0b5fa5', '#1f7a5a', '#e07a1f'])
  const car = (x, isFirst) =>
    move(
      x,
      900,
      1,
      [
        shaded(
          0,
          -190,
          520,
          170,
          [
            [0, '#f6f3ec'],
            [0.55, '#e4e0d6'],
            [0.56, paint],
            [1, mix(paint, '#000000', 0.3)],
          ],
          undefined,
          'rx="22"',
        ),
        isFirst
          ? path('M0 -168C-70 -160 -120 -100 -130 -20L30 -20L30 -190z', paint) +
            path('M-30 -150C-70 -140 -92 -110 -100 -84L-10 -84L-10 -150z', '#1d2b38') +
            ellipse(-108, -46, 12, 8, '#fff3c4') +
            glow(-130, -46, 120, '#fff0b8', 0.5)
          : '',
        times(6, index =>
          rect(
            36 + index * 78,
            -158,
            56,
            50,
            mood.name === 'malam' ? '#ffdf94' : mix(mood.sky[1], '#21313d', 0.35),
            'rx="8"',
          ),
        ),
        times(
          4,
          index =>
            circle(60 + index * 132, -12, 20, '#20242c') +
            circle(60 + index * 132, -12, 8, '#9aa1ab'),
        ),
      ].join(''),
    )
  return [
    sky(random, mood, { horizon: 720 }),
    filled(ridgeLine(random, 700, 200), [
      [0, mix('#4d7263', mood.haze, 0.45)],
      [1, mood.haze],
    ]),
    random.chance(0.5)
      ? water(random, mood, 722)
      : filled('M0 716L1600 716L1600 900L0 900z', [
          [0, mix('#8aa85a', mood.haze, 0.3)],
          [1, '#5e8148'],
        ]),
    times(12, index =>
      move(index * 150, 800, 1.2, tree(mix('#3c6d49', mood.ink, 0.2), mood.light)),
    ),
    times(9, index => rect(index * 200, 520, 8, 390, mix(mood.ink, mood.haze, 0.2))) +
      line('M0 540L1600 528', mood.ink, 3),
    car(430, true) + car(960) + car(1490),
    rect(0, 908, 1600, 12, '#5b6068') +
      times(50, index => rect(index * 34, 920, 20, 16, '#4a3a2f')),
    filled('M0 936L1600 936L1600 1200L0 1200z', [
      [0, mix('#9a8f7e', mood.ink, 0.1)],
      [1, mix('#5f6b4a', mood.ink, 0.3)],
    ]),
    times(40, () =>
      circle(
        random.between(0, 1600),
        random.between(950, 1190),
        random.between(4, 12),
        mix('#c9bda6', mood.ink, random.between(0.1, 0.5)),
      ),
    ),
  ].join('')
}
