import { round } from './paint.mjs'

/** Bold text. `painter.mjs` loads the fonts only for the scenes whose names it lists. */
export const text = (x, y, size, words, fill, more = '', font = 'Open Sans') =>
  `<text x="${round(x)}" y="${round(y)}" font-family="${font}" font-weight="700" font-size="${round(size)}" fill="${fill}" ${more}>${words}</text>`

/** "garam-di-lidah" is "Garam di Lidah". */
export const titleOf = slug =>
  slug
    .replace(/-/g, ' ')
    .replace(/(^|\s)[a-z]/g, letter => letter.toUpperCase())
    .replace(/ (Dan|Dari|Di|Ke|Yang)(?= )/g, word => word.toLowerCase())

/** Breaks a title into the lines that allow the largest letters, and returns their size, too. */
export function fitLines(title, width, height) {
  const limits = Array.from(title, (_, index) => index + 1)
  return limits
    .map(limit => {
      const lines = wrap(title, limit)
      const longest = Math.max(...lines.map(line => line.length))
      return { lines, size: Math.min(width / longest / 0.58, height / lines.length) }
    })
    .reduce((best, next) => (next.size > best.size ? next : best))
}

/** Fills the last line first, so that a short word such as "di" rather begins a line than ends one. */
const wrap = (title, limit) =>
  title
    .split(' ')
    .reduceRight(
      ([line, ...below], word) =>
        line && line.length + word.length + 1 > limit
          ? [word, line, ...below]
          : [`${word} ${line}`.trim(), ...below],
      [''],
    )
