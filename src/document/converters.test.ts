/*
 * Checks that content survives the way from the stored form to the editing form and back. The
 * first tests use small documents made with `text` and `node`, which build stored nodes, and
 * `load`, which converts them for editing. The last test converts the sandbox's hidden stories,
 * which a separate Node process creates, so it must run from the folder that contains `sandbox`.
 */
import { execFileSync } from 'node:child_process'
import { convertSlate44To58 } from './convertSlate44To58'
import { convertSlate58To44 } from './convertSlate58To44'
import { INLINES } from './ElementType'
import type { StoredDocument, StoredNode } from './engine/types'

/**
 * Each argument is one leaf: its text, then its marks. Without arguments the text has an empty
 * list of leaves, which is not the same as having no `leaves` field.
 */
const text = (...leaves: [string, ...string[]][]): StoredNode => ({
  object: 'text',
  leaves: leaves.map(([run, ...marks]) => ({
    object: 'leaf',
    text: run,
    marks: marks.map(type => ({ object: 'mark', type })),
  })),
})
const node = (type: string, nodes: StoredNode[], data = {}, object = 'block'): StoredNode => ({
  object,
  type,
  data,
  nodes,
})
const load = (nodes: StoredNode[], options = {}) =>
  convertSlate44To58({ document: { nodes } }, options)

const linked = node('paragraph', [
  text(['Baca '], ['ini', 'bold', 'italic']),
  node('link', [text(['di sini'])], { href: 'https://contoh.test' }, 'inline'),
  text(['.']),
])
/**
 * The same content as `linked`. The two leaves of its first text are separate texts here, and the
 * link's data are fields of the element itself.
 */
const linkedElement = {
  type: 'paragraph',
  children: [
    { text: 'Baca ' },
    { bold: true, italic: true, text: 'ini' },
    { type: 'link', href: 'https://contoh.test', children: [{ text: 'di sini' }] },
    { text: '.' },
  ],
}

test('inlines and marks are converted to the editing form and back', () => {
  expect(load([linked])).toEqual([linkedElement])
  expect(convertSlate58To44([linkedElement], { inlines: INLINES })).toEqual({
    document: { nodes: [linked] },
  })
  // The editing form doesn't record whether an element is inline. Without the `inlines` option the
  // link is therefore stored as a block.
  const [stored] = convertSlate58To44([linkedElement]).document?.nodes ?? []
  expect(stored.nodes?.map(({ object }) => object)).toEqual(['text', 'block', 'text'])
})

test.each([
  ['an empty object', {}],
  ['a document without nodes', { document: {} }],
])('%s is an empty document', (_name, value) => {
  expect(convertSlate44To58(value)).toEqual([])
})

// In all three rows the converted children are an empty list, also in the last, where a text with
// no leaves yields no texts.
test.each([
  ['without nodes', { object: 'block', type: 'cta_card', data: { id: '7' } }],
  ['with no nodes in the list', node('cta_card', [], { id: '7' })],
  ['whose text has no leaves', node('cta_card', [text()], { id: '7' })],
])('a block %s gets one empty text', (_name, stored) => {
  expect(load([stored])).toEqual([{ type: 'cta_card', id: '7', children: [{ text: '' }] }])
})

// Texts have a `text` field too, so that field alone must not make this element count as a text.
test('an element keeps a field of its own that is named text', () => {
  const stored = node('qna', [text([''])], { text: 'Tanya dokter' })
  expect(convertSlate58To44(load([stored]))).toEqual({ document: { nodes: [stored] } })
})

test('legacy wrappers are replaced by their children', () => {
  // The sections are nested, so the linked paragraph has to come up two levels.
  const wrapped = node('section', [node('paragraph', [text(['a'])]), node('section', [linked])])
  expect(load([wrapped], { legacy: ['section'] })).toEqual([
    { type: 'paragraph', children: [{ text: 'a' }] },
    linkedElement,
  ])
})

test('convertNode is called for inner nodes first, and not for texts', () => {
  const types: unknown[] = []
  const remember = <Node extends { type?: string }>(seen: Node): Node => {
    types.push(seen.type)
    // The converters use the returned node in place of the original, so it has to be passed back.
    return seen
  }
  convertSlate58To44(load([linked], { convertNode: remember }), { convertNode: remember })
  // The first pair comes from loading and the second from storing. The link precedes its paragraph
  // both times, because children are converted before their parent.
  expect(types).toEqual(['link', 'paragraph', 'link', 'paragraph'])
})

test('a text without leaves and an element without children throw an error', () => {
  expect(() => load([{ object: 'text' }])).toThrow()
  // The cast gets an element without children past the type check.
  expect(() => convertSlate58To44([{ type: 'paragraph' } as never])).toThrow()
})

test('every special story of the sandbox survives the conversion there and back', () => {
  const stories = specialStories()
  // With an empty list the loop below would compare nothing and the test would still pass.
  expect(stories.length).toBeGreaterThan(10)
  for (const { slug, document } of stories) {
    const elements = convertSlate44To58(document)
    const back = convertSlate58To44(elements, { inlines: INLINES })
    // The slug is on both sides so that a failure shows which story differs. The original goes
    // through `withText` first, because loading gives childless elements an empty text.
    expect([slug, back.document?.nodes]).toEqual([slug, document.document?.nodes?.map(withText)])
    expect(convertSlate44To58(back)).toEqual(elements)
  }
})

/** Editors add an empty text to elements without children. */
const withText = (stored: StoredNode): StoredNode =>
  stored.object === 'text'
    ? stored
    : { ...stored, nodes: stored.nodes?.length ? stored.nodes.map(withText) : [text([''])] }

function specialStories(): { slug: string; document: StoredDocument }[] {
  // A document that can't be parsed becomes undefined and is filtered out. The rest is printed as
  // JSON, which the parent process reads from the output.
  const script = `
    import { createContent } from './sandbox/content/index.mjs'
    const read = text => { try { return JSON.parse(text) } catch {} }
    const special = createContent().stories.filter(story => story.isHidden)
    const stories = special.map(({ slug, contentPublish }) => ({ slug, document: read(contentPublish?.document) }))
    console.log(JSON.stringify(stories.filter(({ document }) => document)))`
  // The encoding makes the call return a string instead of a buffer. Node stops a child whose
  // output exceeds `maxBuffer`, and its default of 1 MB is raised here.
  const options = { encoding: 'utf8', maxBuffer: 100_000_000 } as const
  return JSON.parse(execFileSync(process.execPath, ['--input-type=module', '-e', script], options))
}
