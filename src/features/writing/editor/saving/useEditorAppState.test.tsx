import { renderHook } from '@testing-library/react-native'
import { getString } from '@/core/data/store'
import type { CurrentUser, Draft } from '@/core/data/types'
import { createEditorStore } from '../stores/createEditorStore'
import { StoryEditorContext } from '../stores/StoryEditorContext'
import { useEditorAppState } from './useEditorAppState'

jest.mock('@apollo/client/react', () => ({ useApolloClient: () => ({}) }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('text that is typed without a pause is stored on the phone within seconds', async () => {
  const store = createEditorStore()
  const draft = { id: '7' } as Draft
  const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
  store.dispatch({ type: 'set_default_draft_state', draft, value: [] })
  store.dispatch({ type: 'set_default_editor_state', draft, user: {} as CurrentUser, ...flags })
  await renderHook(() => useEditorAppState(), {
    wrapper: ({ children }) => <StoryEditorContext value={store}>{children}</StoryEditorContext>,
  })
  for (let second = 0; second < 10; second += 1) {
    const text = `Kata ke-${second}`
    store.dispatch({ type: 'set_value', value: [{ type: 'heading-large', children: [{ text }] }] })
    jest.advanceTimersByTime(1000)
  }
  expect(getString('unsaved-draft:7')).toMatch(/Kata ke-[789]/)
})
