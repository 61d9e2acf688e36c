import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { useStackNavigation } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button } from '@/uikit'
import { useObtainCurrentUserDraftLimitationInfoQuery } from '../../operations/ObtainCurrentUserDraftLimitationInfoQuery'
import { LimitCreateDraftModal, WarningDraftLimitationModal } from './draftLimitModals'

const POLL_INTERVAL = 10_000

/** Opens the editor from the classic menu. At or near the limit of unpublished stories it first opens a dialog. */
export function CreateStoryButton() {
  const navigation = useStackNavigation()
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  const [notice, setNotice] = useState<'WARNING' | 'FULL'>()
  const { data, refetch } = useObtainCurrentUserDraftLimitationInfoQuery({
    fetchPolicy: 'network-only',
    pollInterval: useIsFocused() ? POLL_INTERVAL : 0,
  })
  const quota = data?.ObtainCurrentUserDraftLimitationInfo

  function open(screen: 'StoryEditor' | 'MyContent') {
    setNotice(undefined)
    navigation.navigate(screen)
  }

  async function createStory() {
    trackEvent({ name: EventTypes.CLICK_CREATE_STORY, context: { menu_name: 'buat tulisan' } })
    // Offline, the request would wait for the connection, and then the editor would open unexpectedly.
    const result = ConnectionIndicatorHelper.isConnected
      ? await refetch().catch(() => undefined)
      : undefined
    // The writer may have opened another screen during the request.
    if (!navigation.isFocused()) return
    const newQuota = result?.data?.ObtainCurrentUserDraftLimitationInfo
    if (!newQuota || result.error) {
      triggerAlert({ message: 'Failed to create draft', variant: 'danger', position: 'sticky' })
    } else if (newQuota.status === 'WARNING' || newQuota.status === 'FULL')
      setNotice(newQuota.status)
    else open('StoryEditor')
  }

  const modalProps = quota && {
    maximumDraftLimit: quota.draftLimitSize ?? 0,
    handleCloseModal: () => setNotice(undefined),
    onRedirectToDraft: () => open('MyContent'),
  }
  return (
    <>
      {modalProps && notice === 'WARNING' && (
        <WarningDraftLimitationModal
          {...modalProps}
          onContinueCreateDraft={() => open('StoryEditor')}
        />
      )}
      {modalProps && notice === 'FULL' && <LimitCreateDraftModal {...modalProps} />}
      <Button
        block
        variant="primary"
        icon="edit-line"
        qaTag="create-story"
        onClick={() => void createStory()}
      >
        Buat Tulisan
      </Button>
    </>
  )
}
