import { text, titleOf } from '../letters.mjs'
import { circle, filled, glow, mix, path, shaded, times } from '../paint.mjs'
import { seeded } from '../random.mjs'

const colors = [
  '#d62839',
  '#1d6fb8',
  '#1f7a5a',
  '#7b5ea7',
  '#e07a1f',
  '#0f4c5c',
  '#b3267a',
  '#3d4a5c',
]

const names = {
  lorvantanews: 'lorvantaNEWS',
  lorvantabisnis: 'lorvantaBISNIS',
  lorvantabola: 'lorvantaBOLA',
  lorvantasains: 'lorvantaSAINS',
  lorvantarasa: 'lorvantaRASA',
  kabarpesisir: 'Kabar Pesisir',
  suaralereng: 'Suara Lereng',
  harianrel: 'Harian Rel',
  penakampus: 'Pena Kampus',
  linihijau: 'Lini Hijau',
  dapurnusantara: 'Dapur Nusantara',
  kalasinema: 'Kala Sinema',
}

const nameOf = slug => names[slug] ?? titleOf(slug)

/** A logo on a transparent background. Its letters are dark, or white for the dark theme. */
export function logo(_random, id) {
  const isDark = id.endsWith('-gelap')
  const slug = id.replace(/^logo-(kanal-|topik-)?/, '').replace(/-gelap$/, '')
  const name = nameOf(slug)
  const color = seeded(slug).pick(colors)
  const size = Math.min(150, 1900 / name.length)
  const mark = `${circle(150, 600, 84, color)}${path('M118 650C118 590 140 556 186 548C178 596 170 634 118 650z', '#ffffff')}${text(270, 600 + size * 0.34, size, name, isDark ? '#ffffff' : '#20242c')}`
  // Short names are larger, so that every logo fills its picture.
  const end = 270 + name.length * size * 0.62
  const scale = Math.min(1560 / (end - 66), 380 / 168)
  return `<g transform="translate(800 600) scale(${scale.toFixed(3)}) translate(${-(66 + end) / 2} -600)">${mark}</g>`
}

/** A publisher's profile picture, with the initials of its name. */
export function lambang(_random, id) {
  const slug = id.slice('lambang-'.length)
  const random = seeded(slug)
  const color = random.pick(colors)
  const initials = nameOf(slug)
    .replace('lorvanta', 'L ')
    .split(' ')
    .map(word => word[0])
    .join('')
    .slice(0, 2)
    .toUpperCase()
  return [
    shaded(
      0,
      0,
      1600,
      1200,
      [
        [0, mix(color, '#ffffff', 0.2)],
        [1, mix(color, '#000000', 0.25)],
      ],
      { x1: 0, y1: 0, x2: 1, y2: 1 },
    ),
    times(4, index =>
      circle(
        800 + random.between(-500, 500),
        600 + random.between(-400, 400),
        180 + index * 70,
        '#ffffff',
        'opacity=".07"',
      ),
    ),
    text(800, 760, 460, initials, '#ffffff', 'text-anchor="middle"'),
  ].join('')
}

/** For stories without a picture. */
export const placeholder = () =>
  shaded(0, 0, 1600, 1200, [
    [0, '#e3e7ec'],
    [1, '#cfd6de'],
  ]) +
  path('M420 840L700 520L880 720L980 610L1180 840z', '#b4bec9') +
  circle(1010, 470, 62, '#b4bec9')

/** The background of the banner that opens the running news. */
export const breaking = random =>
  shaded(
    0,
    0,
    1600,
    1200,
    [
      [0, '#b3202c'],
      [1, '#5a0f1c'],
    ],
    { x1: 0, y1: 0, x2: 1, y2: 1 },
  ) +
  glow(1200, 300, 700, '#ff8a5c', 0.5) +
  times(6, index =>
    filled(
      `M0 ${620 + index * 90}C400 ${540 + index * 90 + random.between(-40, 40)} 900 ${760 + index * 70} 1600 ${560 + index * 100}L1600 1200L0 1200z`,
      [
        [0, '#ffffff', 0.08],
        [1, '#ffffff', 0],
      ],
    ),
  )

/** A pale background for dark headings. Only its middle is visible, in portrait format. */
export const latar = () =>
  `<rect width="1600" height="1200" fill="#f4f1ee"/>
  <path d="M0 1130Q600 1160 800 1090T1600 1000V1200H0Z" fill="#ffffff"/>
  <path d="M0 1190Q600 1210 800 1140T1600 1050V1200H0Z" fill="#e5484d"/>
  <circle cx="470" cy="0" r="130" fill="#e5484d"/>`
