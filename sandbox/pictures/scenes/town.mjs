import { crowd, house, lamp, palm, person, tree } from '../figures.mjs'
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

/** A row of towers; by night some of their windows shine. */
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
    move(
      910,
      1010,
      2.2,
      [
        ellipse(0, 4, 104, 12, '#10141c', 'opacity=".4"'),
        path('M-92 -8C-92 -34 -76 -40 -56 -42L-34 -74L34 -74L58 -42C80 -40 94 -32 94 -8z', paint),
        path(
          'M-48 -43L-30 -67L-3 -67L-3 -43zM4 -43L4 -67L31 -67L48 -43z',
          mix(mood.sky[1], '#1b2733', 0.45),
        ),
        path('M-92 -18L94 -18L94 -8L-92 -8z', mix(paint, '#000000', 0.25)),
        circle(-54, -6, 17, '#1b1f27') +
          circle(-54, -6, 7, '#c9ced6') +
          circle(56, -6, 17, '#1b1f27') +
          circle(56, -6, 7, '#c9ced6'),
        ellipse(90, -30, 7, 6, '#fff3c4'),
      ].join(''),
    ),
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

export function sekolah(random) {
  const mood = moodOf(random, ['siang', 'emas', 'fajar'])
  const wall = random.pick(['#f2e3c6', '#cfe3dc', '#f3d9c4'])
  const roof = mix(random.pick(['#b5533c', '#a4452c', '#7a4a3a']), mood.ink, 0.08)
  return [
    sky(random, mood, { horizon: 700 }),
    filled(ridgeLine(random, 690, 150), [
      [0, mix('#4e7d5d', mood.haze, 0.5)],
      [1, mood.haze],
    ]),
    times(9, index =>
      move(index * 200, 780, 2.4, tree(mix('#447a4a', mood.haze, 0.3), mood.light)),
    ),
    path('M170 620L310 520L1290 520L1430 620z', roof) +
      path('M170 620L1430 620L1400 636L200 636z', mood.ink, 'opacity=".25"'),
    shaded(230, 632, 1140, 200, [
      [0, mix(wall, mood.ink, 0.2)],
      [0.4, wall],
    ]),
    times(
      8,
      index =>
        rect(270 + index * 138, 674, 76, 72, mix('#5f8fa3', mood.ink, 0.15)) +
        rect(306 + index * 138, 674, 4, 72, wall) +
        rect(262 + index * 138, 748, 92, 8, roof),
    ),
    rect(760, 664, 80, 168, '#6f4a32'),
    filled('M0 828L1600 828L1600 1200L0 1200z', [
      [0, '#d9bf8f'],
      [1, mix('#a98a5c', mood.ink, 0.15)],
    ]),
    move(
      1130,
      940,
      1,
      rect(-4, -330, 8, 330, '#8b8b8b') +
        rect(4, -326, 96, 30, '#d62839') +
        rect(4, -296, 96, 30, '#ffffff'),
    ),
    times(8, index =>
      move(
        430 + index * 90 + random.between(-20, 20),
        930 + (index % 3) * 62,
        1 + (index % 3) * 0.25,
        person('#f7f7f2', '#8a5638', { arm: index % 3 === 0 ? 12 : 0 }) +
          rect(-14, -42, 28, 20, '#b3202c'),
      ),
    ),
    circle(random.between(620, 900), 1080, 20, '#f4f1e8') +
      ellipse(760, 1104, 30, 6, mood.ink, 'opacity=".2"'),
  ].join('')
}

export function rumah(random) {
  const mood = moodOf(random, ['senja', 'emas', 'siang', 'fajar'])
  const wall = random.pick(walls)
  const roof = mix(random.pick(['#9c4a34', '#5b4a42', '#3f6470']), mood.ink, 0.1)
  return [
    sky(random, mood, { horizon: 760 }),
    times(7, index =>
      move(
        index * 260,
        820,
        1.7,
        house(mix(random.pick(walls), mood.haze, 0.45), mix(roof, mood.haze, 0.45), '#ffe3a0'),
      ),
    ),
    filled('M0 800C500 770 1100 770 1600 800L1600 1200L0 1200z', [
      [0, mix('#7da35b', mood.haze, 0.2)],
      [1, mix('#4c7a45', mood.ink, 0.2)],
    ]),
    move(800, 960, 4.1, house(wall, roof, mood.name === 'siang' ? '#9cc3cf' : '#ffd98a')),
    path('M765 966L835 966L980 1200L610 1200z', mix('#e7d6b5', mood.ink, 0.08)),
    times(12, index =>
      move(
        (index < 6 ? 250 : 1010) + (index % 6) * 64,
        990 + (index % 2) * 26,
        0.8,
        circle(0, -20, 30, mix('#4f8a4a', mood.ink, 0.1)) +
          circle(-12, -30, 7, random.pick(['#f28482', '#f6bd60', '#ffffff'])) +
          circle(10, -22, 6, random.pick(['#f28482', '#f6bd60', '#ffffff'])),
      ),
    ),
    move(240, 1010, 4, tree(mix('#3a7145', mood.ink, 0.15), mood.light)),
    move(1420, 1040, 3.6, palm(mix('#2c5f3f', mood.ink, 0.2))),
    random.chance(0.6)
      ? move(900, 1060, 1.5, person('#d98f2e', '#8a5638', { arm: 8 })) +
        move(965, 1062, 1, person('#5a8fbf', '#8a5638'))
      : '',
  ].join('')
}

export function toko(random) {
  const mood = moodOf(random, ['emas', 'siang', 'senja'])
  const stripe = random.pick(['#d62839', '#2a7f62', '#1d6fb8', '#e09f3e'])
  const front = random.pick(['#f3e5c8', '#cfd8d0', '#e8c9ad'])
  return [
    shaded(0, 0, 1600, 1200, [
      [0, mix(front, mood.ink, 0.08)],
      [1, mix(front, mood.ink, 0.28)],
    ]),
    times(26, index => line(`M0 ${index * 44}L1600 ${index * 44}`, mood.ink, 2, 'opacity=".08"')),
    shaded(330, 450, 940, 430, [
      [0, '#3b2c22'],
      [1, '#6b4d36'],
    ]),
    glow(800, 560, 460, '#ffd48a', 0.75),
    times(
      3,
      row =>
        rect(370, 560 + row * 100, 860, 10, '#a87b4f') +
        times(13, index => {
          const color = random.pick([
            '#d1495b',
            '#edae49',
            '#66a182',
            '#2e4057',
            '#f4f1e8',
            '#b56b45',
          ])
          const height = random.between(34, 74)
          return (
            rect(388 + index * 65, 560 + row * 100 - height, 44, height, color, 'rx="8"') +
            rect(
              388 + index * 65,
              560 + row * 100 - height * 0.55,
              44,
              12,
              '#ffffff',
              'opacity=".45"',
            )
          )
        }),
    ),
    times(14, index =>
      path(
        `M${290 + index * 73} 330L${363 + index * 73} 330L${370 + index * 74} 450A37 30 0 0 1 ${296 + index * 74} 450z`,
        index % 2 ? '#fbf6ea' : stripe,
      ),
    ),
    rect(290, 318, 1022, 16, '#5b3d2a'),
    rect(330, 880, 940, 60, '#7a5236') + rect(330, 880, 940, 10, '#b98555'),
    filled('M0 1010L1600 1010L1600 1200L0 1200z', [
      [0, '#a79a88'],
      [1, '#7d7265'],
    ]),
    move(
      620,
      1060,
      2.6,
      person(random.pick(['#e0a030', '#28666e', '#c8553d']), '#8a5638', { arm: 10 }),
    ),
    move(1000, 1075, 2.7, person(random.pick(['#7d5ba6', '#f4f1e8', '#3d5a80']), '#7a4b33')),
    times(2, index => move(250 + index * 1110, 1040, 2.4, tree('#3f7d4a', '#9cc27a'))),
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

export function pasar(random) {
  const awnings = ['#d62839', '#2a7f62', '#e09f3e', '#1d6fb8']
  const goods = ['#d1495b', '#f2a541', '#7fb069', '#5b8c3a', '#f4d35e', '#8e4585', '#e07a1f']
  return [
    shaded(0, 0, 1600, 1200, [
      [0, '#2a1f33'],
      [0.5, '#6b4234'],
      [1, '#3a2a26'],
    ]),
    times(9, index => glow(110 + index * 175, 330 + (index % 2) * 40, 250, '#ffcf7a', 0.65)),
    crowd(random, {
      top: 470,
      bottom: 620,
      rows: 4,
      colors: ['#c8553d', '#588b8b', '#ffd5c2', '#f28f3b', '#2d3142'],
    }),
    times(5, index =>
      times(7, fold =>
        path(
          `M${index * 330 + fold * 46} 240L${index * 330 + fold * 46 + 46} 240L${index * 330 + fold * 46 + 50} 380A25 20 0 0 1 ${index * 330 + fold * 46} 380z`,
          fold % 2 ? '#f7efe0' : awnings[index % 4],
          'opacity=".95"',
        ),
      ),
    ),
    times(
      9,
      index =>
        line(
          `M${110 + index * 175} 240L${110 + index * 175} ${322 + (index % 2) * 40}`,
          '#2b2026',
          4,
        ) + circle(110 + index * 175, 330 + (index % 2) * 40, 17, '#fff1c2'),
    ),
    times(4, index =>
      move(
        230 + index * 350 + random.between(-30, 30),
        800,
        2.9,
        person(random.pick(['#c8553d', '#2a9d8f', '#e9c46a', '#6d597a']), '#8a5638', {
          arm: index % 2 ? 8 : 0,
        }),
      ),
    ),
    times(3, row =>
      times(6, index => {
        const [x, y, width] = [index * 280 - row * 60 - 20, 760 + row * 130, 262]
        const color = random.pick(goods)
        return (
          times(3, layer =>
            times(
              8 - layer,
              item =>
                circle(
                  x + 26 + layer * 15 + item * 30,
                  y - layer * 20,
                  19,
                  mix(color, '#ffffff', random.between(0, 0.25)),
                ) +
                circle(
                  x + 20 + layer * 15 + item * 30,
                  y - layer * 20 - 6,
                  5,
                  '#ffffff',
                  'opacity=".4"',
                ),
            ),
          ) +
          shaded(
            x,
            y + 6,
            width,
            92,
            [
              [0, '#b07b4a'],
              [1, '#6e4628'],
            ],
            undefined,
            'rx="6"',
          ) +
          rect(x, y + 40, width, 6, '#5a3820')
        )
      }),
    ),
  ].join('')
}
