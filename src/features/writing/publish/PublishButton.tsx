import { ActivityIndicator } from 'react-native'
import { Button, colors } from '@/uikit'
import { useStoryEditor } from '../editor/stores/StoryEditorContext'
import { useEditorTracking } from './useEditorTracking'
import { usePublishStory } from './usePublishStory'

interface Props {
  /** The name of the tracking event for a tap. */
  event: string
  /** By default "PUBLISH" or "SUBMIT", depending on the writer's permissions. */
  text?: string
  disabled?: boolean
}

export function PublishButton({ event, text, disabled }: Props) {
  const { trackEvent } = useEditorTracking()
  const [publish, { loading, publishWord }] = usePublishStory()
  // Disabled during the upload, because the story would be published without the picture.
  const isUploading = useStoryEditor(({ editorState }) => editorState.isLoadImagePicker)
  const label = isUploading ? 'Mengunggah gambar…' : (text ?? publishWord)
  const handlePress = () => {
    trackEvent({ name: event })
    publish()
  }
  return (
    <Button
      block
      variant="primary"
      disabled={disabled || loading || isUploading}
      onClick={handlePress}
    >
      {loading ? <ActivityIndicator color={colors.white} /> : label}
    </Button>
  )
}
