import type { ApolloClient } from '@apollo/client'
import type { DocumentNode, OperationDefinitionNode } from 'graphql'
import { setString } from '@/core/data/store'
import type { CurrentUser, Draft, UpdateDraftStoryVariables } from '@/core/data/types'
import { keyValues } from '@/platform/keyValues'
import { createEditorStore, hasUnsavedWork } from '../stores/createEditorStore'
import { createDraftSaver } from './draftSaver'
import { saveBeforeClosing } from './rejectedSave'
import { findUnsavedCopy, rescueUnsavedCopies } from './unsavedCopy'

const DELAY = 13_000
const story = (text: string) => [{ type: 'heading-large', children: [{ text }] }]

/** The writer has changed the draft "7", which was deleted on another device. `slowOperation` takes 13 seconds. */
function setUp(slowOperation: string) {
  const store = createEditorStore()
  const created: string[] = []
  const refetchQueries = jest.fn(async () => {})
  async function request(sent: {
    query?: DocumentNode
    mutation?: DocumentNode
    variables: Partial<UpdateDraftStoryVariables>
  }) {
    const [operation] = (sent.mutation ?? sent.query)?.definitions ?? []
    const name = (operation as OperationDefinitionNode).name?.value
    if (name === slowOperation) await new Promise(resolve => setTimeout(resolve, DELAY))
    if (name === 'updateDraftStory') throw { graphQLErrors: [{ extensions: { code: 'NotFound' } }] }
    if (name !== 'createDraftStoryV2') return { data: { [`${name}`]: null } }
    created.push(sent.variables.draft?.title ?? '')
    return { data: { CreateDraftStoryV2: { id: `new${created.length}` } } }
  }
  const client = { query: request, mutate: request, refetchQueries } as unknown as ApolloClient
  const saver = createDraftSaver(store, client)
  const load = (id: string) => {
    const draft = { id, slug: id, title: 'Untitled', author: { id: '1' } } as Draft
    const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
    store.dispatch({ type: 'set_default_draft_state', draft, value: story('') })
    store.dispatch({ type: 'set_default_editor_state', draft, user: {} as CurrentUser, ...flags })
  }
  const type = (text: string) => {
    store.dispatch({ type: 'set_value', value: story(text) })
    saver.backUpUnsavedWork()
  }
  load('7')
  type('Kereta malam')
  return {
    store,
    created,
    refetchQueries,
    load,
    type,
    /** Resolves to whether the editor may close without a warning. */
    saveBeforeClosing: () =>
      saveBeforeClosing(store, client, saver).then(
        () => true,
        () => false,
      ),
    closeEditor() {
      saver.backUpUnsavedWork()
      if (hasUnsavedWork(store.getState())) saver.save({ isAutoSave: true }).catch(() => {})
      store.dispatch({ type: 'reset_editor_state' })
      store.dispatch({ type: 'reset_draft_state' })
    },
    openMyContent: () => rescueUnsavedCopies(client, '1'),
  }
}

beforeEach(() => {
  jest.useFakeTimers()
  setString('access_token', 'token')
})
afterEach(() => {
  jest.useRealTimers()
  for (const key of keyValues.keys()) keyValues.remove(key)
})

describe.each(['updateDraftStory', 'findStoryFeedByAuthorID', 'createDraftStoryV2'])(
  'while the writer leaves a deleted draft and %s is slow',
  slowOperation => {
    test('words typed after "Batal" are in the new draft or stay on the phone', async () => {
      const { created, type, saveBeforeClosing } = setUp(slowOperation)
      const saving = saveBeforeClosing()
      await jest.advanceTimersByTimeAsync(8000)
      type('Kereta malam terlambat')
      await jest.advanceTimersByTimeAsync(60_000)
      await saving
      const texts = [...created, findUnsavedCopy('7')?.draftData.title]
      expect(texts).toContain('Kereta malam terlambat')
    })

    test('a draft that is opened after "Keluar" keeps its text', async () => {
      const { store, created, load, type, saveBeforeClosing, closeEditor } = setUp(slowOperation)
      const saving = saveBeforeClosing()
      await jest.advanceTimersByTimeAsync(8000)
      closeEditor()
      load('8')
      type('Tulisan lain')
      await jest.advanceTimersByTimeAsync(60_000)
      await saving
      expect(created).not.toContain('Tulisan lain')
      expect(store.getState().draftData.isDirty).toBe(true)
      expect(findUnsavedCopy('8')?.draftData.title).toBe('Tulisan lain')
    })

    test('"Keluar" creates one new draft, which the open list of drafts shows', async () => {
      const { created, refetchQueries, saveBeforeClosing, closeEditor, openMyContent } =
        setUp(slowOperation)
      const saving = saveBeforeClosing()
      await jest.advanceTimersByTimeAsync(8000)
      closeEditor()
      const rescue = openMyContent()
      await jest.advanceTimersByTimeAsync(60_000)
      await saving
      // "Konten Saya" refetches its list if it has created the draft itself.
      expect((await rescue) || refetchQueries.mock.calls.length > 0).toBe(true)
      expect(created).toEqual(['Kereta malam'])
      // The next visit to "Konten Saya" would create another draft from a copy.
      expect(findUnsavedCopy('7')).toBeNull()
    })

    test('a second "Ya" after "Batal" succeeds and creates no second draft', async () => {
      const { created, saveBeforeClosing } = setUp(slowOperation)
      const saving = saveBeforeClosing()
      await jest.advanceTimersByTimeAsync(8000)
      const next = saveBeforeClosing()
      await jest.advanceTimersByTimeAsync(120_000)
      expect(await Promise.all([saving, next])).toEqual([true, true])
      expect(created).toEqual(['Kereta malam'])
    })
  },
)
