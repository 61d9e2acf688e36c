import { lazyComponent } from '@/navigation/lazyComponent'

/**
 * The editor has its own header. The swipe gesture is off, because it would close the editor before `useLeaveGuard`
 * could show its confirmation.
 */
export const editorOptions = { headerShown: false, gestureEnabled: false, cardStyle: { flex: 1 } }

export const EditorAutoSaveStatus = lazyComponent(
  async () => (await import('@/features/writing/editor/EditorAutoSaveStatus')).EditorAutoSaveStatus,
)

export const PrePublishButtons = lazyComponent(
  async () => (await import('@/features/writing/publish/PrePublishButtons')).PrePublishButtons,
)
