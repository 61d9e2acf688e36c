/*
 * Covers the conversions between plain text and document nodes: reading and writing lines,
 * trimming, and turning names and web addresses into elements. The helpers at the top build the
 * nodes, so that a table row can state its expected children as strings and elements. The empty
 * strings in those rows are the texts that Slate needs around inline elements.
 */
import { ElementType } from '../ElementType'
import type { EditingElement, EditingNode } from '../editingNodes'
import { MentionUtils } from '../mentions/MentionUtils'
import { PlainSerializerPlugin } from './PlainSerializerPlugin'
import { TrimValuePlugin } from './TrimValuePlugin'
import { URLDecoratorPlugin } from './URLDecoratorPlugin'

const { serialize, deserialize } = PlainSerializerPlugin
const { trimValue } = TrimValuePlugin
type Part = string | EditingNode
const block = (type: string, ...children: Part[]): EditingElement => ({
  type,
  children: children.map(child => (typeof child === 'string' ? { text: child } : child)),
})
const paragraph = (...children: Part[]) => block('paragraph', ...children)
const budi = { id: '42', name: 'Budi', username: 'budi' }
/**
 * The username has an underscore, a hyphen and a digit, which must all be matched as part of the
 * name.
 */
const citra = { id: '7', name: 'Citra Ayu', username: 'citra_ayu-2' }
const mention = ({ id, name, username } = budi): EditingElement => ({
  ...block(ElementType.COMMENT_MENTION, name),
  id,
  name,
  username,
})

// Only "\n" separates lines, so a "\r" before it stays in the text.
test.each([
  ['', [paragraph('')]],
  ['satu\r\ndua', [paragraph('satu\r'), paragraph('dua')]],
  ['a\n\nb', [paragraph('a'), paragraph(''), paragraph('b')]],
])('reads %j as one paragraph per line', (text, elements) => {
  expect(deserialize(text)).toEqual(elements)
})

test('reads lines with another delimiter, element type and marks', () => {
  expect(
    deserialize('a;b', { delimiter: ';', defaultElement: 'quote', defaultMarks: { bold: true } }),
  ).toEqual([
    { type: 'quote', children: [{ text: 'a', bold: true }] },
    { type: 'quote', children: [{ text: 'b', bold: true }] },
  ])
})

test('writes the text of the allowed block types', () => {
  const nodes = [paragraph('halo ', mention()), block('image', ''), paragraph('dunia')]
  // The image has no text but still takes up a line, hence the two line breaks.
  expect(serialize(nodes)).toBe('halo Budi\n\ndunia')
  expect(serialize(nodes, { allowedTypes: ['paragraph'] })).toBe('halo Budi\ndunia')
  // "lepas" isn't in a block, so it is written although only images are allowed. The image adds
  // the empty part before the "|".
  expect(serialize([...nodes, { text: 'lepas' }], { allowedTypes: ['image'], glue: '|' })).toBe(
    '|lepas',
  )
})

// Only the first and last child of a block are trimmed, so the spaces right behind a mention stay.
// An element at the edge is left alone, and so is a text outside any block. With false, the inner
// edges of the document keep their spaces.
test.each<[string, EditingNode[], boolean, EditingNode[]]>([
  ['a blank', [paragraph(' \t\u00a0\ufeff')], true, [paragraph('')]],
  [
    'texts around a mention',
    [paragraph('', mention(), '  hai  ')],
    true,
    [paragraph('', mention(), '  hai')],
  ],
  ['a mention at the edges', [paragraph(mention())], true, [paragraph(mention())]],
  [
    'a whole document',
    [paragraph(' a '), paragraph(' b '), paragraph(' c ')],
    false,
    [paragraph('a '), paragraph(' b '), paragraph(' c')],
  ],
  ['a text by itself', [{ text: ' a ' }], true, [{ text: ' a ' }]],
])('trims %s', (_name, nodes, trimEachBlock, trimmed) => {
  const before = structuredClone(nodes)
  expect(trimValue(nodes, trimEachBlock)).toEqual(trimmed)
  // The copy was made before trimming, so this fails if the input is changed.
  expect(nodes).toEqual(before)
})

// A mention ends before punctuation such as ")" or ",". An "@" directly behind a letter or another
// "@" starts none, and unknown names stay text.
test.each<[string, Part[]]>([
  ['@budi apa kabar', ['', mention(), ' apa kabar']],
  ['halo @budi', ['halo ', mention(), '']],
  ['(@budi, @citra_ayu-2)', ['(', mention(), ', ', mention(citra), ')']],
  ['@siapa dan @budi', ['@siapa dan ', mention(), '']],
  ['@@budi', ['@@budi']],
  ['@budiman', ['@budiman']],
  ['surel@budi', ['surel@budi']],
  ['surel@budi.test', ['surel@budi.test']],
])('finds the mentions in %j', (text, children) => {
  const blocks = [paragraph(text)]
  const [found] = MentionUtils.plainSlateValueToMention(blocks, [budi, citra])
  expect(found.children).toEqual(paragraph(...children).children)
  // The block is changed in place, so the same object must come back, not a copy.
  expect(found).toBe(blocks[0])
})

test('lists mentioned users in document order, with duplicates and nested mentions', () => {
  // The first paragraph mentions Citra and then Budi, and the quote holds Budi one level deeper,
  // which gives 7, 42, 42.
  const nodes = [paragraph(mention(citra), mention()), block('quote', paragraph(mention()))]
  expect(MentionUtils.getMentionedUserIDs(nodes)).toEqual(['7', '42', '42'])
})

const address = (url: string, text = url) => ({ ...block(ElementType.COMMENT_URL, text), url })

// A closing full stop or bracket isn't part of the address, and the prefix keeps its case.
// Addresses with other prefixes, and those without one, stay text in this mode.
test.each<[string, Part[]]>([
  ['https://contoh.test/a?b=1&c=2', ['', address('https://contoh.test/a?b=1&c=2'), '']],
  ['lihat HTTP://contoh.test.', ['lihat ', address('HTTP://contoh.test'), '.']],
  ['(https://contoh.test/a)', ['(', address('https://contoh.test/a'), ')']],
  ['contoh.com dan budi@contoh.com', ['contoh.com dan budi@contoh.com']],
  ['javascript:alert(1) ftp://contoh.test', ['javascript:alert(1) ftp://contoh.test']],
])('finds the addresses in %j', (text, children) => {
  const found = URLDecoratorPlugin.normalizeURLToNode([paragraph(text)], { notFuzzyLink: true })
  expect(found).toEqual([paragraph(...children)])
})

test('finds addresses without a prefix unless notFuzzyLink is set', () => {
  const [found] = URLDecoratorPlugin.normalizeURLToNode([paragraph('di contoh.com saja')])
  // Child 0 is the text "di ". The address to open gets a prefix, while the visible text stays as
  // it was typed.
  expect(found.children[1]).toEqual(address('http://contoh.com', 'contoh.com'))
})
