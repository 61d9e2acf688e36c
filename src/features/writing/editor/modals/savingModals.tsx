// The dialogs with a button that first saves the draft. If the save fails, the dialog stays open.
import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { returnToMyContent } from '../leaveEditor'
import type { EditorStatusBroadcasterClient } from '../presence/EditorStatusBroadcasterClient'
import { saveBeforeClosing } from '../saving/rejectedSave'
import { describeUnsavedCopy } from '../saving/unsavedCopy'
import { useUpdateDraft } from '../saving/useUpdateDraft'
import { useEditorStore, useStoryEditor } from '../stores/StoryEditorContext'
import { ConfirmationCard } from './ConfirmationCard'
import type { ModalProps } from './modalRecords'
import { useIsSlow } from './useIsSlow'

/** In milliseconds. The socket needs this time to send the approval before it is closed. */
const APPROVAL_SEND_TIME = 1000

export function BackConfirmationModal({ onClose }: ModalProps<'Back Confirmation'>) {
  const store = useEditorStore()
  const client = useApolloClient()
  const saver = useUpdateDraft()
  const isUploading = useStoryEditor(({ editorState }) => editorState.isLoadImagePicker)
  const leave = () => {
    returnToMyContent()
    onClose()
  }
  const [isSaving, saveAndLeave, hasFailed] = useSaveAndContinue(leave, () => {
    saver.backUpUnsavedWork()
    return saveBeforeClosing(store, client, saver)
  })
  const isSlow = useIsSlow(isSaving)
  const commonProps = { title: 'Perhatian', cancel: { text: 'Batal', onClick: onClose } }
  if (hasFailed || isSlow) {
    const proceed = { text: 'Keluar', onClick: leave }
    const text = describeUnsavedCopy(store.getState().draftData.id)
    return <ConfirmationCard {...commonProps} text={text} isBusy={false} proceed={proceed} />
  }
  return (
    <ConfirmationCard
      {...commonProps}
      text={`Anda akan keluar dari text editor dan konten akan disimpan ke dalam My Draft${isUploading ? ', tanpa gambar yang masih diunggah' : ''}`}
      isBusy={isSaving}
      proceed={{ text: isSaving ? 'Memproses' : 'Ya', onClick: saveAndLeave }}
    />
  )
}

export function OverrideRoomConfirmationModal({
  userName,
  userId,
  presenceClient,
  onClose,
}: ModalProps<'Override Room Confirmation'> & { presenceClient?: EditorStatusBroadcasterClient }) {
  const { dispatch } = useEditorStore()
  const draftId = useStoryEditor(({ draftData }) => draftData.id)
  const [isProcessing, approve] = useSaveAndContinue(async () => {
    dispatch({ type: 'disable_editor' })
    presenceClient?.approveOverrideCurrentRoom(draftId, userId)
    await new Promise(resolve => setTimeout(resolve, APPROVAL_SEND_TIME))
    presenceClient?.leaveRoom()
    returnToMyContent()
    onClose()
  })
  const reject = () => {
    presenceClient?.rejectOverrideCurrentRoom(draftId, userId)
    onClose()
  }
  return (
    <ConfirmationCard
      title="Permintaan Akses"
      text={
        isProcessing
          ? 'Mohon tunggu, sedang memuat...'
          : `${userName} telah meminta akses untuk menyunting konten ini`
      }
      isBusy={isProcessing}
      cancel={{ text: 'Tidak', onClick: reject }}
      proceed={{ text: 'Beri Akses', onClick: approve }}
    />
  )
}

export function SubmissionLimitModal({ limit, onClose }: ModalProps<'Submission Limit'>) {
  const [isSaving, saveAndClose] = useSaveAndContinue(onClose)
  const showMyContent = () => {
    onClose()
    RouteNavigationService.navigationRef.navigate('MyContent', { slug: 'my-draft' })
  }
  return (
    <ConfirmationCard
      title="Informasi"
      width="90%"
      text={`Tunggu, ${limit} kontenmu sebelumnya masih dimoderasikan`}
      isBusy={isSaving}
      onClose={onClose}
      cancel={{ text: 'Konten Saya', onClick: showMyContent }}
      proceed={{ text: isSaving ? 'Saving...' : 'Save as Draft', onClick: saveAndClose }}
    />
  )
}

/** Saves the draft and then calls `onSaved`, unless the dialog was closed or replaced during the save. */
function useSaveAndContinue(onSaved: () => unknown, saveEverything?: () => Promise<unknown>) {
  const { getState } = useEditorStore()
  const { save, saveUnsavedWork } = useUpdateDraft()
  const [isBusy, setIsBusy] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const start = () => {
    const { modal } = getState().editorState
    setIsBusy(true)
    const saving = saveEverything ? saveEverything() : save().then(saveUnsavedWork)
    saving
      .then(() => getState().editorState.modal === modal && onSaved())
      // Only `BackConfirmationModal` uses `hasFailed`. For the other dialogs the editor's header shows the failed save.
      .catch(() => setHasFailed(true))
      .finally(() => setIsBusy(false))
  }
  return [isBusy, start, hasFailed] as const
}
