/*
 * Checks pasting, the kept selection and the common keys on an editor that has the schema and
 * `withLorvantaCore`. Content is assigned directly, so it isn't normalized at the start, and there
 * is no selection until a test sets one. The key handlers are called on their own with a mock
 * `next`, which shows whether a key would reach other handlers.
 */
import { Transforms } from 'slate'
import { VOIDS } from '../ElementType'
import type { EditingElement, EditingNode } from '../editingNodes'
import { createDocumentEditor } from '../frame/createDocumentEditor'
import { withSchema } from '../frame/withSchema'
import { commonOnKeyDown } from './commonOnKeyDown'
import { onPressLeftOrRightOnInlineElement } from './onPressLeftOrRightOnInlineElement'
import { withLorvantaCore } from './withLorvantaCore'

const paragraph = (text: string): EditingElement => ({ type: 'paragraph', children: [{ text }] })
const image = (more = {}): EditingElement => ({ type: 'image', children: [{ text: '' }], ...more })
const figure = (more = {}): EditingElement => ({ type: 'figure', children: [image(more)] })

function edit(...children: EditingElement[]) {
  const schema = withSchema({ voids: VOIDS, inlines: ['link'] })
  const editor = withLorvantaCore(schema(createDocumentEditor()))
  editor.children = children
  return editor
}
/**
 * Takes the first text inside each top-level node, however deep it lies.
 */
const texts = (editor: { children: EditingNode[] }) =>
  editor.children.map(node => JSON.stringify(node).match(/"text":"([^"]*)"/)?.[1])

describe('pasting', () => {
  const paste = (fragment: string, text = '') => {
    const editor = edit(paragraph(''))
    editor.select({ path: [0, 0], offset: 0 })
    // The spy still calls the real method, so a test can check both the fragment passed on and the
    // resulting content.
    const insertFragment = jest.spyOn(editor, 'insertFragment')
    editor.insertData({
      getData: type => (type === 'text/plain' ? text : type.includes('fragment') ? fragment : ''),
    })
    return { editor, insertFragment }
  }
  // Slate puts fragments on the clipboard as URI-encoded JSON in base64. The URI encoding comes
  // first because `btoa` throws on characters above U+00FF.
  const encode = (nodes: unknown) => btoa(encodeURIComponent(JSON.stringify(nodes)))

  test('leaves out pictures that are still loading', () => {
    // The first figure is left out because of the image inside it, and the third node is a loading
    // image without a figure. The "é" shows that the URI encoding is undone.
    const nodes = [paragraph('é'), figure({ loading: true }), image({ loading: true }), figure()]
    const { insertFragment } = paste(encode(nodes))
    expect(insertFragment).toHaveBeenCalledWith([paragraph('é'), figure()])
  })

  test('inserts nothing when everything is still loading', () => {
    const { editor, insertFragment } = paste(encode([figure({ loading: true })]), 'cadangan')
    // The fragment is readable, so the plain text "cadangan" is not used, even though nothing
    // remains to insert.
    expect(insertFragment).toHaveBeenCalledWith([])
    expect(texts(editor)).toEqual([''])
  })

  // Each row fails at a later step: decoding the base64, parsing the JSON, and finding a list in
  // the result.
  test.each([
    ['is not encoded', 'é?'],
    ['is not JSON', btoa('{oops')],
    ['is not a list', encode({ a: 1 })],
  ])('inserts the plain text when the fragment %s', (_name, fragment) => {
    expect(texts(paste(fragment, 'cadangan').editor)).toEqual(['cadangan'])
  })
})

describe('the selection', () => {
  const start = { path: [0, 0], offset: 1 }

  test('is restored when the editor drops it', () => {
    const editor = edit(paragraph('satu'), paragraph('dua'))
    expect(editor.cursorOnElement).toBeNull()
    editor.select(start)
    expect(editor.cursorOnElement).toEqual([paragraph('satu'), [0]])
    editor.deselect()
    // Deselecting sets the selection to null in plain Slate. Here the last selection comes back.
    expect(editor.selection).toEqual({ anchor: start, focus: start })
    expect(editor.cursorOnElement).toEqual([paragraph('satu'), [0]])
  })

  test('is cleared when its text is removed', () => {
    const editor = edit(paragraph('satu'))
    editor.select(start)
    // No text remains that the selection could move to, so Slate clears it. Restoring it would
    // point to a path that no longer exists.
    Transforms.removeNodes(editor, { at: [0] })
    expect(editor.selection).toBeNull()
    expect(editor.cursorOnElement).toBeNull()
    // Without a selection Slate inserts into an empty document at [0].
    editor.insertNode(paragraph('baru'))
    expect(texts(editor)).toEqual(['baru'])
  })
})

describe('keys', () => {
  const press = (editor: ReturnType<typeof edit>, key: string, more = {}) => {
    const event = { key, preventDefault: jest.fn(), ...more }
    const next = jest.fn()
    commonOnKeyDown(event, editor, next)
    // Both flags are needed, because a key can be consumed without calling either function, as Alt
    // with an arrow is.
    return {
      isHandled: event.preventDefault.mock.calls.length > 0,
      isPassedOn: next.mock.calls.length > 0,
    }
  }
  const at = (path: number[], offset = 0) => ({ path, offset })

  test.each(['ArrowLeft', 'ArrowRight'])('Alt and %s collapse a selection to its end', key => {
    const editor = edit(paragraph('satu'))
    editor.select({ anchor: at([0, 0], 1), focus: at([0, 0], 3) })
    // A further modifier makes it a different shortcut, so the selection stays as it was for the
    // next press.
    expect(press(editor, key, { altKey: true, ctrlKey: true }).isPassedOn).toBe(true)
    expect(press(editor, key, { altKey: true })).toEqual({ isHandled: false, isPassedOn: false })
    expect(editor.selection?.anchor.offset).toBe(3)
    expect(editor.selection?.focus.offset).toBe(3)
    // The selection is collapsed at offset 3 now, so the same keys are passed on.
    expect(press(editor, key, { altKey: true }).isPassedOn).toBe(true)
  })

  test.each(['Backspace', 'Delete'])(
    '%s removes a selected picture, and is passed on in a text',
    key => {
      const editor = edit(paragraph('satu'), image())
      editor.select(at([0, 0]))
      expect(press(editor, key)).toEqual({ isHandled: false, isPassedOn: true })
      // The path leads to the empty text inside the image, whose closest element is void.
      editor.select(at([1, 0]))
      expect(press(editor, key)).toEqual({ isHandled: true, isPassedOn: false })
      expect(editor.children).toEqual([paragraph('satu')])
    },
  )

  test('Enter on a picture starts a line below its figure', () => {
    const editor = edit(figure(), paragraph('satu'))
    editor.select(at([0, 0, 0]))
    expect(press(editor, 'Enter')).toEqual({ isHandled: false, isPassedOn: false })
    // The new line goes below the whole figure, at [1], and not inside it next to the image.
    // "satu" moves to [2].
    expect(editor.children).toEqual([figure(), paragraph(''), paragraph('satu')])
    expect(editor.selection?.anchor.path).toEqual([1, 0])
  })

  test('an arrow at the end of a link leaves it', () => {
    const link = { type: 'link', children: [{ text: 'ini' }] }
    // Slate requires texts around an inline. They are written out because the assigned content
    // isn't normalized.
    const editor = edit({ type: 'paragraph', children: [{ text: '' }, link, { text: '' }] })
    const next = jest.fn()
    const right = { key: 'ArrowRight', preventDefault: jest.fn() }
    // Offset 2 is before the last letter of "ini", so the arrow is passed on. At offset 3, the
    // end, the caret moves to the text after the link and the count of `next` stays at 1.
    editor.select(at([0, 1, 0], 2))
    onPressLeftOrRightOnInlineElement(right, editor, next)
    expect(next).toHaveBeenCalledTimes(1)
    editor.select(at([0, 1, 0], 3))
    onPressLeftOrRightOnInlineElement(right, editor, next)
    expect(next).toHaveBeenCalledTimes(1)
    expect(editor.selection?.anchor).toEqual(at([0, 2]))
  })
})
