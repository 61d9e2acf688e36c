import { createContext, type ReactElement, type ReactNode, useState } from 'react'
import { createEditorStore } from './stores/createEditorStore'
import { StoryEditorContext } from './stores/StoryEditorContext'

/** The editor's screen brings saving, socket and dialogs, so that no start of the app loads them. */
export const MountSessionContext = createContext((_session: ReactElement) => {})

/**
 * Holds the story that is being written above the navigator, so that the editor, the pre-publish
 * page and its pickers share it, and its dialogs lie over all of them.
 */
export function StoryEditorWrapper({ children }: { children?: ReactNode }) {
  const [store] = useState(createEditorStore)
  const [session, mountSession] = useState<ReactElement>()
  return (
    <StoryEditorContext value={store}>
      <MountSessionContext value={mountSession}>{children}</MountSessionContext>
      {session}
    </StoryEditorContext>
  )
}
