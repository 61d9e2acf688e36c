import { crowd, person } from '../figures.mjs'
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
  shaded,
  times,
} from '../paint.mjs'

export function stadion(random) {
  const mood = moodOf(random, ['malam', 'senja', 'siang', 'malam'])
  const kits = random.shuffle(['#d62839', '#f4f1e8', '#1d6fb8', '#f2b134', '#1f7a5a'])
  const mast = x =>
    line(`M${x} 470L${x} 170`, mix(mood.ink, '#8890a0', 0.4), 10) +
    rect(x - 56, 130, 112, 52, '#e9eef5', 'rx="8"') +
    glow(x, 156, 330, '#ffffff', 0.75)
  return [
    sky(random, mood, { horizon: 460, sun: false }),
    path('M0 330C400 250 1200 250 1600 330L1600 720L0 720z', mix('#2b3244', mood.haze, 0.12)),
    crowd(random, {
      top: 372,
      bottom: 640,
      rows: 9,
      colors: [kits[0], kits[0], kits[1], '#f2c14e'],
    }),
    path(
      'M0 330C400 250 1200 250 1600 330L1600 300C1200 214 400 214 0 300z',
      mix('#cfd6e0', mood.ink, 0.35),
    ),
    mast(190) + mast(1410),
    rect(0, 680, 1600, 34, '#16213a') +
      times(8, index =>
        rect(
          20 + index * 200,
          686,
          180,
          22,
          ['#f2b134', '#f4f1e8', '#1f7a5a', '#d62839'][index % 4],
          'opacity=".85" rx="3"',
        ),
      ),
    times(8, index =>
      filled(
        `M${800 + (index - 4) * 210} 714L${800 + (index - 3) * 210} 714L${800 + (index - 3) * 420} 1200L${800 + (index - 4) * 420} 1200z`,
        [
          [0, index % 2 ? '#4f9a4b' : '#5fae55'],
          [1, index % 2 ? '#2f7a3a' : '#3c8b44'],
        ],
      ),
    ),
    line('M-40 960L1640 960', '#ffffff', 5, 'opacity=".7"') +
      ellipse(800, 960, 260, 74, 'none', 'stroke="#fff" stroke-width="5" opacity=".7"'),
    times(9, index =>
      move(
        300 + index * 125 + random.between(-40, 40),
        830 + random.between(0, 250),
        random.between(1.2, 2),
        ellipse(6, 3, 26, 6, '#123018', 'opacity=".4"') +
          person(kits[index % 2], '#8a5638', { arm: index % 4 === 0 ? 14 : 0 }),
      ),
    ),
    circle(random.between(720, 900), 1010, 15, '#ffffff'),
  ].join('')
}

export function gelanggang(random) {
  const floor = random.pick(['#2f7f6d', '#2d6aa3', '#3b7a4a'])
  const shirts = random.shuffle(['#d62839', '#f2b134', '#f4f1e8', '#5a4fcf'])
  return [
    shaded(0, 0, 1600, 1200, [
      [0, '#141b2e'],
      [0.6, '#27324d'],
      [1, '#1a2236'],
    ]),
    times(
      6,
      index =>
        rect(170 + index * 230, 90, 130, 16, '#ffffff') +
        glow(235 + index * 230, 100, 300, '#e8f0ff', 0.45),
    ),
    crowd(random, {
      top: 400,
      bottom: 570,
      rows: 5,
      colors: ['#e07a5f', '#81b29a', '#f2cc8f', '#3d405b'],
    }),
    rect(0, 610, 1600, 40, '#0f1526'),
    filled('M0 650L1600 650L1600 1200L0 1200z', [
      [0, mix(floor, '#0d1420', 0.3)],
      [1, floor],
    ]),
    line('M420 690L1180 690L1420 1140L180 1140z', '#f5f7f2', 8) +
      line('M800 690L800 1140M350 820L1250 820M262 985L1338 985', '#f5f7f2', 6, 'opacity=".9"'),
    move(
      800,
      900,
      1,
      rect(-490, -190, 980, 12, '#f5f7f2') +
        times(48, index =>
          line(
            `M${-486 + index * 20.6} -180L${-486 + index * 20.6} -60`,
            '#dfe6ee',
            1.6,
            'opacity=".55"',
          ),
        ) +
        times(7, index =>
          line(
            `M-486 ${-172 + index * 17}L486 ${-172 + index * 17}`,
            '#dfe6ee',
            1.6,
            'opacity=".55"',
          ),
        ) +
        rect(-498, -190, 10, 200, '#c9d0da') +
        rect(488, -190, 10, 200, '#c9d0da'),
    ),
    move(
      600,
      800,
      1.8,
      person(shirts[0], '#8a5638', { arm: 16 }) +
        ellipse(58, -122, 17, 22, 'none', 'stroke="#f5f7f2" stroke-width="4"'),
    ),
    move(
      930,
      1085,
      3,
      ellipse(0, 3, 34, 7, '#08130f', 'opacity=".4"') +
        person(shirts[1], '#7a4b33', { arm: 14 }) +
        ellipse(56, -120, 17, 22, 'none', 'stroke="#f5f7f2" stroke-width="4"'),
    ),
    move(
      random.between(760, 860),
      random.between(440, 520),
      1.5,
      path('M-12 -26L12 -26L5 0L-5 0z', '#ffffff') + circle(0, 4, 7, '#f2e8d5'),
    ),
  ].join('')
}

export function panggung(random) {
  const [one, two, three] = random.shuffle([
    '#ff4d6d',
    '#ffb703',
    '#4cc9f0',
    '#9d4edd',
    '#52e3a4',
    '#ff7b3a',
  ])
  const beam = (x, lean, color) =>
    filled(`M${x - 12} 120L${x + 12} 120L${x + lean + 130} 900L${x + lean - 130} 900z`, [
      [0, color, 0.75],
      [1, color, 0],
    ])
  return [
    shaded(0, 0, 1600, 1200, [
      [0, '#0b0718'],
      [0.6, mix('#1d1038', one, 0.16)],
      [1, '#080512'],
    ]),
    glow(800, 620, 640, two, 0.4),
    rect(0, 96, 1600, 22, '#1b1730') +
      times(33, index =>
        line(`M${index * 50} 96L${index * 50 + 25} 118L${index * 50 + 50} 96`, '#37305a', 3),
      ),
    [
      [220, 260, one],
      [470, 120, two],
      [800, random.between(-60, 60), three],
      [1130, -120, one],
      [1380, -260, two],
    ]
      .map(([x, lean, color]) => beam(x, lean, color) + circle(x, 122, 17, '#ffffff'))
      .join(''),
    shaded(120, 850, 1360, 60, [
      [0, '#3a2a5a'],
      [1, '#150e28'],
    ]),
    times(4, index =>
      move(
        520 + index * 185,
        852,
        index === 1 ? 3 : 2.5,
        person('#0e0a1a', '#0e0a1a', { arm: index % 2 ? 14 : 4 }) +
          (index % 2
            ? line('M24 -60L24 0', '#0e0a1a', 3)
            : path('M-30 -46L24 -62L30 -50L-24 -34z', '#0e0a1a')),
      ),
    ),
    move(
      1180,
      852,
      2,
      circle(0, -30, 34, '#0e0a1a') +
        circle(52, -44, 22, '#0e0a1a') +
        ellipse(30, -92, 34, 5, mix(two, '#0e0a1a', 0.4)),
    ),
    times(60, index => {
      const x = (index % 20) * 84 + random.between(-24, 24)
      const y = 985 + Math.floor(index / 20) * 90 + random.between(-14, 14)
      const hand = random.chance(0.35)
        ? line(`M${x + 20} ${y + 20}L${x + 34} ${y - 74}`, '#05030c', 15)
        : ''
      return circle(x, y, 33, '#05030c') + ellipse(x, y + 80, 54, 62, '#05030c') + hand
    }),
    times(14, () =>
      circle(
        random.between(0, 1600),
        random.between(930, 1120),
        random.between(3, 6),
        '#fff4cf',
        'opacity=".9"',
      ),
    ),
  ].join('')
}

export function makanan(random) {
  const wood = random.pick(['#7a4b2c', '#4a3428', '#a5744a', '#35474a'])
  const bowl = random.pick(['#f3eee2', '#2d4a5a', '#d9a066', '#e8e3d8'])
  const soup = random.pick(['#d98a2b', '#b5482a', '#e5c46b', '#7a9a3a', '#c4622d'])
  const greens = ['#5b8c3a', '#7fb069', '#3f6b2f']
  const dish = random.pick(['kuah', 'nasi', 'kuah'])
  const inside = () => {
    const angle = random.between(0, Math.PI * 2)
    const distance = Math.sqrt(random.next()) * 205
    return [800 + Math.cos(angle) * distance, 600 + Math.sin(angle) * distance]
  }
  const leaf = (x, y, size, color) =>
    `<g transform="translate(${x} ${y}) rotate(${random.whole(0, 360)})">${path(`M0 0C${size * 0.4} ${-size * 0.45} ${size} ${-size * 0.3} ${size * 1.3} 0C${size} ${size * 0.3} ${size * 0.4} ${size * 0.45} 0 0z`, color)}${line(`M4 0L${size * 1.15} 0`, mix(color, '#ffffff', 0.35), 2.5)}</g>`
  return [
    shaded(
      0,
      0,
      1600,
      1200,
      [
        [0, mix(wood, '#ffffff', 0.12)],
        [1, mix(wood, '#000000', 0.3)],
      ],
      { x1: 0, y1: 0, x2: 1, y2: 1 },
    ),
    times(9, index => rect(0, index * 140, 1600, 4, '#000000', 'opacity=".22"')) +
      times(60, () =>
        line(
          `M${random.between(-100, 1500)} ${random.between(0, 1200)}l${random.between(60, 260)} ${random.between(-4, 4)}`,
          '#000000',
          2,
          'opacity=".1"',
        ),
      ),
    leaf(250, 830, 470, '#3f7d3a') + leaf(1150, 250, 420, '#4f8f45'),
    ellipse(832, 652, 392, 380, '#000000', 'opacity=".28"'),
    circle(800, 600, 372, bowl) +
      circle(800, 600, 372, 'none', `stroke="${mix(bowl, '#000000', 0.25)}" stroke-width="8"`),
    circle(800, 600, 306, mix(bowl, '#000000', 0.18)),
    glow(800, 600, 10, soup, 0) +
      circle(800, 604, 286, soup) +
      circle(740, 530, 210, mix(soup, '#ffffff', 0.35), 'opacity=".28"'),
    dish === 'nasi'
      ? times(150, () => {
          const [x, y] = inside()
          return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="13" ry="6" fill="${mix('#fff9ea', soup, random.between(0, 0.3))}" transform="rotate(${random.whole(0, 180)} ${x.toFixed(0)} ${y.toFixed(0)})"/>`
        })
      : times(26, () => {
          const [x, y] = inside()
          return circle(
            x,
            y,
            random.between(6, 20),
            'none',
            `stroke="${mix(soup, '#ffffff', 0.55)}" stroke-width="3" opacity=".55"`,
          )
        }),
    times(7, () => {
      const [x, y] = inside()
      return (
        ellipse(x, y + 6, 46, 32, '#000000', 'opacity=".18"') +
        ellipse(x, y, 46, 32, random.pick(['#c9774a', '#e8b27a', '#f3e3c0', '#a8512f'])) +
        ellipse(x - 9, y - 9, 20, 10, '#ffffff', 'opacity=".25"')
      )
    }),
    random.chance(0.6)
      ? ellipse(890, 520, 74, 60, '#fffdf5') +
        circle(894, 522, 32, '#f5a623') +
        circle(884, 512, 9, '#ffe3a0')
      : '',
    times(9, () => leaf(...inside(), random.between(34, 66), random.pick(greens))),
    times(12, () => {
      const [x, y] = inside()
      return circle(x, y, 13, '#d62839') + circle(x, y, 7, '#f7b2a0')
    }),
    `<g transform="rotate(${random.whole(24, 40)} 1250 760)">${rect(1235, 420, 15, 640, '#c49a6c', 'rx="7"')}${rect(1270, 430, 15, 640, '#b58a5b', 'rx="7"')}</g>`,
    circle(390, 300, 104, '#f0e9da') +
      circle(390, 300, 80, random.pick(['#b3202c', '#7a9a3a', '#e09f3e'])) +
      ellipse(370, 276, 34, 18, '#ffffff', 'opacity=".3"'),
  ].join('')
}
