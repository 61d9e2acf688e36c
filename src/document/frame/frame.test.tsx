import { render, screen } from '@testing-library/react-native'
import { StyleSheet, View } from 'react-native'
import { Editor } from 'slate'
import { getEditingText } from '../editingForm'
import { composeDecorate, composeNormalizer, composeOnKeyDown } from './composeHandlers'
import { composeRenderElement } from './composeRenderers'
import { createDocumentEditor } from './createDocumentEditor'
import type { DecorateHandler, KeyHandler, Normalizer } from './types'
import { chunk } from './utils'
import { withSchema } from './withSchema'

const press = { key: 'a', preventDefault() {} }

test('a key goes from handler to handler until one keeps it', () => {
  const seen: string[] = []
  const handler =
    (name: string, isLast = false): KeyHandler =>
    (_event, _editor, next) => {
      seen.push(name)
      return isLast ? name : next()
    }
  const editor = createDocumentEditor()
  expect(composeOnKeyDown(handler('a'), handler('b', true), handler('c'))(editor)(press)).toBe('b')
  expect(seen).toEqual(['a', 'b'])
  expect(composeOnKeyDown(handler('d'))(editor)(press)).toBeUndefined()
  expect(composeOnKeyDown()(editor)(press)).toBeUndefined()
})

test('decorations are handed on and never shared between calls', () => {
  const point = { path: [0], offset: 0 }
  const add: DecorateHandler = (_entry, ranges, _editor, next) => {
    const all = [...ranges, { anchor: point, focus: point, type: `${ranges.length}` }]
    return next ? next(all) : all
  }
  const editor = createDocumentEditor()
  const decorate = composeDecorate(add, add)(editor)
  for (let call = 0; call < 2; call++) {
    expect(decorate([editor, []]).map(({ type }) => type)).toEqual(['0', '1'])
  }
  expect(composeDecorate()(editor)([editor, []])).toEqual([])
})

test('a schema adds to what the editor knows, and its normaliser comes first', () => {
  const normalized: string[] = []
  const note =
    (name: string): Normalizer =>
    (_entry, _editor, next) => {
      normalized.push(name)
      next()
    }
  const editor = withSchema({ inlines: ['link'], voids: ['image'] })(
    withSchema({ inlines: ['typo'], normalizer: composeNormalizer(note('a'), note('b')) })(
      createDocumentEditor(),
    ),
  )
  const isInline = (type: string) => editor.isInline({ type, children: [] })
  expect(['link', 'typo', 'paragraph'].map(isInline)).toEqual([true, true, false])
  expect(editor.isVoid({ type: 'image', children: [] })).toBe(true)
  editor.children = [{ type: 'paragraph', children: [{ text: 'a' }, { text: 'b' }] }]
  Editor.normalize(editor, { force: true })
  expect(normalized.slice(0, 2)).toEqual(['a', 'b'])
  expect(editor.children).toEqual([{ type: 'paragraph', children: [{ text: 'ab' }] }])
})

test('a renderer changes properties for the ones after it', () => {
  const draw = composeRenderElement(
    (props, next) => (props.element.type === 'secret' ? null : next({ style: { opacity: 0.5 } })),
    (props, next) => next({ style: [props.style, { margin: 1 }] }),
  )
  const props = { attributes: { testID: 'drawn' }, style: { opacity: 1 } }
  const paragraph = { type: 'paragraph', children: [] }
  render(<View>{draw({ ...props, element: paragraph })}</View>)
  expect(StyleSheet.flatten(screen.getByTestId('drawn').props.style)).toEqual({
    opacity: 0.5,
    margin: 1,
  })
  expect(draw({ ...props, element: { ...paragraph, type: 'secret' } })).toBeNull()
})

test('pasted text keeps its lines', () => {
  const editor = createDocumentEditor()
  editor.children = [{ type: 'paragraph', children: [{ text: 'x' }] }]
  editor.select({ path: [0, 0], offset: 1 })
  editor.insertData({ getData: type => (type === 'text/plain' ? 'a\r\nb' : '') })
  expect(editor.children.map(getEditingText)).toEqual(['xa', 'b'])
})

test('the last group of a list may be shorter', () => {
  expect(chunk([1, 2, 3], 2)).toEqual([[1, 2], [3]])
  expect(chunk([], 0)).toEqual([])
})
