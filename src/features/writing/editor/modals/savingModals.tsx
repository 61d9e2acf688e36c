// The dialogs with a button that first saves the draft. After a failed save it can be pressed again.
import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { returnToMyContent } from '../leaveEditor'
import type { EditorStatusBroadcasterClient } from '../presence/EditorStatusBroadcasterClient'
import { saveToLeave } from '../saving/refusedDraft'
import { describeUnsavedCopy } from '../saving/unsavedCopy'
import { useUpdateDraft } from '../saving/useUpdateDraft'
import { useEditorStore, useStoryEditor } from '../stores/StoryEditorContext'
import { ConfirmationCard } from './ConfirmationCard'
import type { ModalProps } from './modalRecords'
import { useIsSlow } from './useIsSlow'

/** In milliseconds. The socket sends the approval in this time, before it is closed. */
const HAND_OVER_TIME = 1000

export function BackConfirmationModal({ onClose }: ModalProps<'Back Confirmation'>) {
  const store = useEditorStore()
  const client = useApolloClient()
  const saver = useUpdateDraft()
  const isUploading = useStoryEditor(({ editorState }) => editorState.isLoadImagePicker)
  const leave = () => {
    returnToMyContent()
    onClose()
  }
  const [isSaving, saveAndLeave, hasFailed] = useSaveThen(leave, () => {
    saver.keepUnsaved()
    return saveToLeave(store, client, saver)
  })
  const isSlow = useIsSlow(isSaving)
  const card = { title: 'Perhatian', cancel: { text: 'Batal', onClick: onClose } }
  if (hasFailed || isSlow) {
    const proceed = { text: 'Keluar', onClick: leave }
    const text = describeUnsavedCopy(store.getState().draftData.id)
    return <ConfirmationCard {...card} text={text} isBusy={false} proceed={proceed} />
  }
  return (
    <ConfirmationCard
      {...card}
      text={`Anda akan keluar dari text editor dan konten akan disimpan ke dalam My Draft${isUploading ? ', tanpa gambar yang masih diunggah' : ''}`}
      isBusy={isSaving}
      proceed={{ text: isSaving ? 'Memproses' : 'Ya', onClick: saveAndLeave }}
    />
  )
}

export function OverrideRoomConfirmationModal({
  userName,
  userId,
  client,
  onClose,
}: ModalProps<'Override Room Confirmation'> & { client?: EditorStatusBroadcasterClient }) {
  const { dispatch } = useEditorStore()
  const draftId = useStoryEditor(({ draftData }) => draftData.id)
  const [isProcessing, grant] = useSaveThen(async () => {
    dispatch({ type: 'disable_editor' })
    client?.approveOverrideCurrentRoom(draftId, userId)
    await new Promise(resolve => setTimeout(resolve, HAND_OVER_TIME))
    client?.leaveRoom()
    returnToMyContent()
    onClose()
  })
  const refuse = () => {
    client?.rejectOverrideCurrentRoom(draftId, userId)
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
      cancel={{ text: 'Tidak', onClick: refuse }}
      proceed={{ text: 'Beri Akses', onClick: grant }}
    />
  )
}

export function SubmissionLimitModal({ limit, onClose }: ModalProps<'Submission Limit'>) {
  const [isSaving, saveAndClose] = useSaveThen(onClose)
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

/** Saves the draft and then calls `next`, unless the dialog was closed or replaced during the save. */
function useSaveThen(next: () => unknown, saveAll?: () => Promise<unknown>) {
  const { getState } = useEditorStore()
  const { save, saveUnsavedWork } = useUpdateDraft()
  const [isBusy, setIsBusy] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const start = () => {
    const { modal } = getState().editorState
    setIsBusy(true)
    const saving = saveAll ? saveAll() : save().then(saveUnsavedWork)
    saving
      .then(() => getState().editorState.modal === modal && next())
      // The editor's header shows that the save has failed.
      .catch(() => setHasFailed(true))
      .finally(() => setIsBusy(false))
  }
  return [isBusy, start, hasFailed] as const
}
