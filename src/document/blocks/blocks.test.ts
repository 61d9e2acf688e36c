/*
 * Runs the block plugins together on a real editor and compares the resulting content. `edit`
 * builds an editor with the given content and caret, `press` sends it a fake key event through the
 * combined key handlers, and `block` and `line` build both the input and the expected trees. The
 * normalizers combined here also run after edits, so expected results include what they add or
 * repair.
 */
import { Editor, type Range } from 'slate'
import {
  CodePlugin,
  CorePlugin,
  composeNormalizer,
  composeOnKeyDown,
  createDocumentEditor,
  EmbedPlugin,
  EventEmitterPlugin,
  ImagePlugin,
  INLINES,
  LinkPlugin,
  ListPlugin,
  QnAPlugin,
  QuotePlugin,
  TablePlugin,
  TextFormattingPlugin,
  ToCPlugin,
  VOIDS,
  withSchema,
} from '..'
import type { EditingElement, EditingNode } from '../editingNodes'

/**
 * Strings become plain text nodes and other children are kept as they are, so elements can be
 * nested.
 */
const block = (type: string, ...children: (string | EditingNode)[]): EditingElement => ({
  type,
  children: children.map(child => (typeof child === 'string' ? { text: child } : child)),
})
const line = (text = '') => block('paragraph', text)

const normalizer = composeNormalizer(
  CorePlugin.normalizer,
  EmbedPlugin.normalizer.removeEmbedWithoutURL,
  ImagePlugin.normalizer,
  LinkPlugin.normalizer,
  ListPlugin.normalizer,
  QuotePlugin.normalizer,
)
const keys = composeOnKeyDown(
  CodePlugin.onKeyDown,
  ListPlugin.onKeyDown,
  QuotePlugin.onKeyDown,
  ImagePlugin.onKeyDown,
  QnAPlugin.onKeyDown,
  ToCPlugin.onKeyDown,
)

function edit(children: EditingElement[], path: number[] = [0, 0], offset = 0) {
  const schema = withSchema({ inlines: INLINES, voids: VOIDS, normalizer })
  const editor = ImagePlugin.withImage(schema(createDocumentEditor()))
  // Assigning the children is not an operation, so Slate doesn't normalize them. A test can start
  // from content that the normalizers would change.
  editor.children = children
  editor.select({ path, offset })
  return editor
}
const press = (editor: ReturnType<typeof edit>, key: string) => {
  const preventDefault = jest.fn()
  keys(editor)({ key, preventDefault })
  // A key counts as handled if a handler prevented the browser's default action.
  return preventDefault.mock.calls.length > 0
}

test('an inserted block replaces an empty line, or goes below the text', () => {
  const table = { headers: ['a'], data: [['b']] }
  const tableBlock = { type: 'table', ...table, children: [{ text: '' }] }
  const empty = edit([line()])
  TablePlugin.insertTable(empty, table)
  // The empty line is not removed. The table goes in at [0] and pushes the line to [1], where the
  // caret ends up.
  expect(empty.children).toEqual([tableBlock, line()])
  const written = edit([line('satu'), line('dua')])
  TablePlugin.insertTable(written, table)
  // The caret was in block 0, so the table is at [1] and a new line at [2]. The typed letter
  // proves that the caret is in that line and not in "dua", now at [3].
  written.insertText('x')
  expect(written.children).toEqual([line('satu'), tableBlock, line('x'), line('dua')])
})

test('a picture is inserted in a figure, and Enter in its caption starts a line below it', () => {
  const editor = edit([line()])
  ImagePlugin.commands.insertImage(editor, { id: '1' }, { caption: 'Pasar' })
  // Offset 5 is the end of "Pasar", so the break has no text to carry into the new line.
  editor.select({ path: [0, 1, 0], offset: 5 })
  editor.insertBreak()
  editor.insertText('x')
  const image = { type: 'image', image: { id: '1' }, children: [{ text: '' }] }
  const figure = { ...block('figure', image, block('caption', 'Pasar')), size: 'fullWidth' }
  expect(editor.children).toEqual([figure, line('x'), line()])
})

// The selection is not set again between the calls, so each toggle works on the result of the one
// before. Together they take the three branches of `toggleList`: wrap, change the type, unwrap.
test('selected lines turn into a list and back into lines', () => {
  const editor = edit([line('satu'), line('dua')])
  const { toggleList } = ListPlugin.commands
  editor.select(Editor.range(editor, []))
  toggleList(editor, 'bulleted-list')
  const items = [block('list-item', 'satu'), block('list-item', 'dua')]
  expect(editor.children).toEqual([block('bulleted-list', ...items)])
  toggleList(editor, 'numbered-list')
  expect(editor.children).toEqual([block('numbered-list', ...items)])
  toggleList(editor, 'numbered-list')
  expect(editor.children).toEqual([line('satu'), line('dua')])
})

// Each row holds a name, a key, the content before, the caret's path and the content after. The
// caret is at offset 0, which is why the code row gets its line break before the "a" and why
// Backspace counts as pressed at the start of the line. In that last row the content stays the
// same, because the block above is selected instead of merged.
test.each<[string, string, EditingElement[], number[], EditingElement[]]>([
  [
    'ends a list at an empty item',
    'Enter',
    [block('bulleted-list', block('list-item', 'a'), block('list-item', ''))],
    [0, 1, 0],
    [block('bulleted-list', block('list-item', 'a')), line()],
  ],
  ['makes an empty quote a line', 'Enter', [block('quote', '')], [0, 0], [line()]],
  ['stays in code', 'Enter', [block('code-block', 'a')], [0, 0], [block('code-block', '\na')]],
  [
    'keeps the table of contents above',
    'Backspace',
    [block('table-of-content', ''), line('a')],
    [1, 0],
    [block('table-of-content', ''), line('a')],
  ],
])('%s (%s)', (_name, key, before, path, after) => {
  const editor = edit(before, path)
  expect(press(editor, key)).toBe(true)
  expect(editor.children).toEqual(after)
})

// The quote still has text, and the block above "b" is a plain paragraph, so neither key meets the
// conditions of a handler.
test('keys that no block handles are passed on', () => {
  expect(press(edit([block('quote', 'a')]), 'Enter')).toBe(false)
  expect(press(edit([line('a'), line('b')], [1, 0]), 'Backspace')).toBe(false)
})

test('normalizing removes or repairs elements that cannot be shown', () => {
  const image = { ...block('image', ''), image: { id: '1' } }
  // The video without a URL, the figure without an image and the empty link go, which lets "a" and
  // "b" merge. The line in the list gets an item around it, the inner quote is unwrapped, and the
  // bare image gets a figure. That figure is then last, so an empty line is added below it.
  const editor = edit([
    block('youtube', ''),
    block('figure', block('caption', 'tanpa gambar')),
    block('paragraph', 'a', { ...block('link', ''), href: 'x' }, 'b'),
    block('bulleted-list', line('c')),
    block('quote', block('quote', 'd')),
    image,
  ])
  // Nothing is marked as changed after `edit`, so without `force` Slate would have no nodes to
  // visit.
  Editor.normalize(editor, { force: true })
  expect(editor.children).toEqual([
    line('ab'),
    block('bulleted-list', block('list-item', line('c'))),
    block('quote', 'd'),
    block('figure', image),
    line(),
  ])
})

test('selected words become a link and bold', () => {
  const editor = edit([line('baca ini')])
  // Offsets 5 to 8 of "baca ini" cover the word "ini".
  const words: Range = {
    anchor: { path: [0, 0], offset: 5 },
    focus: { path: [0, 0], offset: 8 },
  }
  editor.select(words)
  TextFormattingPlugin.toggleMark(editor, 'bold')
  LinkPlugin.commands.wrapLink(editor, 'https://contoh.test')
  expect(LinkPlugin.utils.getLink(editor)?.[0].href).toBe('https://contoh.test')
  LinkPlugin.commands.unwrapLink(editor)
  expect(editor.children).toEqual([block('paragraph', 'baca ', { text: 'ini', bold: true })])
  TextFormattingPlugin.toggleMark(editor, 'bold')
  // The mark's field is removed, so both texts have equal marks again and Slate merges them into
  // one. A field set to false would keep them apart.
  expect(editor.children).toEqual([line('baca ini')])
})

test('an event reaches only the listeners of its own editor', () => {
  const [own, other] = [edit([line()]), edit([line()])]
  const listener = jest.fn()
  const stop = EventEmitterPlugin.on(own, 'saved', listener)
  EventEmitterPlugin.emit(own, 'saved', 1)
  EventEmitterPlugin.emit(own, 'closed')
  EventEmitterPlugin.emit(other, 'saved')
  stop()
  EventEmitterPlugin.emit(own, 'saved')
  // Just the first call arrives: the others have a different event name, a different editor, or
  // come after `stop`.
  expect(listener.mock.calls).toEqual([[1]])
})
