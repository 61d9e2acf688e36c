import { Node, Transforms } from 'slate'
import { type EditingElement, type EditingNode, isEditingText } from '@/document/editingNodes'
import { createStoryEditor, type StoryEditor } from './createStoryEditor'
import { applyFormat } from './formats'
import { createLinkDialogMessage, insertLink } from './links'
import { toPageValue } from './storyValue'

// Mocked, because `slate-react` needs a browser. The tested rules don't.
jest.mock('slate-react', () => ({ withReact: (editor: unknown) => editor }))

const line = (text: string, type = 'paragraph') => ({ type, children: [{ text }] })

const story: EditingElement[] = [
  line('Judul', 'heading-large'),
  line('satu'),
  { type: 'figure', children: [line('', 'image'), line('foto', 'caption')] },
  { type: 'bulleted-list', children: [line('a', 'list-item'), line('b', 'list-item')] },
  line('', 'table'),
  { type: 'quote', children: [{ text: 'x' }, line('tautan', 'link'), { text: 'y' }] },
]

const shapeOf = (node: EditingNode): string =>
  isEditingText(node) ? '' : `${node.type}(${node.children.map(shapeOf).join('')})`
const text = '\\((link\\(\\))*\\)'
const validBlock = [
  `(paragraph|quote|card)${text}`,
  `\\w+-list\\((list-item${text})+\\)`,
  `figure\\(image\\(\\)caption${text}\\)`,
].join('|')
const validStory = new RegExp(`^heading-large${text}(${validBlock})+$`)

test.each<[string, (editor: StoryEditor) => void]>([
  ['typing', editor => editor.insertText('k')],
  ['Enter', editor => editor.insertBreak()],
  ['Backspace', editor => editor.deleteBackward('character')],
  ['a list', editor => applyFormat(editor, 'numbered-list')],
  ['a link', editor => insertLink(editor, { text: 'k', href: 'https://a.example', range: null })],
])('%s over any selection leaves a story that can be saved, and can be undone', (_name, edit) => {
  const points = [...Node.texts({ type: 'story', children: toPageValue(story) })].flatMap(
    ([{ text }, path]) => [...new Set([0, text.length])].map(offset => ({ path, offset })),
  )
  for (const [index, anchor] of points.entries()) {
    for (const focus of points.slice(index)) {
      const editor = createStoryEditor({ onURLPasted() {} })
      editor.children = toPageValue(story)
      Transforms.select(editor, { anchor, focus })
      edit(editor)
      expect(editor.children.map(shapeOf).join('')).toMatch(validStory)
      editor.undo()
      expect(editor.children).toEqual(toPageValue(story))
    }
  }
})

test('the text right behind a link becomes a link of its own', () => {
  const editor = createStoryEditor({ onURLPasted() {} })
  const first = { ...line('situs', 'link'), href: 'https://a.example' }
  const children = [{ text: '' }, first, { text: 'nya' }]
  editor.children = [line('Judul', 'heading-large'), { type: 'paragraph', children }]
  // The browser can report the start of the selected text as the end of the link.
  const anchor = { path: [1, 1, 0], offset: 5 }
  Transforms.select(editor, { anchor, focus: { path: [1, 2], offset: 3 } })
  const request = createLinkDialogMessage(editor)
  expect(request).toMatchObject({ type: 'show_modal_insert_link', mode: 'add' })
  insertLink(editor, { text: 'nya', href: 'https://b.example', range: null })
  const second = { ...line('nya', 'link'), href: 'https://b.example' }
  const empty = { text: '' }
  expect(editor.children[1].children).toEqual([empty, first, empty, second, empty])
})
