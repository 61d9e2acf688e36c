import { EditorModal } from './modals/EditorModal'
import { useEditorStatusBroadcaster } from './presence/useEditorStatusBroadcaster'
import { useEditorAppState } from './saving/useEditorAppState'
import { useStoryEditor } from './stores/StoryEditorContext'

/**
 * The presence socket, the autosave and the dialogs of the loaded draft. They run once, however many of the editor's
 * screens are open, and do nothing while no draft is loaded.
 */
export function EditorSession() {
  const presenceClient = useEditorStatusBroadcaster()
  const modal = useStoryEditor(({ editorState }) => editorState.modal)
  useEditorAppState(presenceClient)
  return modal && <EditorModal modal={modal} presenceClient={presenceClient} />
}
