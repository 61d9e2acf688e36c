import { createContext, type ReactElement, type ReactNode, useState } from 'react'
import { createEditorStore } from './stores/createEditorStore'
import { StoryEditorContext } from './stores/StoryEditorContext'

/** The editor's page passes `<EditorSession />` to this function, so that the app starts without the editor's code. */
export const MountEditorSessionContext = createContext((_editorSession: ReactElement) => {})

/**
 * Provides the editor's store. It is rendered above the navigator, so that the editor, the pre-publish page and its
 * pickers share one draft, and the dialogs cover all of them.
 */
export function StoryEditorWrapper({ children }: { children?: ReactNode }) {
  const [store] = useState(createEditorStore)
  const [editorSession, mountEditorSession] = useState<ReactElement>()
  return (
    <StoryEditorContext value={store}>
      <MountEditorSessionContext value={mountEditorSession}>{children}</MountEditorSessionContext>
      {editorSession}
    </StoryEditorContext>
  )
}
