/*
 * Checks the functions that build an editor and its handlers from small parts. Key handlers,
 * decorators, normalizers and renderers are each composed into a chain in which `next` leads to
 * the following part, and the tests record what reaches each of them. The remaining tests cover
 * pasting into a new editor and `chunk`.
 */
import { render, screen } from '@testing-library/react-native'
import { StyleSheet, View } from 'react-native'
import { Editor } from 'slate'
import { getEditingText } from '../editingNodes'
import { composeDecorate, composeNormalizer, composeOnKeyDown } from './composeHandlers'
import { composeRenderElement } from './composeRenderers'
import { createDocumentEditor } from './createDocumentEditor'
import type { DecorateHandler, KeyHandler, Normalizer } from './types'
import { chunk } from './utils'
import { withSchema } from './withSchema'

const press = { key: 'a', preventDefault() {} }

test('a key event is passed on until a handler does not call next', () => {
  const seen: string[] = []
  const handler =
    (name: string, isLast = false): KeyHandler =>
    (_event, _editor, next) => {
      seen.push(name)
      return isLast ? name : next()
    }
  const editor = createDocumentEditor()
  // "b" returns without calling `next`, so "c" doesn't run, and the result of "b" travels back
  // through "a" to the caller.
  expect(composeOnKeyDown(handler('a'), handler('b', true), handler('c'))(editor)(press)).toBe('b')
  expect(seen).toEqual(['a', 'b'])
  // Behind the last handler, `next` returns undefined.
  expect(composeOnKeyDown(handler('d'))(editor)(press)).toBeUndefined()
  expect(composeOnKeyDown()(editor)(press)).toBeUndefined()
})

test('each decorator gets the ranges of the previous one, and none of an earlier call', () => {
  const point = { path: [0], offset: 0 }
  const add: DecorateHandler = (_entry, ranges, _editor, next) => {
    // The type is the number of ranges received, so the first decorator adds "0" and the second
    // "1".
    const all = [...ranges, { anchor: point, focus: point, type: `${ranges.length}` }]
    return next ? next(all) : all
  }
  const editor = createDocumentEditor()
  const decorate = composeDecorate(add, add)(editor)
  // If ranges were kept between calls, the second round would go on with "2" and "3".
  for (let call = 0; call < 2; call++) {
    expect(decorate([editor, []]).map(({ type }) => type)).toEqual(['0', '1'])
  }
  expect(composeDecorate()(editor)([editor, []])).toEqual([])
})

test('schemas add up, and their normalizers run before that of the editor', () => {
  const normalized: string[] = []
  const note =
    (name: string): Normalizer =>
    (_entry, _editor, next) => {
      normalized.push(name)
      next()
    }
  // The inner schema is applied first. "link" is found by the outer one, "typo" is handed down to
  // the inner one, and "paragraph" reaches the editor's own `isInline`.
  const editor = withSchema({ inlines: ['link'], voids: ['image'] })(
    withSchema({ inlines: ['typo'], normalizer: composeNormalizer(note('a'), note('b')) })(
      createDocumentEditor(),
    ),
  )
  const isInline = (type: string) => editor.isInline({ type, children: [] })
  expect(['link', 'typo', 'paragraph'].map(isInline)).toEqual([true, true, false])
  expect(editor.isVoid({ type: 'image', children: [] })).toBe(true)
  editor.children = [{ type: 'paragraph', children: [{ text: 'a' }, { text: 'b' }] }]
  // The children were assigned directly, not through an operation, so Slate has no changed nodes
  // on record. `force` makes it visit all of them.
  Editor.normalize(editor, { force: true })
  // The normalizers run again for each visited node, so just the first two calls are compared.
  expect(normalized.slice(0, 2)).toEqual(['a', 'b'])
  // Slate itself joins adjacent texts with equal marks. The joined "ab" shows that `next` reached
  // the editor's own normalizer.
  expect(editor.children).toEqual([{ type: 'paragraph', children: [{ text: 'ab' }] }])
})

test('a renderer changes the props for the following ones', () => {
  // `next` gets only the changed props. The element and its attributes must still arrive, or the
  // test ID wouldn't be found below.
  const renderElement = composeRenderElement(
    (props, next) => (props.element.type === 'secret' ? null : next({ style: { opacity: 0.5 } })),
    (props, next) => next({ style: [props.style, { margin: 1 }] }),
  )
  const props = { attributes: { testID: 'element' }, style: { opacity: 1 } }
  const paragraph = { type: 'paragraph', children: [] }
  render(<View>{renderElement({ ...props, element: paragraph })}</View>)
  // The opacity of 0.5 has replaced the original 1, and the second renderer has put its margin
  // behind it in an array.
  expect(StyleSheet.flatten(screen.getByTestId('element').props.style)).toEqual({
    opacity: 0.5,
    margin: 1,
  })
  expect(renderElement({ ...props, element: { ...paragraph, type: 'secret' } })).toBeNull()
})

test('pasted text keeps its line breaks', () => {
  const editor = createDocumentEditor()
  editor.children = [{ type: 'paragraph', children: [{ text: 'x' }] }]
  editor.select({ path: [0, 0], offset: 1 })
  // The caret is behind "x", so the first line joins that paragraph and the second becomes a new
  // one. The "\r" must not remain in either.
  editor.insertData({ getData: type => (type === 'text/plain' ? 'a\r\nb' : '') })
  expect(editor.children.map(getEditingText)).toEqual(['xa', 'b'])
})

test('chunk puts the rest into a shorter last group', () => {
  expect(chunk([1, 2, 3], 2)).toEqual([[1, 2], [3]])
  // 0 / 0 is NaN, which `Array.from` takes as a length of 0, so even a size of 0 gives no groups
  // here.
  expect(chunk([], 0)).toEqual([])
})
