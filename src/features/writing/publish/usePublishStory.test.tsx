import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { setString } from '@/core/data/store'
import type { CurrentUser, Draft } from '@/core/data/types'
import { AlertContext } from '@/shell/alerts/first'
import { quietAlert } from '@/shell/alerts/useBanner'
import { answeringClient } from '@/testing/answeringClient'
import { createEditorStore } from '../editor/stores/createEditorStore'
import { StoryEditorContext } from '../editor/stores/StoryEditorContext'
import { usePublishStory } from './usePublishStory'

let mockRoutes: string[] = []
jest.mock('../editor/leaveEditor', () => ({ routeNames: () => mockRoutes }))

const draft = {
  id: '7',
  slug: 'peron-7',
  title: 'Catatan dari Peron',
  author: { id: '1' },
  channel: { id: '5' },
  leadText: 'Kereta terlambat memberi saya waktu untuk menulis semua ini.',
  document: { id: 'd7', document: '' },
} as Draft

test.each([
  ['in the editor', ['Tab', 'StoryEditor'], 'Mutation Error', 0],
  // The store has the draft until the page is out of sight.
  ['in a banner once the page is sliding away', ['Tab'], undefined, 1],
])('a publication that fails is told %s', async (_place, routes, modal, banners) => {
  setString('access_token', 'token')
  mockRoutes = ['Tab', 'StoryEditor']
  const story = {
    resource: 'story',
    actionAbilities: [{ action: 'publish_own_story', isAllowed: true }],
  }
  const { client } = answeringClient({
    findCurrentUser: { FindCurrentUser: null },
    findCurrentUserResourceAbilities: { FindCurrentUserResourceAbilities: [story] },
    findDraftBySlug: { FindDraftBySlug: draft },
    publishDraftToStory() {
      mockRoutes = routes
      return new Error('Server sedang penuh')
    },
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
        <AlertContext value={{ ...quietAlert, triggerAlert }}>
          <StoryEditorContext value={store}>{children}</StoryEditorContext>
        </AlertContext>
      </ApolloProvider>
    ),
  })
  await waitFor(() => expect(result.current[1].publishWord).toBe('PUBLISH'))
  await act(async () => result.current[0]())
  await waitFor(() => expect(mockRoutes).toBe(routes))
  await waitFor(() => {
    expect(store.getState().editorState.modal?.type).toBe(modal)
    expect(triggerAlert).toHaveBeenCalledTimes(banners)
  })
})
