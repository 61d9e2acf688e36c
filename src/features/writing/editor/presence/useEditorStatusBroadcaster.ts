import { useEffect, useEffectEvent, useState } from 'react'
import { useAlert } from '@/shell/alerts/first'
import { returnToMenu, returnToMyContent } from '../leaveEditor'
import { BlockedSaveError, showSaveFailure } from '../saving/saveFailures'
import { useUpdateDraft } from '../saving/useUpdateDraft'
import { SAVE_TIME_AFTER_TAKEOVER } from '../saving/versionChecks'
import { hasUnsavedWork } from '../stores/createEditorStore'
import { useEditorStore, useStoryEditor } from '../stores/StoryEditorContext'
import { EditorStatusBroadcasterClient } from './EditorStatusBroadcasterClient'
import { EVENT_TYPES, type PresenceEvent, type PresencePayload } from './events'

/** Connects to the room of the loaded draft in the presence service, and handles the room's events. */
export function useEditorStatusBroadcaster() {
  const store = useEditorStore()
  const { dispatch, getState } = store
  const storyId = useStoryEditor(({ draftData }) => draftData.id)
  const user = useStoryEditor(({ editorState }) => editorState.user)
  const { saveUnsavedWork, backUpUnsavedWork, handleRoomClaimed, handleRoomLost } = useUpdateDraft()
  const { triggerAlert } = useAlert()
  const [client, setClient] = useState<EditorStatusBroadcasterClient>()

  const showBanner = (message: string, variant: 'info' | 'danger' = 'info') =>
    triggerAlert({ message, variant, position: 'sticky' })

  /**
   * Saves the draft and closes the editor, because another user or device has taken over. If the save fails, the editor
   * stays open with editing disabled, so that the text can be copied.
   */
  function saveAndClose(reason?: string) {
    const { draft } = getState().editorState
    const isStillOpen = () => getState().editorState.draft === draft
    const disableEditing = () => isStillOpen() && dispatch({ type: 'disable_editor' })
    const timer = setTimeout(disableEditing, SAVE_TIME_AFTER_TAKEOVER)
    handleRoomLost()
    const saveAll = async () => {
      const hadUnsavedWork = hasUnsavedWork(getState())
      await saveUnsavedWork().finally(() => clearTimeout(timer))
      // A race: an autosave was comparing the versions when the event arrived, and has found the other device's text.
      if (hadUnsavedWork && getState().draftData.isDirty) {
        throw new BlockedSaveError({ type: 'Disable Editing' })
      }
    }
    saveAll().then(
      () => {
        if (!isStillOpen()) return
        disableEditing()
        if (reason) showBanner(reason)
        if (getState().editorState.isComeFromMyContent) returnToMyContent()
        else returnToMenu()
      },
      failure => {
        disableEditing()
        if (isStillOpen()) showSaveFailure(store, failure)
      },
    )
  }

  const onEvent = useEffectEvent((eventType: PresenceEvent, data: PresencePayload) => {
    // Runs before `dispatch`, because the dialog that the event opens says whether the unsaved text could be stored on
    // the phone.
    backUpUnsavedWork()
    dispatch({ type: 'EditorStatusAction', eventType, data })
    const isCurrentUser = String(data.userId) === user?.id
    switch (eventType) {
      case EVENT_TYPES.CURRENT_USER_CLAIM_ROOM:
        return getState().editorState.roomHasOwner || handleRoomClaimed()
      case EVENT_TYPES.INCOMING_USER_CLAIM_ROOM:
        return saveAndClose(
          data.userType === 'ADMIN' ? 'Konten anda sedang dibuka oleh editor lorvanta' : undefined,
        )
      case EVENT_TYPES.ROOM_OWNER_LEAVE_ROOM:
        return isCurrentUser && saveAndClose('Akses edit konten diambil alih user lain')
      case EVENT_TYPES.USER_SWITCHING_PLATFORM:
        return (
          isCurrentUser &&
          saveAndClose('Anda sedang mengedit konten ini melalui perangkat yang berbeda')
        )
    }
  })

  const onConnected = useEffectEvent(() => {
    if (!getState().editorState.hasSocketFailed) return
    dispatch({ type: 'set_socket_failed', hasSocketFailed: false })
    showBanner('Berhasil terhubung ke server')
  })

  const onFailedToConnect = useEffectEvent(() => {
    if (getState().editorState.hasSocketFailed) return
    dispatch({ type: 'set_socket_failed', hasSocketFailed: true })
    showBanner('Gagal terhubung ke server, silahkan coba beberapa saat lagi', 'danger')
  })

  useEffect(() => {
    if (!user || !storyId) return
    const newClient = new EditorStatusBroadcasterClient(
      { userId: user.id, storyId, userName: user.username ?? '' },
      {
        onEvent: (event, data) => void onEvent(event, data),
        onConnected: () => onConnected(),
        onFailedToConnect: () => onFailedToConnect(),
      },
    )
    setClient(newClient)
    return () => {
      newClient.leaveRoom()
      setClient(undefined)
    }
  }, [user, storyId])

  return client
}
