import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { useLazyObtainCurrentUserDraftLimitationInfoQuery } from '@/features/writing/operations/ObtainCurrentUserDraftLimitationInfoQuery'
import { useAlert } from '@/shell/alerts/second'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, useBottomSheetContext, View } from '@/uikit2'
import {
  DraftLimitFullConfirmationDialog,
  DraftLimitWarningConfirmationDialog,
} from './draftLimitDialogs'

type Screens = { StoryEditor: undefined; MyContent: undefined }

const options = { mode: 'dynamic' } as const

/** Opens the editor. If the writer has too many unpublished contents, a dialog warns them or refuses a new one. */
export function CreateStoryButton() {
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  const { bottomSheetRef } = useBottomSheetContext()
  const navigation = useNavigation<NavigationProp<Screens>>()
  const [fetchLimit] = useLazyObtainCurrentUserDraftLimitationInfoQuery({
    fetchPolicy: 'network-only',
  })
  // The query's own `loading` changes too late to prevent a second request after a double tap.
  const [isFetching, setIsFetching] = useState(false)

  async function createStory() {
    trackEvent({ name: EventTypes.CLICK_CREATE_STORY, context: { menu_name: 'buat tulisan' } })
    setIsFetching(true)
    // Without a connection the query would be parked, and its response would open the editor once the connection is
    // back.
    const data = ConnectionIndicatorHelper.isConnected ? (await fetchLimit()).data : undefined
    setIsFetching(false)
    // The writer may have opened another page in the meantime.
    if (!navigation.isFocused()) return
    const { status, draftLimitSize } = data?.ObtainCurrentUserDraftLimitationInfo ?? {}
    const onCreateDraft = () => navigation.navigate('StoryEditor')
    const props = {
      maximumDraftLimit: draftLimitSize ?? 0,
      onClose: () => bottomSheetRef?.current?.dismiss(),
      onRedirectToDraft: () => navigation.navigate('MyContent'),
    }
    switch (status) {
      case 'NORMAL':
        return onCreateDraft()
      case 'WARNING':
        return bottomSheetRef?.current?.present({
          Component: DraftLimitWarningConfirmationDialog,
          props: { ...props, onCreateDraft },
          options,
        })
      case 'FULL':
        return bottomSheetRef?.current?.present({
          Component: DraftLimitFullConfirmationDialog,
          props,
          options,
        })
      default:
        triggerAlert({
          message: 'Failed to create draft',
          variant: 'danger',
          position: 'sticky',
        })
    }
  }

  return (
    <View width="100%" paddingX={20} paddingY={16} backgroundColorScheme="primary">
      <Button
        block
        leftIcon={{ name: 'edit-line' }}
        disabled={isFetching}
        qaTag="create-story"
        onClick={() => void createStory()}
      >
        Buat Tulisan
      </Button>
    </View>
  )
}
