import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { setString } from '@/core/data/store'
import type { Channel, CurrentUser, Draft, UpdateDraftStoryVariables } from '@/core/data/types'
import { AlertContext } from '@/shell/alerts/first'
import { emptyAlert } from '@/shell/alerts/useBanner'
import { mockClient } from '@/testing/mockClient'
import { createEditorStore } from '../editor/stores/createEditorStore'
import { StoryEditorContext } from '../editor/stores/StoryEditorContext'
import { usePublishStory } from './usePublishStory'

let mockRoutes: string[] = []
const mockOpenStory = jest.fn()
jest.mock('../editor/leaveEditor', () => ({
  routeNames: () => mockRoutes,
  openPublishedStory: () => mockOpenStory(),
}))

const draft = {
  id: '7',
  slug: 'peron-7',
  title: 'Catatan dari Peron',
  author: { id: '1' },
  channel: { id: '5' },
  leadText: 'Kereta terlambat memberi saya waktu untuk menulis semua ini.',
  document: { id: 'd7', document: '' },
} as Draft

// After a failed request `settleAfterLateSaves` waits 45 seconds. With a real timer the test process would stay alive
// until then.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }))
afterEach(() => jest.useRealTimers())

async function renderPublishing(respond: (variables: Record<string, unknown>) => Error) {
  setString('access_token', 'token')
  mockRoutes = ['Tab', 'StoryEditor']
  const story = {
    resource: 'story',
    actionAbilities: [{ action: 'publish_own_story', isAllowed: true }],
  }
  const server: { draft: Draft; story?: object } = { draft }
  const { client, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    findCurrentUserResourceAbilities: { FindCurrentUserResourceAbilities: [story] },
    findDraftByID: () => ({ FindDraftByID: server.draft }),
    publishDraftToStory: respond,
    findStoryFeedByAuthorID: { FindStoryFeedByAuthorID: null },
    findStoryBySlug: () => ({ FindStoryBySlug: server.story ?? null }),
  })
  const store = createEditorStore()
  const value = [{ type: 'heading-large', children: [{ text: draft.title ?? '' }] }]
  const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
  store.dispatch({ type: 'set_default_draft_state', draft, value })
  store.dispatch({ type: 'set_default_editor_state', draft, user: {} as CurrentUser, ...flags })
  const triggerAlert = jest.fn()
  const { result } = renderHook(() => usePublishStory(), {
    wrapper: ({ children }) => (
      <ApolloProvider client={client}>
        <AlertContext value={{ ...emptyAlert, triggerAlert }}>
          <StoryEditorContext value={store}>{children}</StoryEditorContext>
        </AlertContext>
      </ApolloProvider>
    ),
  })
  await waitFor(() => expect(result.current[1].publishWord).toBe('PUBLISH'))
  const publish = () => act(async () => result.current[0]())
  const attempts = () => sent.filter(({ name }) => name === 'publishDraftToStory').length
  return { store, server, triggerAlert, publish, attempts }
}

test.each([
  ['in the editor’s dialog', ['Tab', 'StoryEditor'], 'Mutation Error', 0],
  // The editor is closing: its route is gone, but the store has the draft until the animation ends.
  ['in a banner while the editor closes', ['Tab'], undefined, 1],
])('the error of a failed publication is shown %s', async (_place, routes, modal, banners) => {
  const { store, triggerAlert, publish } = await renderPublishing(() => {
    mockRoutes = routes
    return new Error('Server sedang penuh')
  })
  await publish()
  await waitFor(() => expect(mockRoutes).toBe(routes))
  await waitFor(() => {
    expect(store.getState().editorState.modal?.type).toBe(modal)
    expect(triggerAlert).toHaveBeenCalledTimes(banners)
  })
})

test('a second publication is sent although the failed first one has saved its text in the draft', async () => {
  const { store, server, publish, attempts } = await renderPublishing(variables => {
    const { content } = variables.draft as UpdateDraftStoryVariables['draft']
    server.draft = { ...draft, document: { ...draft.document, document: content } } as Draft
    return new Error('Server sedang penuh')
  })
  for (const count of [1, 2]) {
    await publish()
    await waitFor(() => expect(store.getState().editorState.loading).toBe(false))
    expect(attempts()).toBe(count)
  }
  expect(store.getState().editorState.shouldRefreshEditor).toBe(false)
})

test('after a lost response, a retry with another channel isn’t reported as successful', async () => {
  const notFound = Object.assign(new Error('NotFound: draft not found'), { graphQLErrors: [] })
  const { store, server, publish } = await renderPublishing(variables => {
    const { content, leadText, channelID } = variables.draft as UpdateDraftStoryVariables['draft']
    const contentPublish = { id: 'd7', document: content }
    server.story ??= { id: '7', leadText, contentPublish, channel: { id: channelID } }
    return notFound
  })
  const channel = { id: '6' } as Channel
  await publish()
  await waitFor(() => expect(mockOpenStory).toHaveBeenCalledTimes(1))
  act(() => {
    store.dispatch({ type: 'editor_is_done_publishing' })
    store.dispatch({ type: 'set_channel', channel })
  })
  await publish()
  await waitFor(() => expect(store.getState().editorState.modal?.type).toBe('Mutation Error'))
  expect(mockOpenStory).toHaveBeenCalledTimes(1)
})
