import type { ApolloClient } from '@apollo/client'
import { waitFor } from '@testing-library/react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { getString } from '@/core/data/store'
import type { Channel, CurrentUser, Draft, UpdateDraftStoryVariables } from '@/core/data/types'
import { appState } from '@/platform/appState'
import { getDraftUpdate } from '../rules/draftInputs'
import { createEditorStore } from '../stores/createEditorStore'
import { createDraftSaver } from './draftSaver'
import { recoverUnsavedCopy } from './unsavedCopy'

const story = (text: string) => [{ type: 'heading-large', children: [{ text }] }]

function setUp(refusal?: object) {
  const store = createEditorStore()
  const requests: (UpdateDraftStoryVariables['draft'] & { answer: (saved: boolean) => void })[] = []
  const server = { document: '' }
  const query = async () => ({
    data: { FindDraftBySlug: { document: { document: server.document }, leadText: '' } },
  })
  const mutate = ({ variables: { draft } }: { variables: UpdateDraftStoryVariables }) =>
    new Promise((resolve, reject) => {
      if (refusal) return reject(refusal)
      const answer = (saved: boolean) =>
        resolve({ data: { UpdateDraftStory: saved ? draft : null } })
      requests.push({ ...draft, answer })
    })
  const load = (id: string, document = '') => {
    const draft = { id, title: 'Untitled', author: { id: '1' }, document: { document } } as Draft
    const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
    store.dispatch({ type: 'reset_editor_state' })
    store.dispatch({ type: 'set_default_draft_state', draft, value: story('') })
    store.dispatch({ type: 'set_default_editor_state', draft, user: {} as CurrentUser, ...flags })
  }
  load('7')
  return {
    ...createDraftSaver(store, {
      mutate,
      query,
      cache: { updateQuery() {}, modify() {} },
    } as unknown as ApolloClient),
    store,
    requests,
    server,
    load,
    type: (text: string) => store.dispatch({ type: 'set_value', value: story(text) }),
    sent: (count: number) => waitFor(() => expect(requests).toHaveLength(count)),
  }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('saves go one at a time, and what is typed during one stays unsaved until the next', async () => {
  const { save, type, sent, requests, store } = setUp()
  type('Pertama')
  const first = save()
  await sent(1)
  const second = save()
  type('Pertama dan kedua')
  await jest.advanceTimersByTimeAsync(100)
  expect(requests).toHaveLength(1)

  requests[0].answer(true)
  await first
  expect(store.getState().draftData.isDirty).toBe(true)
  await sent(2)
  requests[1].answer(true)
  await second
  expect(requests[1].title).toBe('Pertama dan kedua')
  expect(store.getState().draftData.isDirty).toBe(false)
})

test('a reply without the draft is a failure, which the header shows for a while', async () => {
  const { save, type, sent, requests, store } = setUp()
  type('Pertama')
  const saving = save()
  await sent(1)
  requests[0].answer(false)
  await expect(saving).rejects.toThrow('Story not found')
  expect(store.getState()).toMatchObject({
    draftData: { isDirty: true },
    editorState: { saveStatus: 'FAILED' },
  })
  jest.advanceTimersByTime(3000)
  expect(store.getState().editorState.saveStatus).toBeNull()
})

test('only the words of others, not those of a save without a reply, make the draft outdated', async () => {
  const { save, refreshIfOutdated, type, sent, requests, server, store } = setUp()
  type('Pertama')
  const saving = save()
  await sent(1)
  requests[0].answer(false)
  await expect(saving).rejects.toThrow()
  type('Pertama dan kedua')

  server.document = requests[0].content ?? ''
  await refreshIfOutdated()
  expect(store.getState().editorState.shouldRefreshEditor).toBe(false)

  server.document = 'Dari laptop'
  await refreshIfOutdated()
  expect(store.getState().editorState.shouldRefreshEditor).toBe(true)
  expect(getString('unsaved-draft:7')).toContain('Pertama dan kedua')
  await expect(save()).rejects.toThrow()
  expect(requests).toHaveLength(1)
})

test('a waiting save is dropped when another editor has taken the draft meanwhile', async () => {
  const { save, sent, requests, store } = setUp()
  void save()
  await sent(1)
  const waiting = save()
  store.dispatch({ type: 'EditorStatusAction', eventType: 'room has owner', data: {} })
  requests[0].answer(true)
  await expect(waiting).rejects.toThrow()
  expect(requests).toHaveLength(1)
})

test('the last save of a closed draft sends its own text and leaves the next draft alone', async () => {
  const { save, type, load, sent, requests, store } = setUp()
  type('Kata terakhir')
  const saving = save()
  load('8')
  type('Tulisan lain')
  await sent(1)
  requests[0].answer(true)
  await saving
  expect(requests[0]).toMatchObject({ id: '7', title: 'Kata terakhir' })
  expect(store.getState()).toMatchObject({
    draftData: { isDirty: true },
    editorState: { saveStatus: null },
  })
})

test('after the session has ended the autosave opens the login once, a save by hand each time', async () => {
  const requireLogin = jest.spyOn(AuthHelper, 'requireLogin').mockImplementation(() => {})
  jest.spyOn(appState, 'current').mockReturnValue('active')
  const { save } = setUp({ graphQLErrors: [{ extensions: { code: 'Unauthenticated' } }] })
  const asked = []
  for (const isAutoSave of [true, true, false]) {
    await save({ isAutoSave }).catch(() => {})
    asked.push(requireLogin.mock.calls.length)
  }
  expect(asked).toEqual([1, 1, 2])
})

test('a channel that was chosen without a connection comes back, though the words are the same', async () => {
  const { store, keepUnsaved, load } = setUp()
  const { draftData, editorState } = store.getState()
  const words = getDraftUpdate(draftData, editorState.draft as Draft).content ?? ''
  load('7', words)
  store.dispatch({ type: 'set_channel', channel: { id: '5' } as Channel })
  keepUnsaved()
  load('7', words)
  await recoverUnsavedCopy(store, {} as ApolloClient)
  expect(store.getState().draftData).toMatchObject({ channel: { id: '5' }, isDirty: true })
})
