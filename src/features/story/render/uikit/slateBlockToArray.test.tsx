import type { RenderNodeProps, StoredDocument, StoredNode } from '@/document/engine/types'
import { memoizedSlateBlockToArray } from '../../pages/classic/memoizedSlateBlockToArray'
import { getPlugins } from './getPlugins'
import { slateBlockToArray } from './slateBlockToArray'

const block = (type: string, text = '', ...nodes: StoredNode[]): StoredNode => ({
  object: 'block',
  type,
  nodes: [{ object: 'text', leaves: [{ text }] }, ...nodes],
})
const stored = (...nodes: StoredNode[]): StoredDocument => ({ document: { nodes } })
const options = { storyId: '7' }

test('paragraphs have a reading progress, and other nodes don’t', () => {
  const nested = block('quote', '', block('paragraph', 'kata kata kata kata'))
  const items = slateBlockToArray(
    stored(
      block('heading-large', 'Judul'),
      block('paragraph', 'satu dua'),
      nested,
      block('paragraph', 'satu  dua'),
      block('paragraph', 'satu dua tiga empat lima'),
    ),
    options,
  )
  expect(items.map(({ type, data }) => [type, data])).toEqual([
    ['heading-large', undefined],
    ['paragraph', { index: 0, readPercentage: 0.2, totalParagraphs: 3 }],
    ['quote', undefined],
    ['paragraph', { index: 1, readPercentage: 0.5, totalParagraphs: 3 }],
    ['paragraph', { index: 2, readPercentage: 1, totalParagraphs: 3 }],
  ])
})

test.each([{}, { document: {} }, { document: { nodes: 'x' as never } }])(
  'a text without blocks has no rows: %j',
  empty => expect(slateBlockToArray(empty, options)).toEqual([]),
)

test.each([
  ['paragraph', 0],
  ['figure', 1],
  ['youtube', 2],
  ['link', 3],
  ['bulleted-list', 4],
  ['big-quote', 5],
  ['qna', 6],
  ['recipe', 7],
  ['table-of-content', 8],
  ['papan-skor', 9],
])('a node of type %s is rendered by the plugin at index %i', (type, pluginIndex) => {
  const data = { get: (name: string) => (name === 'name' || name === 'url' ? 'x' : undefined) }
  const node = { key: '1', object: 'block', type, data, nodes: [], leaves: [], text: 'x' }
  const props = { attributes: {}, node, children: [] } as unknown as RenderNodeProps
  const editor = { value: { document: { nodes: [] } } }
  const callsNext = getPlugins({}, options).map(({ renderNode }) => {
    const next = jest.fn()
    renderNode?.(props, editor, next)
    return next.mock.calls.length > 0
  })
  expect(callsNext.indexOf(false)).toBe(pluginIndex)
})

describe('the cached rows', () => {
  const first = stored(block('paragraph', 'lama'))
  const second = stored(block('paragraph', 'baru'), block('paragraph', 'baru'))
  beforeEach(() => {
    jest.useFakeTimers()
    memoizedSlateBlockToArray.clear()
  })
  afterEach(() => jest.useRealTimers())

  test('are returned for the same key only, for five minutes', () => {
    const rows = memoizedSlateBlockToArray('a', first, options)
    jest.advanceTimersByTime(299_999)
    expect(memoizedSlateBlockToArray('a', second, options)).toBe(rows)
    expect(memoizedSlateBlockToArray('b', second, options)).toHaveLength(2)
    jest.advanceTimersByTime(1)
    expect(memoizedSlateBlockToArray('a', second, options)).toHaveLength(2)
  })

  test('are discarded by `clear`', () => {
    memoizedSlateBlockToArray('a', first, options)
    memoizedSlateBlockToArray.clear()
    expect(memoizedSlateBlockToArray('a', second, options)).toHaveLength(2)
  })
})
