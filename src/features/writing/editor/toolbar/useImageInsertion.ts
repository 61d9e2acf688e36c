import { useApolloClient } from '@apollo/client/react'
import type { CreateMedia, CreateMediaVariables } from '@/core/data/types'
import { toMediaInput, upload } from '@/features/profile/images/upload'
import CreateMediaMutation from '@/features/profile/operations/CreateMediaMutation'
import { useAlert } from '@/shell/alerts/first'
import {
  type ChosenImage,
  getFileSize,
  isContentTypeAllowed,
} from '@/shell/imagePicker/chosenImage'
import { useImagePicker } from '@/shell/imagePicker/useImagePicker'
import { postMessage } from '../bridge/postMessage'
import type { EditorStore } from '../stores/createEditorStore'
import { useEditorStore } from '../stores/StoryEditorContext'

const MAX_MEGABYTES = 2
const INVALID_FILE =
  'Sorry, you can only upload file with maximum size 2MB with type JPG, JPEG, PNG, and GIF.'

const options = {
  mediaType: 'photo',
  onCameraMaxWidth: 2048,
  onCameraMaxHeight: 2048,
  // At full quality a photo with many details has more than 2 MB even at this size.
  onCameraQuality: 0.8,
  saveToPhotos: true,
  includeBase64: true,
} as const

/**
 * Returns the picker's dialog and the function that opens it. The editor page shows a picked picture already during its
 * upload.
 */
export function useImageInsertion() {
  const store = useEditorStore()
  const { dispatch, getState } = store
  const { triggerAlert } = useAlert()
  const uploadImage = useCreateUploader()
  const showWarning = (message: string) =>
    triggerAlert({ message, variant: 'danger', position: 'sticky' })

  async function uploadAndInsert(image: ChosenImage) {
    if (!isContentTypeAllowed(image.type) || getFileSize(image, 'MB') > MAX_MEGABYTES) {
      return showWarning(INVALID_FILE)
    }
    const { draft } = getState().editorState
    const placeholder = image.data ? `data:${image.type};base64,${image.data}` : ''
    dispatch({ type: 'set_loading_image_picker', isLoadImagePicker: true })
    postMessage({ type: 'insert_image_placeholder', placeholder })
    const media = await uploadImage(placeholder, image.fileName).catch(() => undefined)
    // The writer may have opened another draft during the upload.
    if (getState().editorState.draft !== draft) return
    postMessage(
      media ? { type: 'insert_image', image: media } : { type: 'remove_image_placeholder' },
    )
    // While editing is disabled, the editor page doesn't insert the picture. If the writer could publish the story now,
    // it would lack the picture.
    if (media) await waitUntilEditable(store)
    if (getState().editorState.draft !== draft) return
    dispatch({ type: 'set_loading_image_picker', isLoadImagePicker: false })
    if (!media) showWarning('Gagal mengupload file')
  }

  return useImagePicker({ options, onImageChoosen: image => void uploadAndInsert(image) })
}

/** Resolves when editing is enabled, and also when the draft is closed or replaced. */
function waitUntilEditable({ getState, subscribe }: EditorStore) {
  const { draft } = getState().editorState
  return new Promise<void>(resolve => {
    const check = () => {
      const { editorState } = getState()
      if (editorState.disableEditing && editorState.draft === draft) return
      unsubscribe()
      resolve()
    }
    const unsubscribe = subscribe(check)
    check()
  })
}

/** Returns a function that uploads a data URI and creates its media record. */
function useCreateUploader() {
  const client = useApolloClient()
  return async (file: string, title: string) => {
    if (!file) throw new Error('No image found.')
    const { data } = await client.mutate<CreateMedia, CreateMediaVariables>({
      mutation: CreateMediaMutation.mutation,
      variables: { media: toMediaInput(await upload(file), title) },
    })
    return data?.CreateMedia
  }
}
