import { renderHook } from '@testing-library/react-native'
import { getString } from '@/core/data/store'
import type { CurrentUser, Draft } from '@/core/data/types'
import { createEditorStore } from '../stores/createEditorStore'
import { StoryEditorContext } from '../stores/StoryEditorContext'
import { useEditorAppState } from './useEditorAppState'

jest.mock('@apollo/client/react', () => ({ useApolloClient: () => ({}) }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const story = (text: string) => [{ type: 'heading-large', children: [{ text }] }]

async function renderEditor() {
  const store = createEditorStore()
  const draft = { id: '7', author: { id: 'u1' } } as Draft
  const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
  store.dispatch({ type: 'set_default_draft_state', draft, value: [] })
  store.dispatch({ type: 'set_default_editor_state', draft, user: {} as CurrentUser, ...flags })
  await renderHook(() => useEditorAppState(), {
    wrapper: ({ children }) => <StoryEditorContext value={store}>{children}</StoryEditorContext>,
  })
  return store
}

test('text that is typed without a pause is stored on the phone within seconds', async () => {
  const store = await renderEditor()
  for (let second = 0; second < 10; second += 1) {
    store.dispatch({ type: 'set_value', value: story(`Kata ke-${second}`) })
    jest.advanceTimersByTime(1000)
  }
  expect(getString('unsaved-draft:7')).toMatch(/Kata ke-[789]/)
})

test('a failed save is sent again once its status was cleared and 3 more seconds have passed', async () => {
  const store = await renderEditor()
  store.dispatch({ type: 'set_value', value: story('Catatan dari Peron') })
  let seconds = ''
  while (seconds.length < 12) {
    await jest.advanceTimersByTimeAsync(1000)
    seconds += store.getState().editorState.saveStatus === 'FAILED' ? 'F' : '-'
  }
  expect(seconds).toBe('--FFF---FFF-')
})
