import { AuthHelper } from '@/core/data/AuthHelper'
import { setMap } from '@/core/data/store'
import type { CreateDraftStoryV2Variables } from '@/core/data/types'
import { keyValues } from '@/platform/keyValues'
import { mockClient } from '@/testing/mockClient'
import { getDraftUpdate } from '../rules/draftInputs'
import { createEditorStore } from '../stores/createEditorStore'
import { rescueUnsavedCopies } from './unsavedCopy'

test('if only the response to creating a draft was lost, the next try creates no second draft', async () => {
  const { draftData } = createEditorStore().getState()
  const value = [{ type: 'heading-large', children: [{ text: 'Dari ponsel' }] }]
  const data = { ...draftData, id: '7', author: { id: 'u1' }, value }
  const input = getDraftUpdate(data as never, { title: 'Untitled' } as never)
  setMap('unsaved-draft:7:1', { draftData: data, changes: ['value'], input })

  const drafts = [{ id: '8', title: 'Dari ponsel', leadText: '', document: { document: 'Lain' } }]
  const { client, sent } = mockClient({
    findAllCurrentUserDraftStoriesV2: () => ({
      FindAllCurrentUserDraftStoriesV2: { edges: drafts },
    }),
    findDraftByID: ({ id }) => ({ FindDraftByID: drafts.find(draft => draft.id === id) }),
    createDraftStoryV2(variables) {
      const { draft } = variables as unknown as CreateDraftStoryV2Variables
      const { title = '', leadText = '', content = '' } = draft
      drafts.push({ id: '9', title, leadText, document: { document: content } } as never)
      return new Error('The response was lost')
    },
  })
  await expect(rescueUnsavedCopies(client, 'u1')).rejects.toThrow('lost')
  expect(await rescueUnsavedCopies(client, 'u1')).toBe(true)
  expect(drafts.map(({ id }) => id)).toEqual(['8', '9'])
  expect(await rescueUnsavedCopies(client, 'u1')).toBe(false)
  expect(sent.filter(({ name }) => name === 'createDraftStoryV2')).toHaveLength(1)
})

test('the query whether a draft was deleted fails without a session, and isn’t sent again after a login', async () => {
  const { draftData } = createEditorStore().getState()
  const data = { ...draftData, id: '7', author: { id: 'u1' } }
  setMap('unsaved-draft:7', { draftData: data, changes: ['value'], slug: 'peron' })
  AuthHelper.readerID = 'u1'
  const { client, sent } = mockClient({
    findDraftByID: { FindDraftByID: null },
    findStoryFeedByAuthorID: new Error('Unauthenticated'),
  })
  await expect(rescueUnsavedCopies(client, 'u1')).rejects.toThrow()
  expect(sent[0].context).toMatchObject({ isPartOfMutation: true, readerID: 'u1' })
  expect(sent.map(({ context }) => context)).toEqual(
    sent.map(() => expect.objectContaining({ isPartOfMutation: true })),
  )
})

test('a draft isn’t created for another user who logs in during the queries before it', async () => {
  const { draftData } = createEditorStore().getState()
  const data = { ...draftData, id: '7', author: { id: 'u1' } }
  const input = getDraftUpdate(data as never, { title: 'Untitled' } as never)
  setMap('unsaved-draft:7:1', { draftData: data, changes: ['value'], input })
  AuthHelper.readerID = 'u1'
  const { client, sent } = mockClient({
    findAllCurrentUserDraftStoriesV2() {
      AuthHelper.readerID = 'u2'
      return new Error('Another user has logged in')
    },
  })
  await expect(rescueUnsavedCopies(client, 'u1')).rejects.toThrow()
  // `readerLink` rejects it because of this id.
  expect(sent.at(-1)).toMatchObject({ name: 'createDraftStoryV2', context: { readerID: 'u1' } })
})

test.each([
  ['removed an hour later if its draft was published', 61, ['A'], null, false],
  ['kept if the draft can be opened again', 61, ['A'], { id: '8' }, true],
  ['kept while an older save can still arrive', 1, ['A'], null, true],
  ['kept if a later save has failed', 61, ['A', 'B'], null, true],
])('the copy of a saved text is %s', async (_name, minutes, ownWords, FindDraftByID, isKept) => {
  const { draftData } = createEditorStore().getState()
  const data = { ...draftData, id: '8', author: { id: 'u3' } }
  const savedAt = new Date(Date.now() - minutes * 60_000).toISOString()
  setMap('unsaved-draft:8', { draftData: data, changes: [], ownWords, savedAt })
  const { client } = mockClient({ findDraftByID: { FindDraftByID } })
  expect(await rescueUnsavedCopies(client, 'u3')).toBe(false)
  expect(keyValues.keys().includes('unsaved-draft:8')).toBe(isKept)
})
