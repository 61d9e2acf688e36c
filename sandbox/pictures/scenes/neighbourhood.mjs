import { crowd, house, palm, person, tree } from '../figures.mjs'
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

const walls = ['#e9dcc3', '#d9a878', '#c8d3cf', '#e3b7a0', '#a9bfc9', '#f0e6d2']

export const sekolah = random => (random.chance(0.45) ? classroom(random) : schoolyard(random))

function schoolyard(random) {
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

function classroom(random) {
  const wall = random.pick(['#dfe9df', '#f3e6cc', '#d9e4ea'])
  const board = random.pick(['#24513f', '#2b3a4a', '#3a4a2e'])
  const spines = ['#d1495b', '#edae49', '#66a182', '#2e4057', '#8d96a3', '#e07a1f', '#5a4fcf']
  const light = random.pick(['#fff3cf', '#ffe3b0', '#e8f4ff'])
  const shelf = (x, y) =>
    rect(x, y, 300, 12, '#8a5a3a') +
    times(13, index => {
      const height = random.between(54, 92)
      return rect(x + 8 + index * 22, y - height, 18, height, random.pick(spines), 'rx="2"')
    })
  const pupil = (x, y, scale) =>
    move(
      x,
      y,
      scale,
      rect(-62, 6, 124, 14, '#b98555') +
        rect(-54, 20, 9, 50, '#7a5236') +
        rect(45, 20, 9, 50, '#7a5236') +
        path('M-32 8C-34 -34 -22 -46 0 -46C22 -46 34 -34 32 8z', '#f7f7f2') +
        circle(0, -66, 22, '#8a5638') +
        path(
          'M-23 -66A23 23 0 0 1 23 -66C20 -50 14 -46 0 -46C-14 -46 -20 -50 -23 -66z',
          '#1d1720',
        ) +
        (random.chance(0.3) ? line('M26 -30L44 -92', '#8a5638', 9) : ''),
    )
  return [
    shaded(0, 0, 1600, 820, [
      [0, mix(wall, '#ffffff', 0.25)],
      [1, mix(wall, '#5a4a3a', 0.12)],
    ]),
    shaded(0, 800, 1600, 400, [
      [0, '#c79a68'],
      [1, '#8a6240'],
    ]),
    rect(60, 250, 250, 330, light) + glow(185, 420, 420, light, 0.9),
    rect(180, 250, 8, 330, '#ffffff') + rect(60, 410, 250, 8, '#ffffff'),
    path('M60 580L310 580L760 1200L260 1200z', light, 'opacity=".22"'),
    rect(430, 270, 740, 340, '#9a6a44', 'rx="8"') + rect(446, 286, 708, 308, board),
    times(5, index =>
      line(
        `M${500 + random.between(0, 30)} ${340 + index * 46}q60 -14 120 0t${random.between(120, 260)} 0`,
        '#f4f7ef',
        5,
        'opacity=".7"',
      ),
    ),
    circle(1050, 420, 62, 'none', 'stroke="#f2d16b" stroke-width="6" opacity=".85"'),
    shelf(1250, 370) + shelf(1250, 500) + shelf(1250, 630),
    move(
      1010,
      800,
      2.6,
      person(random.pick(['#28666e', '#8a3b5c', '#3d5a80']), '#8a5638', { arm: 10 }),
    ),
    times(4, index => pupil(330 + index * 310, 880, 1.25)),
    times(4, index => pupil(200 + index * 400, 1060, 1.7)),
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
