import {
  changeText,
  getMentionKeyword,
  insertMention,
  type MentionText,
  readMentionMarkup,
  replaceAddressee,
} from './mentionText'
import { toCommentDocument } from './toCommentDocument'

const budi = { id: '42', name: 'Budi', username: 'budi' }
const markup = '@[Budi](budi#42)'

/** The text, with brackets around its mentions. */
const show = ({ text, mentions }: MentionText) =>
  mentions.reduceRight(
    (shown, { start, end }) =>
      `${shown.slice(0, start)}[${shown.slice(start, end)}]${shown.slice(end)}`,
    text,
  )

test('shows markup as plain names', () => {
  const read = readMentionMarkup(`Halo ${markup} dan @[Ayu (Bali)](ayu#7) `)
  expect(show(read)).toBe('Halo [@Budi] dan [@Ayu (Bali)] ')
  expect(read.mentions[0].user).toEqual(budi)
  expect(show(readMentionMarkup('@budi @[tanpa penutup'))).toBe('@budi @[tanpa penutup')
})

// "|" is the caret before the change.
test.each([
  ['typing before a mention', `|${markup}`, 'a@Budi', 'a[@Budi]'],
  ['typing "@" right before a mention', `|${markup}`, '@@Budi', '@[@Budi]'],
  ['typing the last letter of the name again', `${markup}|`, '@Budii', '[@Budi]i'],
  ['typing inside a mention', `${markup} ya|`, '@Buxdi ya', '@Buxdi ya'],
  ['deleting the last letter of a mention', `${markup}| ya`, '@Bud ya', '@Bud ya'],
  ['deleting the blank before a mention', `a |${markup}`, 'a@Budi', 'a[@Budi]'],
  ['deleting a whole mention', `a ${markup} b|`, 'a  b', 'a  b'],
  ['deleting the first of two equal mentions', `${markup} |${markup} `, '@Budi ', '[@Budi] '],
  [
    'pasting between mentions',
    `${markup} |${markup}`,
    '@Budi lalu\n@Budi',
    '[@Budi] lalu\n[@Budi]',
  ],
  ['pasting over a mention', `a ${markup}| b`, 'a panjang sekali b', 'a panjang sekali b'],
  ['pasting over everything', `${markup} ${markup}|`, 'baru', 'baru'],
  ['emptying the field', `a ${markup}|`, '', ''],
])('%s', (_name, before, text, after) => {
  const [head, tail] = before.split('|')
  const caret = readMentionMarkup(head).text.length
  const changed = changeText({ ...readMentionMarkup(head + tail), caret }, text)
  expect(show(changed)).toBe(after)
})

test('of two equal mentions the one at the caret is deleted', () => {
  const both = readMentionMarkup(`${markup} @[Budi](budi_lain#43) `)
  const changed = changeText({ ...both, caret: '@Budi '.length }, '@Budi ')
  expect(changed.mentions.map(({ user }) => user.id)).toEqual(['43'])
})

test.each([
  ['@', ''],
  ['halo @bu', 'bu'],
  ['(@bu', 'bu'],
  ['baris\n@bu', 'bu'],
  ['halo @Budi ', 'Budi'],
  ['halo @bu  ', undefined],
  ['halo @bu l', undefined],
  ['surel@bu', undefined],
  ['@@bu', undefined],
  [markup, undefined],
  [`${markup}@ci`, 'ci'],
])('in %j the keyword is %j', (value, keyword) => {
  expect(getMentionKeyword(readMentionMarkup(value))).toBe(keyword)
})

test('there is no keyword inside a mention', () => {
  expect(getMentionKeyword({ ...readMentionMarkup(markup), caret: 3 })).toBeUndefined()
})

test('a chosen mention replaces the keyword at the caret and keeps the others', () => {
  const typed = { ...readMentionMarkup(`@bu lalu ${markup}`), caret: 3 }
  const chosen = insertMention(typed, { id: '7', name: 'Bunga Ayu', username: 'bunga' })
  expect(show(chosen)).toBe('[@Bunga Ayu] lalu [@Budi]')
  expect(chosen.caret).toBe('@Bunga Ayu '.length)
  const atEnd = insertMention(changeText(chosen, `${chosen.text} @b`), budi)
  expect(show(atEnd)).toBe('[@Bunga Ayu] lalu [@Budi] [@Budi] ')
  const completedByKeyboard = insertMention(readMentionMarkup('Halo @Budi '), budi)
  expect(show(completedByKeyboard)).toBe('Halo [@Budi] ')
})

describe('a sent comment', () => {
  const send = (value: string) => {
    const [json, ids] = toCommentDocument(readMentionMarkup(value))
    const { document } = JSON.parse(json)
    return { ids, lines: document.nodes.map(({ nodes }: { nodes: Node[] }) => nodes.map(describe)) }
  }
  interface Node {
    object: string
    type?: string
    data?: Record<string, string>
    nodes: Node[]
    leaves?: { text: string }[]
  }
  const describe = ({ object, type, data, nodes, leaves }: Node): unknown =>
    leaves ? leaves.map(({ text }) => text).join('') : [object, type, data, nodes.map(describe)]
  const mention = ['block', 'comment-mention', { ...budi }, ['Budi']]
  const url = 'https://contoh.test/a'

  test.each([
    ['nothing special', 'hai @budi', [['hai @budi']], []],
    ['a mention', `Halo ${markup} `, [['Halo ', mention, '']], ['42']],
    ['lines', ` a\n\n${markup}\nb `, [['a'], [''], ['', mention, ''], ['b']], ['42']],
    ['a mention directly between letters', `hai${markup}-nya`, [['hai', mention, '-nya']], ['42']],
    [
      'a mention that is followed by "@budi"',
      `${markup} @budi`,
      [['', mention, ' ', mention, '']],
      ['42', '42'],
    ],
    [
      'an address',
      `lihat ${url}.`,
      [['lihat ', ['block', 'comment-url', { url }, [url]], '.']],
      [],
    ],
  ])('with %s', (_name, value, lines, ids) => {
    expect(send(value)).toEqual({ lines, ids })
  })
})

const ayu = { id: '7', name: 'Ayu', username: 'ayu' }

test.each([
  ['', undefined, budi, '[@Budi] '],
  ['sudah diketik', undefined, budi, '[@Budi] sudah diketik'],
  [`${markup} halo ${markup}`, budi, ayu, '[@Ayu] halo [@Budi]'],
  [`${markup} halo`, budi, undefined, 'halo'],
  ['mulai lagi', budi, undefined, 'mulai lagi'],
  [`${markup} halo`, ayu, undefined, '[@Budi] halo'],
])('a new addressee keeps the typed text of "%s"', (value, before, addressee, after) => {
  expect(show(replaceAddressee(readMentionMarkup(value), before, addressee))).toBe(after)
})
