import { EditorModal } from './modals/EditorModal'
import { useEditorStatusBroadcaster } from './presence/useEditorStatusBroadcaster'
import { useEditorAppState } from './saving/useEditorAppState'
import { useStoryEditor } from './stores/StoryEditorContext'

/** What runs once for a loaded draft, however many of its screens are open. Without one it idles. */
export function EditorSession() {
  const client = useEditorStatusBroadcaster()
  const modal = useStoryEditor(({ editorState }) => editorState.modal)
  useEditorAppState(client)
  return modal && <EditorModal modal={modal} client={client} />
}
