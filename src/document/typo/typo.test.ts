import { Editor, Transforms } from 'slate'
import type { EditingElement, EditingNode } from '../editingNodes'
import { createDocumentEditor } from '../frame/createDocumentEditor'
import { TypoDetectorPlugin } from './TypoDetectorPlugin'

const { commands, utils, decorate } = TypoDetectorPlugin
const block = (type: string, ...children: (string | EditingNode)[]): EditingElement => ({
  type,
  children: children.map(child => (typeof child === 'string' ? { text: child } : child)),
})
const item = (...children: (string | EditingNode)[]) => block('list-item', ...children)

function edit(...children: EditingElement[]) {
  const editor = createDocumentEditor()
  editor.children = children
  return editor
}

test('a list is checked as one text, and its typos get their offsets in the list itself', () => {
  const list = block('bulleted-list', item('ab'), item('cde'))
  const { texts, textOffset } = utils.getDocumentText([block('paragraph', 'x ', 'y'), list], 1)
  expect(texts).toEqual([['x y'], ['ab cde']])
  expect(textOffset).toEqual({ 1: [2, 5] })
  const typos = [0, 1, 3, 5].map(offset => ({ offset, token: '' }))
  expect(utils.offsetAdjuster(typos, textOffset, 1).map(({ offset }) => offset)).toEqual([
    0, 1, 2, 4,
  ])
  expect(utils.offsetAdjuster([{ offset: 3, token: '' }], textOffset, 0)[0].offset).toBe(3)
})

test('lists in lists are flattened', () => {
  const inner = block('numbered-list', item('b', block('bulleted-list', item('c'))))
  const { texts } = utils.getDocumentText([block('numbered-list', item('a', inner), item('d'))])
  expect(texts).toEqual([['a b c d']])
})

const bold = { text: '👍 tes', bold: true }

test.each([
  ['a word', 0, 3, 'tes', 'tes'],
  ['a word in a later text', 0, 6, ' katta', ' katta'],
  ['a word elsewhere', 0, 0, 'katta', undefined],
  ['a word across two texts', 0, 3, 'tes katta', undefined],
  ['a block that is gone', 5, 0, 'tes', undefined],
])('finds %s', (_name, index, offset, token, found) => {
  const editor = edit(block('paragraph', bold, ' katta'))
  const typos = Array.from({ length: index + 1 }, (_, at) =>
    at === index ? [{ offset, token }] : [],
  )
  const [ref] = commands.highlightTypo(editor, typos)
  expect(ref?.current ? Editor.string(editor, ref.current) : undefined).toBe(found)
})

test('a mark follows its word through edits until the word is replaced', () => {
  const editor = edit(block('paragraph', 'ini katta salah'))
  const typo = { offset: 4, token: 'katta', kind: 'ejaan' }
  const [ref] = commands.highlightTypo(editor, [[typo]])
  Transforms.insertText(editor, 'Nah, ', { at: { path: [0, 0], offset: 0 } })
  Transforms.insertText(editor, 's', { at: { path: [0, 0], offset: 14 } })
  expect(ref.current).toMatchObject({ data: typo, anchor: { offset: 9 }, focus: { offset: 14 } })

  const [decoration] = decorate({ typos: [ref] })([{ text: '' }, [0, 0]], [], editor)
  expect(decoration).toMatchObject({ typoRef: ref, anchor: { offset: 9 }, focus: { offset: 14 } })

  commands.insertSuggestion(editor, ref, 'kata')
  commands.insertSuggestion(editor, ref, 'lagi')
  expect(Editor.string(editor, [])).toBe('Nah, ini katas salah')
  expect(decorate({ typos: [ref] })([{ text: '' }, [0, 0]], [], editor)).toEqual([])
})

test('a suggestion that was applied can be marked', () => {
  const editor = edit(block('paragraph', 'ini kata'))
  const range = { anchor: { path: [0, 0], offset: 4 }, focus: { path: [0, 0], offset: 9 } }
  const ref = commands.hightlightAppliedSuggestion(editor, range, 'kata')
  expect(ref.current).toMatchObject({ applied: true, appliedToken: 'kata', focus: { offset: 8 } })
  commands.clearTypoRangeRefs(editor, [ref])
  expect(ref.current).toBeNull()
})
