import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import type { EditorStatusBroadcasterClient } from '../presence/EditorStatusBroadcasterClient'
import { useEditorStore } from '../stores/StoryEditorContext'
import { useUpdateDraft } from './useUpdateDraft'

const AUTOSAVE_PAUSE = 3000

/** The header shows a failed save. The draft stays dirty, so the next autosave sends it again. */
const ignore = () => {}

/** Saves the loaded draft after every pause, and when the app leaves the foreground. */
export function useEditorAppState(client?: EditorStatusBroadcasterClient) {
  const { getState, subscribe } = useEditorStore()
  const { save, keepUnsaved } = useUpdateDraft()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let keepTimer: ReturnType<typeof setTimeout> | undefined
    // Also called when a save ends. That is how a failed one is retried.
    const stop = subscribe(() => {
      clearTimeout(timer)
      if (!getState().draftData.isDirty) return
      timer = setTimeout(savePause, AUTOSAVE_PAUSE)
      // Without a pause there is no autosave, so the copy needs a timer of its own.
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
