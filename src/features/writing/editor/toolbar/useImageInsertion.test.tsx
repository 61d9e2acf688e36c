import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { CurrentUser, Draft } from '@/core/data/types'
import { mockClient } from '@/testing/mockClient'
import { createEditorStore } from '../stores/createEditorStore'
import { StoryEditorContext } from '../stores/StoryEditorContext'
import { useImageInsertion } from './useImageInsertion'

type Choose = (image: object) => void

const mockPosted = jest.fn()
jest.mock('../bridge/postMessage', () => ({
  postMessage: ({ type }: { type: string }) => mockPosted(type),
}))
jest.mock('@/features/profile/images/upload', () => ({
  upload: async () => 'foto.png',
  toMediaInput: () => ({}),
}))
jest.mock('@/shell/imagePicker/useImagePicker', () => ({
  useImagePicker: ({ onImageChoosen }: { onImageChoosen: Choose }) => onImageChoosen,
}))

test('a picture that is uploaded while editing is disabled counts as loading until editing is enabled', async () => {
  const { client } = mockClient({ createMedia: { CreateMedia: { id: 'm1' } } })
  const store = createEditorStore()
  const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
  const draft = { id: '7' } as Draft
  store.dispatch({ type: 'set_default_editor_state', draft, user: {} as CurrentUser, ...flags })
  const { result } = renderHook(() => useImageInsertion(), {
    wrapper: ({ children }) => (
      <ApolloProvider client={client}>
        <StoryEditorContext value={store}>{children}</StoryEditorContext>
      </ApolloProvider>
    ),
  })
  store.dispatch({ type: 'set_socket_failed', hasSocketFailed: true })
  const choose = result.current as unknown as Choose
  choose({ type: 'image/png', data: 'AAAA', fileName: 'foto.png' })
  await waitFor(() => expect(mockPosted).toHaveBeenLastCalledWith('insert_image'))
  expect(store.getState().editorState.isLoadImagePicker).toBe(true)
  store.dispatch({ type: 'set_socket_failed', hasSocketFailed: false })
  await waitFor(() => expect(store.getState().editorState.isLoadImagePicker).toBe(false))
})
