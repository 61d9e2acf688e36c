import { useStackNavigation } from '@/navigation/routes'
import { EventTypes } from '@/tracking/constants'
import { Button, View } from '@/uikit'
import { EditorAutoSaveStatus } from '../editor/EditorAutoSaveStatus'
import { showModal } from '../editor/modals/modalRecords'
import { getDraftUpdate, validateDraftUpdate } from '../editor/rules/draftInputs'
import { useEditorStore, useStoryEditor } from '../editor/stores/StoryEditorContext'
import { useEditorTracking } from './useEditorTracking'

/** The right side of the pre-publish page's header. */
export function PrePublishButtons() {
  const navigation = useStackNavigation()
  const { getState, dispatch } = useEditorStore()
  const { trackEvent } = useEditorTracking()
  // A revision needs no agreement, because the writer has agreed to the rules before the first publication.
  const shouldGoToAgreementPage = useStoryEditor(
    ({ draftData }) => draftData.status !== 'PUBLISHED',
  )

  function goToAgreementPage() {
    const { draftData, editorState } = getState()
    if (!editorState.draft) return
    trackEvent({ name: EventTypes.CLICK_PUBLISH })
    const errors = validateDraftUpdate(getDraftUpdate(draftData, editorState.draft, true), true)
    if (errors.length > 0) dispatch(showModal({ type: 'Validation Error', errors }))
    else navigation.navigate('Agreement')
  }

  return (
    <View flexDirection="row" flexAlignItems="center" style={{ gap: 8 }}>
      <EditorAutoSaveStatus />
      {shouldGoToAgreementPage && (
        <Button variant="primary" size="small" onClick={goToAgreementPage}>
          Selanjutnya
        </Button>
      )}
    </View>
  )
}
