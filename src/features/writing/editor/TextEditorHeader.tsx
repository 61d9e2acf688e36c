import { ActivityIndicator } from 'react-native'
import { useStackNavigation } from '@/navigation/routes'
import { Button, colors, Separator, View } from '@/uikit'
import { postMessage } from './bridge/postMessage'
import { EditorAutoSaveStatus } from './EditorAutoSaveStatus'
import { IconButton } from './IconButton'
import { showModal } from './modals/modalRecords'
import { useEditorStore, useStoryEditor } from './stores/StoryEditorContext'
import { useLeaveGuard } from './useLeaveGuard'
import { useSubmissionLimitInfo } from './useSubmissionLimitInfo'

/** Shows only the back button until the writer has agreed to the terms. */
export function TextEditorHeader({ hasAgreed }: { hasAgreed: boolean }) {
  const navigation = useStackNavigation()
  useLeaveGuard()
  return (
    <>
      <View
        height={53}
        paddingLeft={4}
        paddingRight={12}
        flexDirection="row"
        flexAlignItems="center"
      >
        <IconButton
          icon="arrow-left"
          label="Halaman sebelumnya"
          onPress={() => navigation.goBack()}
        />
        {hasAgreed && <EditorControls />}
      </View>
      <Separator />
    </>
  )
}

function EditorControls() {
  const { dispatch } = useEditorStore()
  const { configsHeader, disableEditing, hasSubmission, isScheduled, uploadStatus } =
    useStoryEditor(({ editorState }) => editorState)
  const runIfBelowLimit = useSubmissionLimitInfo()
  return (
    <>
      <IconButton
        icon="undo"
        width={34}
        label="Urungkan"
        disabled={disableEditing || (configsHeader?.disabledUndo ?? true)}
        onPress={() => postMessage({ type: 'history', history: 'undo' })}
      />
      <IconButton
        icon="redo"
        width={34}
        label="Ulangi"
        disabled={disableEditing || (configsHeader?.disabledRedo ?? true)}
        onPress={() => postMessage({ type: 'history', history: 'redo' })}
      />
      <View flex={1} paddingRight={6} flexDirection="row" flexJustifyContent="flex-end">
        <EditorAutoSaveStatus />
      </View>
      {hasSubmission ? (
        <Button
          variant="primary"
          size="small"
          disabled={isScheduled}
          onClick={() => dispatch(showModal({ type: 'Withdraw Confirmation' }))}
        >
          Batalkan
        </Button>
      ) : (
        <Button
          variant="primary"
          size="small"
          disabled={disableEditing || !configsHeader || uploadStatus}
          onClick={() => runIfBelowLimit(() => postMessage({ type: 'continue_to_pre_publish' }))}
        >
          {uploadStatus ? <ActivityIndicator size="small" color={colors.white} /> : 'Selanjutnya'}
        </Button>
      )}
    </>
  )
}
