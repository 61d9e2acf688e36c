import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import type { EditorStatusBroadcasterClient } from '../presence/EditorStatusBroadcasterClient'
import { useEditorStore } from '../stores/StoryEditorContext'
import { useUpdateDraft } from './useUpdateDraft'

const AUTOSAVE_PAUSE = 3000

/** The header tells of a failed save, and the draft stays dirty for the next one. */
const ignore = () => {}

/** Saves the loaded draft after every pause, and when the app leaves the foreground. */
export function useEditorAppState(client?: EditorStatusBroadcasterClient) {
  const { getState, subscribe } = useEditorStore()
  const { save, keepUnsaved } = useUpdateDraft()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let keepTimer: ReturnType<typeof setTimeout> | undefined
    // The end of a save is a change too, which is how a failed one comes to be tried again.
    const stop = subscribe(() => {
      clearTimeout(timer)
      if (!getState().draftData.isDirty) return
      timer = setTimeout(savePause, AUTOSAVE_PAUSE)
      // Whoever writes without a pause has the words on the phone all the same.
      keepTimer ??= setTimeout(keep, AUTOSAVE_PAUSE)
    })
    function keep() {
      keepTimer = undefined
      keepUnsaved()
    }
    function savePause() {
      const { disableEditing, saveStatus } = getState().editorState
      if (!disableEditing && saveStatus !== 'LOADING') save({ isAutoSave: true }).catch(ignore)
    }
    return () => {
      stop()
      clearTimeout(timer)
      clearTimeout(keepTimer)
    }
  }, [getState, subscribe, save, keepUnsaved])

  useEffect(
    () =>
      appState.onChange(state => {
        client?.onAppStateChange(state)
        if (state === 'active') return
        keepUnsaved()
        if (!getState().editorState.disableEditing) save().catch(ignore)
      }),
    [client, getState, save, keepUnsaved],
  )
}
