import { render } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { containNodeType, getParagraphData, getTextFromNode } from './documentText'
import { loadDocument, parseDocument } from './loadDocument'
import { renderDocument } from './renderDocument'
import type { RenderPlugin, StoredNode } from './types'

const text = (...leaves: [string, ...string[]][]): StoredNode => ({
  object: 'text',
  leaves: leaves.map(([run, ...marks]) => ({ text: run, marks: marks.map(type => ({ type })) })),
})
const block = (type: string, nodes: StoredNode[], data?: Record<string, unknown>): StoredNode => ({
  object: 'block',
  type,
  data,
  nodes,
})
const load = (...nodes: StoredNode[]) => loadDocument({ document: { nodes } })

const paragraphs: RenderPlugin = {
  renderNode: ({ node, children }, _editor, next) =>
    node.type === 'paragraph' ? <Text testID={node.key}>{children}</Text> : next(),
  renderMark: ({ mark, children }, _editor, next) =>
    mark.type === 'bold' ? <Text testID="bold">{children}</Text> : next(),
}
const hideSecrets: RenderPlugin = {
  renderNode: ({ node }, _editor, next) => (node.type === 'secret' ? null : next()),
}

test('plugins render nodes and marks in order, and a plugin that returns null hides the node', () => {
  const value = load(
    block('paragraph', [text(['Banjir '], ['surut', 'bold', 'unknown'])]),
    block('secret', [block('paragraph', [text(['tersembunyi'])])]),
    block('section', [block('paragraph', [text(['Warga pulang'])])]),
  )
  const elements = renderDocument(value, [hideSecrets, paragraphs])
  expect(elements.map(element => element.props.node.type)).toEqual([
    'paragraph',
    'secret',
    'section',
  ])
  const screen = render(<View>{elements}</View>)
  expect(screen.getByTestId('1')).toHaveTextContent('Banjir surut')
  expect(screen.getByTestId('bold')).toHaveTextContent('surut')
  expect(screen.queryByText('tersembunyi')).toBeNull()
  expect(screen.getByText('Warga pulang')).toBeTruthy()
})

test.each([
  ['a text outside of any block', text(['Banjir surut'])],
  ['a block without a type', { object: 'block' as const, nodes: [text(['Banjir surut'])] }],
])('%s is rendered as a paragraph', (_name, node) => {
  const screen = render(<View>{renderDocument(load(node), [paragraphs])}</View>)
  expect(screen.getByText('Banjir surut')).toBeTruthy()
})

test('computes readPercentage from the words of top-level paragraphs', () => {
  const value = load(
    block('paragraph', [text(['satu dua'])]),
    block('quote', [block('paragraph', [text(['tidak ikut'])])]),
    block('paragraph', [text(['a  b'])]),
    block('paragraph', [text([''])]),
  )
  const [count, data] = getParagraphData(value)
  expect(count).toBe(3)
  expect([...data.values()]).toEqual([
    { index: 0, readPercentage: 2 / 6 },
    { index: 1, readPercentage: 5 / 6 },
    { index: 2, readPercentage: 1 },
  ])
})

test('finds nodes of a type without searching inside a found one', () => {
  const [list] = load(
    block('list', [block('item', [block('item', [text(['x'])])]), block('note', [])]),
  ).document.nodes
  expect(containNodeType(list, 'item').nodeData).toHaveLength(1)
  expect(containNodeType(list, 'list')).toEqual({ nodeData: [], hasNodeType: true })
  expect(containNodeType(list, 'link').hasNodeType).toBe(false)
})

test.each([
  ['not JSON', '{oops'],
  ['a list', '[1,2]'],
  ['a text', '"halo"'],
  ['null', 'null'],
  ['no text', undefined],
])('%s is not a document', (_name, stored) => {
  expect(parseDocument(stored)).toBeNull()
})

test('treats malformed and hostile parts as missing', () => {
  const nodes = [
    null,
    7,
    { type: 3, data: 'x', nodes: 'y' },
    { object: 'text', leaves: [null, { text: 5 }, { text: 'isi', marks: 'bold' }] },
    { type: 'image', data: { url: null } },
  ] as unknown as StoredNode[]
  const { document } = load(...nodes)
  expect(document.nodes.map(getTextFromNode)).toEqual(['', 'isi', ''])
  expect(document.nodes[2].data.get('url')).toBeUndefined()
  expect(document.nodes[2].data.get('constructor')).toBeUndefined()
  expect(load(undefined as never).document.nodes).toEqual([])
})

test('renders nesting that is deeper than the call stack', () => {
  let deep: StoredNode = text(['dasar'])
  for (let i = 0; i < 20_000; i++) deep = block('quote', [deep])
  const marked = block('paragraph', [text(['isi', ...Array<string>(20_000).fill('bold')])])
  const value = load(deep, marked)
  const screen = render(<View>{renderDocument(value, [paragraphs])}</View>)
  expect(value.document.nodes[0].text).toBe('')
  expect(screen.getAllByText('isi')).toBeTruthy()
})
