import { useSyncExternalStore } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { isEditorInFront } from '../leaveEditor'
import type { EditorStatusBroadcasterClient } from '../presence/EditorStatusBroadcasterClient'
import { useEditorStore } from '../stores/StoryEditorContext'
import { InsertLinkModal } from './InsertLinkModal'
import type { ModalRecord } from './modalRecords'
import {
  EditorCrashModal,
  EditorDisabledModal,
  MutationErrorModal,
  OnReviewModal,
  ValidationErrorModal,
} from './noticeModals'
import {
  BackConfirmationModal,
  OverrideRoomConfirmationModal,
  SubmissionLimitModal,
} from './savingModals'
import { WithdrawConfirmationModal } from './WithdrawConfirmationModal'

interface Props {
  modal: ModalRecord
  presenceClient?: EditorStatusBroadcasterClient
}

const { navigationRef } = RouteNavigationService

export function EditorModal({ modal, presenceClient }: Props) {
  const { dispatch } = useEditorStore()
  const onClose = () => dispatch({ type: 'close_modal' })
  // A failed save can open the login or the server-down page, which the dialog must not cover.
  if (!useSyncExternalStore(onScreenChange, isEditorInFront)) return null

  switch (modal.type) {
    case 'Disable Editing':
      return <EditorDisabledModal {...modal} onClose={onClose} />
    case 'On Review':
      return <OnReviewModal onClose={onClose} />
    case 'Override Room Confirmation':
      return (
        <OverrideRoomConfirmationModal
          {...modal}
          presenceClient={presenceClient}
          onClose={onClose}
        />
      )
    case 'Validation Error':
      return <ValidationErrorModal {...modal} onClose={onClose} />
    case 'Mutation Error':
      return <MutationErrorModal {...modal} onClose={onClose} />
    case 'Withdraw Confirmation':
      return <WithdrawConfirmationModal onClose={onClose} />
    case 'Back Confirmation':
      return <BackConfirmationModal onClose={onClose} />
    case 'Editor Crash Information':
      return <EditorCrashModal {...modal} onClose={onClose} />
    case 'Link Modal':
      return <InsertLinkModal {...modal} onClose={onClose} />
    case 'Submission Limit':
      return <SubmissionLimitModal {...modal} onClose={onClose} />
  }
}

const onScreenChange = (listener: () => void) => navigationRef.addListener('state', listener)
