import { createEditorStore } from '../stores/createEditorStore'
import { handlePageMessage } from './handlePageMessage'
import { setEditorWebView } from './postMessage'

function setUp() {
  const host = { store: createEditorStore(), onToolbarStatus: jest.fn(), onContinue: jest.fn() }
  const posted: { type: string }[] = []
  const takeOut = setEditorWebView({ postMessage: text => posted.push(JSON.parse(text)) })
  return {
    store: host.store,
    posted,
    takeOut,
    hear: (text: string) => handlePageMessage(text, host),
  }
}

test('a new page gets its state in order, also when the page before it goes later', () => {
  const earlier = setUp()
  const { hear, posted } = setUp()
  earlier.takeOut()
  hear('{"type":"editor_mounted"}')
  expect(posted).toMatchObject([
    { type: 'set_editor_value' },
    { type: 'disable_editor', disabled: true },
    { type: 'set_editor_add_ons' },
    { type: 'set_cover_id' },
  ])
})

test.each([
  'not JSON',
  'null',
  '{"type":"set_clean"}',
  '{"type":"delete_add_on"}',
  '{"type":"delete_add_on","addOn":{}}',
  '{"type":"update_editor_value","value":7}',
])('%s changes nothing', text => {
  const { hear, store } = setUp()
  const before = store.getState()
  hear(text)
  expect(store.getState()).toBe(before)
})
