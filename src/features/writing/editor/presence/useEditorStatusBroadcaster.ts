import { useEffect, useEffectEvent, useState } from 'react'
import { useAlert } from '@/shell/alerts/first'
import { returnToMenu, returnToMyContent } from '../leaveEditor'
import { reportFailure } from '../saving/saveFailures'
import { useUpdateDraft } from '../saving/useUpdateDraft'
import { LAST_SAVE_TIME } from '../saving/versionChecks'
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
  const { saveUnsavedWork, keepUnsaved, takeSeat, leaveSeat } = useUpdateDraft()
  const { triggerAlert } = useAlert()
  const [client, setClient] = useState<EditorStatusBroadcasterClient>()

  const tell = (message: string, variant: 'info' | 'danger' = 'info') =>
    triggerAlert({ message, variant, position: 'sticky' })

  /**
   * Saves the draft and closes the editor, because another user or device has taken over. If the save fails, the editor
   * stays open with editing disabled, so that the text can be copied.
   */
  function sendOut(reason?: string) {
    const { draft } = getState().editorState
    const isStillOpen = () => getState().editorState.draft === draft
    const lock = () => isStillOpen() && dispatch({ type: 'disable_editor' })
    const timer = setTimeout(lock, LAST_SAVE_TIME)
    leaveSeat()
    const saveAll = async () => {
      const hadWork = hasUnsavedWork(getState())
      await saveUnsavedWork().finally(() => clearTimeout(timer))
      if (hadWork && getState().draftData.isDirty) throw new Error('The draft was not saved')
    }
    saveAll().then(
      () => {
        if (!isStillOpen()) return
        lock()
        if (reason) tell(reason)
        if (getState().editorState.isComeFromMyContent) returnToMyContent()
        else returnToMenu()
      },
      failure => {
        lock()
        if (isStillOpen()) reportFailure(store, failure)
      },
    )
  }

  const onEvent = useEffectEvent((eventType: PresenceEvent, data: PresencePayload) => {
    // A dialog that opens now says whether the phone has room for the unsaved words.
    keepUnsaved()
    dispatch({ type: 'EditorStatusAction', eventType, data })
    const isOwn = String(data.userId) === user?.id
    switch (eventType) {
      case EVENT_TYPES.CURRENT_USER_CLAIM_ROOM:
        return getState().editorState.roomHasOwner || takeSeat()
      case EVENT_TYPES.INCOMING_USER_CLAIM_ROOM:
        return sendOut(
          data.userType === 'ADMIN' ? 'Konten anda sedang dibuka oleh editor lorvanta' : undefined,
        )
      case EVENT_TYPES.ROOM_OWNER_LEAVE_ROOM:
        return isOwn && sendOut('Akses edit konten diambil alih user lain')
      case EVENT_TYPES.USER_SWITCHING_PLATFORM:
        return isOwn && sendOut('Anda sedang mengedit konten ini melalui perangkat yang berbeda')
    }
  })

  const onConnected = useEffectEvent(() => {
    if (!getState().editorState.hasSocketFailed) return
    dispatch({ type: 'set_socket_failed', hasSocketFailed: false })
    tell('Berhasil terhubung ke server')
  })

  const onFailedToConnect = useEffectEvent(() => {
    if (getState().editorState.hasSocketFailed) return
    dispatch({ type: 'set_socket_failed', hasSocketFailed: true })
    tell('Gagal terhubung ke server, silahkan coba beberapa saat lagi', 'danger')
  })

  useEffect(() => {
    if (!user || !storyId) return
    const seat = new EditorStatusBroadcasterClient(
      { userId: user.id, storyId, userName: user.username ?? '' },
      {
        onEvent: (event, data) => void onEvent(event, data),
        onConnected: () => onConnected(),
        onFailedToConnect: () => onFailedToConnect(),
      },
    )
    setClient(seat)
    return () => {
      seat.leaveRoom()
      setClient(undefined)
    }
  }, [user, storyId])

  return client
}
