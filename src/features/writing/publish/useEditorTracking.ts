import { useTracking } from '@/tracking/layer'
import { editorTrackingPart } from '../editor/editorTrackingPart'
import { useStoryEditor } from '../editor/stores/StoryEditorContext'

export function useEditorTracking() {
  const user = useStoryEditor(({ editorState }) => editorState.user)
  const draftID = useStoryEditor(({ editorState }) => editorState.draft?.id)
  return useTracking(editorTrackingPart(user, draftID))
}
