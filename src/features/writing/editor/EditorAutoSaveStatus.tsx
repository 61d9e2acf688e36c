import { t } from '@/shell/texts'
import { Text, View } from '@/uikit'
import { useStoryEditor } from './stores/StoryEditorContext'

export function EditorAutoSaveStatus() {
  // "Tersimpan" (saved) is hidden as soon as the writer changes the draft again.
  const status = useStoryEditor(({ editorState: { saveStatus }, draftData }) =>
    saveStatus === 'SUCCESS' && draftData.isDirty ? null : saveStatus,
  )
  if (!status) return null
  const texts = {
    FAILED: t('editor:autosave-failed', 'Gagal menyimpan'),
    SUCCESS: t('editor:autosave-success', 'Tersimpan'),
    LOADING: t('editor:autosave-loading', 'Meyimpan...'),
  }
  return (
    <View maxWidth={200} flexShrink={1} accessibilityLiveRegion="polite">
      <Text size="micro" colorScheme="secondary" textAlign="right">
        {texts[status]}
      </Text>
    </View>
  )
}
