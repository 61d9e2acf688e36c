// The app's own drawings, all in one hand: a small folded newspaper goes through every state.
const ink = '#14313A'
const paper = '#FFFFFF'
const shade = '#CFE9EA'
const brand = '#00A1A1'
const sun = '#FFCB05'
const rose = '#ED1846'
const line = `stroke="${ink}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"`

const at = (x, y, body, more = '') => `<g transform="translate(${x} ${y}) ${more}">${body}</g>`
const path = (d, fill = 'none', extra = line) => `<path d="${d}" fill="${fill}" ${extra}/>`
const circle = (x, y, r, fill, extra = line) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${extra}/>`
const box = (x, y, w, h, r, fill, extra = line) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${extra}/>`

// Pale but solid, and large enough for hands and feet, so that the dark lines also read on a dark page.
const pale = { [brand]: '#D6EFEF', [sun]: '#FFF3C4', [rose]: '#FBD5DD', '#355DA5': '#DCE4F1' }
const ground = (tint = brand) =>
  `<path d="M22 234c-17-82 48-165 130-182 65-14 148-10 193 47 45 59 50 153 2 210-42 53-122 68-190 58-67-9-121-57-135-133z" fill="${pale[tint]}"/>
   <ellipse cx="200" cy="332" rx="92" ry="10" fill="${ink}" opacity=".14"/>`

const mouths = {
  glad: 'M-12 14q12 13 24 0',
  sad: 'M-12 20q12 -12 24 0',
  calm: 'M-10 16h20',
  open: 'M-8 14a8 9 0 1 0 16 0z',
}

/** The newspaper. Its hands reach for what the state puts beside it. */
function reader({
  x = 200,
  y = 210,
  mood = 'glad',
  eyes = 'open',
  left = [-86, 20],
  right = [86, 20],
  tilt = 0,
} = {}) {
  const eye = px =>
    eyes === 'closed'
      ? path(`M${px - 7} 0q7 7 14 0`)
      : eyes === 'cross'
        ? path(`M${px - 6} -6l12 12M${px + 6} -6l-12 12`)
        : `<circle cx="${px}" cy="0" r="6" fill="${ink}"/>`
  return at(
    x,
    y,
    `${path(`M-28 86v30M28 86v30M-40 118h14M18 118h22`)}
     ${path(`M-58 10Q-76 12 ${left.join(' ')}`)}${path(`M58 10Q76 12 ${right.join(' ')}`)}
     ${path('M-58 -78h104l14 14v150h-118z', paper)}${path('M46 -78v14h14', shade)}
     <rect x="-44" y="-62" width="70" height="12" rx="3" fill="${brand}"/>
     <g>${eye(-18)}${eye(18)}${path(mouths[mood], mood === 'open' ? ink : 'none')}</g>
     <path d="M-42 46h38M-42 60h38M-42 74h26M10 46h34M10 60h34M10 74h20" stroke="${shade}" stroke-width="6" stroke-linecap="round"/>`,
    `rotate(${tilt})`,
  )
}

const lens = (x, y, inside = '') =>
  at(
    x,
    y,
    `${path('M26 26L52 52', 'none', `stroke="${ink}" stroke-width="14" stroke-linecap="round"`)}${circle(0, 0, 36, '#E6F7F7')}${inside}`,
  )
const bubble = (x, y, inside, fill = paper) =>
  at(
    x,
    y,
    `${path('M-48 -34h96a14 14 0 0 1 14 14v40a14 14 0 0 1 -14 14h-62l-20 20v-20h-14a14 14 0 0 1 -14 -14v-40a14 14 0 0 1 14 -14z', fill)}${inside}`,
  )
const heart = (x, y, s = 1, fill = rose) =>
  at(x, y, path('M0 22C-40 -6 -22 -34 0 -14C22 -34 40 -6 0 22z', fill), `scale(${s})`)
const star = (x, y, s = 1, fill = sun) =>
  at(
    x,
    y,
    path('M0 -26L8 -8L28 -6L13 8L17 27L0 17L-17 27L-13 8L-28 -6L-8 -8z', fill),
    `scale(${s})`,
  )
const phone = (x, y, inside = '') =>
  at(
    x,
    y,
    `${box(-42, -78, 84, 156, 16, paper)}${box(-30, -58, 60, 112, 4, '#E6F7F7', '')}${inside}`,
  )
const gear = (x, y, r, fill) =>
  at(
    x,
    y,
    `${Array.from({ length: 8 }, (_, i) => `<rect x="-8" y="${-r - 11}" width="16" height="18" rx="4" fill="${fill}" ${line} transform="rotate(${i * 45})"/>`).join('')}${circle(0, 0, r, fill)}${circle(0, 0, r * 0.36, paper)}`,
  )
const lock = (x, y, fill = sun) =>
  at(
    x,
    y,
    `${path('M-16 -6v-14a16 16 0 0 1 32 0v14')}${box(-26, -6, 52, 42, 8, fill)}${circle(0, 14, 5, ink, '')}`,
  )
const pencil = (x, y, turn = 0) =>
  at(
    x,
    y,
    `${path('M-10 -56h20v84l-10 24l-10 -24z', sun)}${path('M-10 28h20')}${path('M-10 -56h20v14h-20z', rose)}`,
    `rotate(${turn})`,
  )
const letter = (x, y) =>
  at(x, y, `${box(-48, -32, 96, 64, 8, paper)}${path('M-46 -26L0 8L46 -26')}`)
const pin = (x, y) =>
  at(
    x,
    y,
    `${path('M0 48C-30 10 -36 -2 -36 -18a36 36 0 0 1 72 0c0 16 -6 28 -36 66z', rose)}${circle(0, -18, 13, paper)}`,
  )
const mark = (text, x, y, size = 34, fill = ink) =>
  `<text x="${x}" y="${y}" font-family="Open Sans, DejaVu Sans, sans-serif" font-weight="700" font-size="${size}" text-anchor="middle" fill="${fill}">${text}</text>`
const moon = (x, y) => at(x, y, path('M18 -34a36 36 0 1 0 18 52a30 30 0 0 1 -18 -52z', sun))
const sparks = (x, y) => at(x, y, path('M0 -22v-14M18 -14l10 -10M-18 -14l-10 -10'))
const cards = (x, y) =>
  at(
    x,
    y,
    `${box(-30, -46, 60, 84, 8, shade, `${line} transform="rotate(-14)"`)}${box(-26, -46, 60, 84, 8, brand, `${line} transform="rotate(6)"`)}${star(4, -4, 0.7)}`,
  )
const bars = (x, y) =>
  at(
    x,
    y,
    `${box(-54, -20, 36, 60, 4, shade)}${box(-18, -46, 36, 86, 4, sun)}${box(18, -4, 36, 44, 4, brand)}${mark('1', 0, 4, 26)}`,
  )
const plug = (x, y) =>
  at(
    x,
    y,
    `${path('M-70 0h30')}${box(-40, -20, 34, 40, 8, sun)}${path('M-6 -10h14M-6 10h14')}${box(34, -20, 34, 40, 8, shade)}${path('M68 0h30')}${path('M16 -34l-4 -12M26 -32l8 -10M16 34l-4 12')}`,
  )
const wave = (x, y, fill = brand) =>
  at(
    x,
    y,
    [18, 40, 64, 30, 52, 76, 44, 22, 58, 34, 16]
      .map(
        (h, i) =>
          `<rect x="${i * 14 - 76}" y="${-h / 2}" width="8" height="${h}" rx="4" fill="${fill}"/>`,
      )
      .join(''),
  )

/** 400 × 400 scenes by state. */
export const scenes = {
  '18-plus': [
    ground(rose),
    reader({ mood: 'calm', right: [92, -34] }),
    circle(308, 146, 44, paper),
    mark('18+', 308, 158, 34, rose),
  ],
  'account-not-active': [ground(), reader({ mood: 'sad', eyes: 'closed' }), lock(306, 190)],
  'cant-write': [
    ground(sun),
    reader({ mood: 'sad', right: [84, -8] }),
    pencil(308, 196, 24),
    path('M276 150L340 248', 'none', `stroke="${rose}" stroke-width="10" stroke-linecap="round"`),
  ],
  collection: [ground(), reader({ right: [84, 0] }), cards(312, 200)],
  'dark-mode': [
    ground('#355DA5'),
    moon(304, 120),
    star(96, 110, 0.5),
    star(128, 74, 0.3),
    reader({ eyes: 'closed' }),
  ],
  digest: [
    ground(sun),
    reader({ x: 168 }),
    box(262, 168, 78, 108, 8, paper),
    path('M278 196h46M278 214h46M278 232h28'),
    star(300, 150, 0.6),
  ],
  'email-verification': [
    ground(),
    reader({ x: 170, right: [88, -4] }),
    letter(306, 196),
    circle(350, 164, 18, rose),
    mark('1', 350, 174, 26, paper),
  ],
  error: [
    ground(rose),
    reader({ mood: 'open', tilt: -6 }),
    path('M308 108l44 78h-88z', sun),
    mark('!', 308, 176, 46),
  ],
  'error-not-found-page': [
    ground(),
    reader({ x: 170, mood: 'calm', right: [84, 0] }),
    lens(302, 186, mark('404', 0, 10, 28, rose)),
  ],
  'error-server-down': [
    ground(rose),
    reader({ x: 160, mood: 'sad' }),
    [0, 1, 2]
      .map(
        i =>
          box(252, 160 + i * 46, 96, 38, 8, i === 1 ? shade : paper) +
          circle(334, 179 + i * 46, 5, i === 1 ? rose : brand, ''),
      )
      .join(''),
    sparks(300, 152),
  ],
  'force-update': [
    ground(),
    reader({ x: 160 }),
    phone(
      300,
      208,
      path(
        'M0 30v-50M-18 -4l18 -18l18 18',
        'none',
        `stroke="${brand}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"`,
      ),
    ),
  ],
  'get-latest-update': [
    ground(sun),
    reader({ x: 168, mood: 'open', right: [88, -40] }),
    bubble(302, 126, path('M-30 -10h60M-30 8h36')),
    sparks(206, 122),
  ],
  leaderboard: [ground(sun), reader({ x: 152 }), bars(296, 250), star(296, 168, 0.8)],
  location: [
    ground(),
    reader({ x: 160, right: [80, 4] }),
    pin(302, 190),
    '<ellipse cx="302" cy="250" rx="34" ry="8" fill="#14313A" opacity=".2"/>',
  ],
  maintenance: [
    ground(sun),
    reader({ x: 158, mood: 'calm' }),
    gear(306, 176, 32, shade),
    gear(344, 246, 22, sun),
  ],
  'max-experience': [
    ground(),
    reader({ left: [-88, -48], right: [88, -48] }),
    star(92, 134, 0.8),
    star(308, 134, 0.8),
    heart(200, 92, 0.8),
  ],
  'no-comment': [
    ground(),
    reader({ x: 156, mood: 'calm' }),
    bubble(300, 160, [-22, 0, 22].map(x => circle(x, 0, 6, brand, '')).join('')),
  ],
  'no-connection': [ground(rose), reader({ y: 190, mood: 'sad' }), at(186, 320, plug(0, 0))],
  'no-content': [
    ground(),
    reader({ x: 176, mood: 'calm', right: [78, 40] }),
    path('M258 240h84l12 62h-108z', sun),
    path('M258 240l-18 -24M342 240l18 -24'),
  ],
  'no-likes': [ground(rose), reader({ x: 164, mood: 'calm' }), heart(304, 190, 1.5, paper)],
  'no-profile': [
    ground(),
    reader({ x: 156, mood: 'calm' }),
    circle(302, 166, 26, shade),
    path('M254 262a48 48 0 0 1 96 0z', shade),
    mark('?', 302, 178, 34),
  ],
  'no-search': [
    ground(),
    reader({ x: 166, mood: 'sad', right: [84, 0] }),
    lens(
      298,
      186,
      path(
        'M-12 -12l24 24M12 -12l-24 24',
        'none',
        `stroke="${rose}" stroke-width="8" stroke-linecap="round"`,
      ),
    ),
  ],
  'no-story-found': [
    ground(sun),
    reader({ x: 160, mood: 'sad' }),
    pin(304, 176),
    mark('?', 304, 170, 26, rose),
  ],
  'paid-content': [
    ground(sun),
    reader({ right: [84, 4] }),
    lock(306, 196, brand),
    star(306, 138, 0.6),
  ],
  search: [
    ground(),
    reader({ x: 166, right: [84, 0] }),
    lens(298, 186, path('M-14 -8h28M-14 8h16')),
  ],
  welcome: [
    ground(),
    reader({ mood: 'open', right: [88, -56] }),
    star(94, 118, 0.5),
    heart(312, 120, 0.7),
    star(300, 268, 0.4),
  ],
  writing: [
    ground(sun),
    reader({ x: 170, right: [84, -6] }),
    pencil(300, 196, 20),
    path('M250 300q20 -12 40 0t40 0'),
  ],
  'onboarding-personalized': [
    ground(),
    reader({ x: 152 }),
    phone(300, 204, heart(0, -28, 0.6) + star(0, 18, 0.5)),
  ],
  'onboarding-smart-ai': [
    ground('#355DA5'),
    reader({ x: 160, mood: 'open' }),
    bubble(304, 150, star(0, 0, 0.9)),
    star(256, 260, 0.4),
  ],
  'onboarding-summary-ai': [
    ground(sun),
    reader({ x: 150 }),
    box(248, 150, 100, 130, 10, paper),
    path(
      'M266 182h64M266 206h64M266 230h36',
      'none',
      `stroke="${brand}" stroke-width="8" stroke-linecap="round"`,
    ),
    star(340, 146, 0.6),
  ],
  'onboarding-uptodate': [
    ground(rose),
    reader({ x: 156, right: [80, -20] }),
    circle(304, 178, 48, paper),
    path('M304 148v32l20 14'),
  ],
  'va-logo': [
    circle(200, 200, 150, brand, ''),
    at(
      200,
      190,
      path('M0 -84q10 66 84 84q-74 18 -84 84q-10 -66 -84 -84q74 -18 84 -84z', paper, ''),
    ),
    at(292, 104, path('M0 -28q4 24 28 28q-24 4 -28 28q-4 -24 -28 -28q24 -4 28 -28z', sun, '')),
  ],
  soundwave: [wave(200, 200)],
}

export function scene(name) {
  const parts = scenes[name]
  if (!parts) throw new Error(`No drawing is called ${name}`)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">${parts.join('')}</svg>`
}

/** The sign: a page whose fold and first column make an L. */
const sign = (front, back) =>
  `<path d="M5 2h4.6v13.4H19V20H7a2 2 0 0 1-2-2z" fill="${front}"/><path d="M12 2h5a2 2 0 0 1 2 2v9h-7z" fill="${back}"/>`
const plusSign = (front, back) =>
  `${sign(front, 'none')}<path d="M14.4 3.2h2.4v2.9h2.9v2.4h-2.9v2.9h-2.4V8.5h-2.9V6.1h2.9z" fill="${back}"/>`

const small = body =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">${body}</svg>`
const disc = (fill, body) => small(`<circle cx="12" cy="12" r="11" fill="${fill}"/>${body}`)

/** Icons of our own, 24 × 24; `currentColor` takes the colour that the icon's name asks for. */
export const ownIcons = {
  lorvanta: small(sign('currentColor', 'currentColor')),
  'lorvanta-colorful': small(sign(brand, sun)),
  'lorvanta-plus': small(plusSign('currentColor', 'currentColor')),
  'lorvanta-plus-line': small(
    '<g fill="none" stroke="currentColor" stroke-width="1.7" stroke-linejoin="round"><path d="M5 3h3.6v12.7H19V20H7a2 2 0 0 1-2-2z"/><path d="M15.6 4v7M12.1 7.5h7" stroke-linecap="round"/></g>',
  ),
  verified: small(
    '<path d="M12 1.8l2.7 2 3.3-.1 1 3.2 2.7 2-1.1 3.1 1.1 3.1-2.7 2-1 3.2-3.3-.1-2.7 2-2.7-2-3.3.1-1-3.2-2.7-2L3.4 12 2.3 8.9l2.7-2 1-3.2 3.3.1z" fill="#1F8DD6"/><path d="M8 12.1l2.7 2.7L16 9.6" fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>',
  ),
  google: small(
    '<path d="M21.6 12.2c0-.7-.1-1.3-.2-1.9H12v3.7h5.4a4.6 4.6 0 0 1-2 3v2.5h3.2c1.9-1.7 3-4.3 3-7.3z" fill="#4285F4"/><path d="M12 22c2.7 0 5-.9 6.6-2.5L15.4 17a6 6 0 0 1-9-3.1H3.1v2.6A10 10 0 0 0 12 22z" fill="#34A853"/><path d="M6.4 13.9a6 6 0 0 1 0-3.8V7.5H3.1a10 10 0 0 0 0 9z" fill="#FBBC05"/><path d="M12 6c1.5 0 2.8.5 3.8 1.5l2.9-2.9A10 10 0 0 0 3.1 7.5l3.3 2.6A6 6 0 0 1 12 6z" fill="#EA4335"/>',
  ),
  mastercard: small(
    '<circle cx="8.5" cy="12" r="6.5" fill="#EB001B"/><circle cx="15.5" cy="12" r="6.5" fill="#F79E1B"/><path d="M12 6.5a6.5 6.5 0 0 1 0 11a6.5 6.5 0 0 1 0-11z" fill="#FF5F00"/>',
  ),
  'website-colorful': disc(
    brand,
    '<g fill="none" stroke="#FFFFFF" stroke-width="1.5"><circle cx="12" cy="12" r="6.5"/><path d="M5.5 12h13M12 5.5c3.6 4 3.6 9 0 13c-3.6-4-3.6-9 0-13z"/></g>',
  ),
}

/** The word beside the sign, for logos. The letters are drawn so that no font is needed. */
const letters = {
  l: [9, 'M2 0v20q0 4 4 4'],
  o: [17, 'M8.5 9.5a7.25 7.25 0 1 0 .01 0z'],
  r: [11, 'M2 24V10M2 15q1 -6 7 -5.5'],
  v: [16, 'M1.5 10l6 14l6 -14'],
  a: [17, 'M15 10v14M15 17a6.75 7.25 0 1 0 -13.5 0a6.75 7.25 0 1 0 13.5 0z'],
  n: [16, 'M2 24V10M2 15.5q1 -6 6.5 -6t5.5 6.5v8'],
  t: [11, 'M4.5 4v16q0 4 4 4M0 10h9'],
}

function word(text, x, color) {
  let left = x
  return [...text]
    .map(character => {
      const [width, d] = letters[character]
      const drawn = `<path transform="translate(${left} 4)" d="${d}" fill="none" stroke="${color}" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/>`
      left += width + 2.5
      return drawn
    })
    .join('')
}

/** A logo 36 high: sign and name, with a plus for the premium mark. */
export function logo({ color, accent = brand, plus = false, back = sun }) {
  const name = word('lorvanta', 38, color)
  const end = plus
    ? `<path d="M184 5v14M177 12h14" stroke="${accent}" stroke-width="4" stroke-linecap="round"/>`
    : ''
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${plus ? 196 : 176} 36"><g transform="translate(-3 1) scale(1.45)">${sign(accent, back)}</g>${name}${end}</svg>`
}

/** A bolt beside "BREAKING NEWS" on two lines, 48 high. */
export const breakingNews = color =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 158 48"><path d="M24 1 4 27h13l-4 20 22-28H21z" fill="${color}"/><g font-family="Open Sans, DejaVu Sans, sans-serif" font-weight="800" fill="${color}"><text x="42" y="22" font-size="20" textLength="112" lengthAdjust="spacingAndGlyphs">BREAKING</text><text x="42" y="43" font-size="20" textLength="62" lengthAdjust="spacingAndGlyphs">NEWS</text></g><path d="M112 35.5h42" stroke="${color}" stroke-width="5"/></svg>`

/** The same as a tile: the bolt above the two words. */
export const breakingNewsTile = color =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 98 88"><path d="M52 6 32 32h13l-4 20 22-28H49z" fill="${color}"/><g font-family="Open Sans, DejaVu Sans, sans-serif" font-weight="800" font-size="13" text-anchor="middle" fill="${color}"><text x="49" y="67">BREAKING</text><text x="49" y="81">NEWS</text></g></svg>`

export const colors = { ink, brand, sun, rose }
