import { fetchedComponent } from '@/navigation/fetchedComponent'

/** The editor draws its own header. A swipe would take it away before it could ask about saving. */
export const editorOptions = { headerShown: false, gestureEnabled: false, cardStyle: { flex: 1 } }

export const EditorAutoSaveStatus = fetchedComponent(
  async () => (await import('@/features/writing/editor/EditorAutoSaveStatus')).EditorAutoSaveStatus,
)

export const PrePublishButtons = fetchedComponent(
  async () => (await import('@/features/writing/publish/PrePublishButtons')).PrePublishButtons,
)
