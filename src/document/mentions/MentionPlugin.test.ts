/*
 * Runs the mention plugin on a real editor with a single paragraph. `edit` places the caret from a
 * marker in the text, and the tests then follow a mention from detecting the typed name, through
 * decorating it and choosing a suggestion by key, to the inserted element.
 */
import { ElementType, RangeType } from '../ElementType'
import { createDocumentEditor } from '../frame/createDocumentEditor'
import { withSchema } from '../frame/withSchema'
import { MentionPlugin } from './MentionPlugin'

const { checkMentioningStatus } = MentionPlugin.utils
const budi = { id: '42', name: 'Budi', username: 'budi' }
const ayu = { id: '7', name: 'Ayu', username: 'ayu' }

/** "|" is the caret. */
function edit(text: string) {
  // Without this schema, Slate would treat a mention as a block instead of a part of the line.
  const editor = withSchema({ inlines: [ElementType.COMMENT_MENTION] })(createDocumentEditor())
  editor.children = [{ type: 'paragraph', children: [{ text: text.replace('|', '') }] }]
  editor.select({ path: [0, 0], offset: text.indexOf('|') })
  return editor
}

// Just the text before the caret matters, the last "@" wins, and white space ends the name. A lone
// "@" gives an empty name, which differs from undefined.
test.each([
  ['halo @|', ''],
  ['@bu|di', 'bu'],
  ['halo (@budi_s-2|', 'budi_s-2'],
  ['@ayu@bu|', 'bu'],
  ['halo|', undefined],
  ['halo @budi |', undefined],
])('in %j the typed name is %j', (text, mentionTo) => {
  expect(checkMentioningStatus(edit(text)).mentionTo).toBe(mentionTo)
})

test('a selected text does not count as a mention that is being typed', () => {
  const editor = edit('@budi|')
  editor.select({ anchor: { path: [0, 0], offset: 0 }, focus: { path: [0, 0], offset: 5 } })
  expect(checkMentioningStatus(editor)).toEqual({ isMentioning: false })
})

test('a mention replaces the typed name, and typing goes on behind it', () => {
  const editor = edit('halo @bu| ya')
  MentionPlugin.commands.insertMention(budi)(editor)
  // The "!" shows where the caret is: in the text behind the mention, before " ya", and not inside
  // "Budi".
  editor.insertText('!')
  expect(editor.children).toEqual([
    {
      type: 'paragraph',
      children: [
        { text: 'halo ' },
        { type: ElementType.COMMENT_MENTION, ...budi, children: [{ text: 'Budi' }] },
        { text: '! ya' },
      ],
    },
  ])
})

test('the name that is being typed is decorated', () => {
  const editor = edit('halo @bu|')
  // The paragraph itself gets no range; only texts do.
  const decorated = MentionPlugin.decorate([editor.children[0], [0]], [], editor)
  expect(decorated).toEqual([])
  const text = { text: 'halo @bu' }
  expect(MentionPlugin.decorate([text, [0, 0]], [], editor)).toEqual([
    {
      type: RangeType.COMMENT_MENTIONING,
      anchor: { path: [0, 0], offset: 5 },
      focus: { path: [0, 0], offset: 8 },
      mentionAnchorPath: [0, 0],
      mentionTo: '@bu',
    },
  ])
})

// The last column lists the indexes that are set. The selection stops at both ends instead of
// wrapping around, and Enter resets it to 0 after inserting.
test.each([
  ['ArrowUp', 0, 2, []],
  ['ArrowUp', 1, 2, [0]],
  ['ArrowDown', 0, 2, [1]],
  ['ArrowDown', 1, 2, []],
  ['ArrowDown', 0, 0, []],
  ['Enter', 1, 2, [0]],
  ['Enter', 0, 0, []],
])('%s at suggestion %i of %i', (key, suggestionIndex, count, changes) => {
  const editor = edit('@|')
  const setSuggestedIndex = jest.fn()
  const event = { key, preventDefault: jest.fn() }
  const next = jest.fn()
  const suggestedUser = [budi, ayu].slice(0, count)
  const state = { suggestionIndex, setSuggestedIndex, suggestedUser }
  MentionPlugin.onKeyDown(state)(event, editor, next)
  expect(setSuggestedIndex.mock.calls.flat()).toEqual(changes)
  // The key is held back even if there is no suggestion to move to or insert.
  expect(event.preventDefault).toHaveBeenCalled()
  expect(next).not.toHaveBeenCalled()
  // The rows that insert something have index 1, which is Ayu.
  const isInserted = JSON.stringify(editor.children).includes(ayu.name)
  expect(isInserted).toBe(key === 'Enter' && count > 0)
})

test('keys are passed on while no mention is being typed', () => {
  const next = jest.fn()
  const state = { suggestionIndex: 0, setSuggestedIndex: jest.fn(), suggestedUser: [budi] }
  MentionPlugin.onKeyDown(state)({ key: 'Enter', preventDefault() {} }, edit('halo|'), next)
  expect(next).toHaveBeenCalled()
})
