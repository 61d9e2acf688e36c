import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import type { EditorStatusBroadcasterClient } from '../presence/EditorStatusBroadcasterClient'
import { useEditorStore } from '../stores/StoryEditorContext'
import { useUpdateDraft } from './useUpdateDraft'

const AUTOSAVE_PAUSE = 3000

/** The header shows a failed save. The draft stays dirty, so the next autosave sends it again. */
const ignore = () => {}

/** Saves the loaded draft whenever the writer pauses, and when the app leaves the foreground. */
export function useEditorAppState(presenceClient?: EditorStatusBroadcasterClient) {
  const { getState, subscribe } = useEditorStore()
  const { save, backUpUnsavedWork } = useUpdateDraft()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let backUpTimer: ReturnType<typeof setTimeout> | undefined
    // The store also changes when a save ends. So a failed save is retried after the next pause.
    const stop = subscribe(() => {
      clearTimeout(timer)
      if (!getState().draftData.isDirty) return
      timer = setTimeout(autosave, AUTOSAVE_PAUSE)
      // While the writer types without a pause there is no autosave, so this timer stores the text on the phone.
      backUpTimer ??= setTimeout(backUp, AUTOSAVE_PAUSE)
    })
    function backUp() {
      backUpTimer = undefined
      backUpUnsavedWork()
    }
    function autosave() {
      const { disableEditing, saveStatus } = getState().editorState
      if (!disableEditing && saveStatus !== 'LOADING') save({ isAutoSave: true }).catch(ignore)
    }
    return () => {
      stop()
      clearTimeout(timer)
      clearTimeout(backUpTimer)
    }
  }, [getState, subscribe, save, backUpUnsavedWork])

  useEffect(
    () =>
      appState.onChange(state => {
        presenceClient?.onAppStateChange(state)
        if (state === 'active') return
        backUpUnsavedWork()
        if (!getState().editorState.disableEditing) save().catch(ignore)
      }),
    [presenceClient, getState, save, backUpUnsavedWork],
  )
}
