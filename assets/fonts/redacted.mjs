// Writes Redacted.ttf, the face of placeholder texts: every letter is a block, so that a text that is
// still to come already takes its place. Run it with `node assets/fonts/redacted.mjs`.
import { writeFileSync } from 'node:fs'

const em = 1000
const ascent = 1069
const descent = 293
const blocks = { top: 640, bottom: -40 }
const spaces = [0x20, 0xa0]
const narrow = "ijlftI.,:;!'|()[]"
const wide = 'mwMW@%'

/** Glyph 0 stands for unknown letters, 1 for a space; the others differ in width only. */
const widths = [560, 260, 300, 560, 860]
const glyphOf = code => {
  if (spaces.includes(code)) return 1
  const letter = String.fromCharCode(code)
  if (narrow.includes(letter)) return 2
  return wide.includes(letter) ? 4 : 3
}
const ranges = [
  [0x20, 0x7e],
  [0xa0, 0x24f],
  [0x2010, 0x2044],
]

const u16 = (...values) => {
  const buffer = Buffer.alloc(values.length * 2)
  for (const [i, value] of values.entries()) buffer.writeUInt16BE(value & 0xffff, i * 2)
  return buffer
}
const u32 = value => u16(value >>> 16, value)
const join = Buffer.concat

/** One contour of four corners, clockwise. It reaches into the next letter, or a seam would show. */
function block(advance) {
  const { top, bottom } = blocks
  const width = advance + 24
  const corners = Buffer.alloc(4, 1)
  const xs = u16(0, 0, width, 0)
  const ys = u16(bottom, top - bottom, 0, bottom - top)
  return join([u16(1, 0, bottom, width, top, 3, 0), corners, xs, ys])
}
const glyphs = widths.map((width, index) => (index === 1 ? Buffer.alloc(0) : block(width)))
const offsets = [0]
for (const glyph of glyphs) offsets.push(offsets.at(-1) + glyph.length)

function characterMap() {
  const segments = [...ranges, [0xffff, 0xffff]]
  const count = segments.length
  const power = 2 ** Math.floor(Math.log2(count))
  let listed = 0
  const rangeOffsets = segments.map(([first, last], index) => {
    if (first === 0xffff) return 0
    const offset = (count - index + listed) * 2
    listed += last - first + 1
    return offset
  })
  const ids = ranges.flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, i) => glyphOf(first + i)),
  )
  const body = join([
    u16(0, count * 2, power * 2, Math.log2(power), (count - power) * 2),
    u16(...segments.map(([, last]) => last), 0, ...segments.map(([first]) => first)),
    u16(...segments.map(([first]) => (first === 0xffff ? 1 : 0)), ...rangeOffsets, ...ids),
  ])
  return join([u16(0, 1, 3, 1), u32(12), u16(4, body.length + 4), body])
}

function names() {
  const texts = [
    [1, 'Redacted'],
    [2, 'Regular'],
    [4, 'Redacted'],
    [6, 'Redacted-Regular'],
  ]
  const data = texts.map(([, text]) => u16(...Array.from(text, letter => letter.charCodeAt(0))))
  let at = 0
  const records = texts.map(([id], index) => {
    const record = u16(3, 1, 0x409, id, data[index].length, at)
    at += data[index].length
    return record
  })
  return join([u16(0, texts.length, 6 + texts.length * 12), ...records, ...data])
}

const widest = Math.max(...widths) + 24
const tables = {
  'OS/2': join([
    u16(4, 560, 400, 5, 0, 650, 600, 0, 75, 650, 600, 0, 350, 50, 300, 0),
    Buffer.alloc(10 + 16),
    Buffer.from('LRVT'),
    u16(0x40, 0x20, 0x2044, ascent, -descent, 0, ascent, descent),
    Buffer.alloc(8),
    u16(blocks.top, blocks.top, 0, 0x20, 1),
  ]),
  cmap: characterMap(),
  glyf: join(glyphs),
  head: join([
    ...[0x10000, 0x10000, 0, 0x5f0f3cf5].map(u32),
    u16(3, em),
    Buffer.alloc(16),
    u16(0, blocks.bottom, widest, blocks.top, 0, 8, 2, 1, 0),
  ]),
  hhea: join([
    u32(0x10000),
    u16(ascent, -descent, 0, widest, 0, -24, widest, 1, 0, 0, 0, 0, 0, 0, 0, widths.length),
  ]),
  hmtx: u16(...widths.flatMap(width => [width, 0])),
  loca: join(offsets.map(u32)),
  maxp: join([u32(0x10000), u16(widths.length, 4, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0)]),
  name: names(),
  post: join([u32(0x30000), Buffer.alloc(28)]),
}

const padded = buffer => join([buffer, Buffer.alloc((4 - (buffer.length % 4)) % 4)])
const sumOf = buffer => {
  let sum = 0
  for (let i = 0; i < buffer.length; i += 4) sum = (sum + buffer.readUInt32BE(i)) >>> 0
  return sum
}

function font() {
  const entries = Object.entries(tables)
  const power = 2 ** Math.floor(Math.log2(entries.length))
  const search = u16(entries.length, power * 16, Math.log2(power), (entries.length - power) * 16)
  let at = 12 + entries.length * 16
  const directory = entries.map(([tag, table]) => {
    const sum = sumOf(padded(table))
    const entry = join([Buffer.from(tag), u32(sum), u32(at), u32(table.length)])
    at += padded(table).length
    return entry
  })
  return join([u32(0x10000), search, ...directory, ...entries.map(([, table]) => padded(table))])
}

const file = font()
file.writeUInt32BE((0xb1b0afba - sumOf(file)) >>> 0, file.indexOf(tables.head) + 8)
writeFileSync(new URL('Redacted.ttf', import.meta.url), file)
