import { createEditorStore } from '../stores/createEditorStore'
import { handlePageMessage } from './handlePageMessage'
import { setEditorWebView } from './postMessage'

function setUp() {
  const host = { store: createEditorStore(), onToolbarStatus: jest.fn(), onContinue: jest.fn() }
  const posted: { type: string }[] = []
  const removePage = setEditorWebView({ postMessage: text => posted.push(JSON.parse(text)) })
  return {
    store: host.store,
    posted,
    removePage,
    receive: (text: string) => handlePageMessage(text, host),
  }
}

test('a new page gets its messages in a fixed order, even if the previous page unmounts after it has mounted', () => {
  const earlier = setUp()
  const { receive, posted } = setUp()
  earlier.removePage()
  receive('{"type":"editor_mounted"}')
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
])('the message %s changes nothing', text => {
  const { receive, store } = setUp()
  const before = store.getState()
  receive(text)
  expect(store.getState()).toBe(before)
})
