import { TNCConfigType } from '@/core/data/TNCConfigType'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { PopupTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import { ModalSlider, Text, View } from '@/uikit'
import { hasAgreed } from './hasAgreed'
import { SheetBody } from './SheetBody'
import { TNCApproval, type TNCConfig } from './TNCApproval'
import { usePopupTracking } from './usePopupTracking'

interface Props {
  isVisible: boolean
  onSwipeComplete: () => void
  config: TNCConfig
  lastPageViewTrackEvent?: TrackingPart
}

/** The terms in a sheet. If the reader has to agree to them, only the buttons close the sheet. */
export function TNCModal({ isVisible, onSwipeComplete, config, lastPageViewTrackEvent }: Props) {
  const user = useFindCurrentUserQuery().data?.FindCurrentUser
  const popupType =
    config.type === TNCConfigType.NEED_APPROVAL
      ? PopupTypes.POPUP_AGREEMENT
      : PopupTypes.DECLINED_POPUP_AGREEMENT
  const { Track } = usePopupTracking(popupType, isVisible, lastPageViewTrackEvent)
  const isViewOnly = config.type === TNCConfigType.VIEW_APPROVAL
  const dismiss = isViewOnly || !user || hasAgreed(user) ? onSwipeComplete : undefined

  return (
    <Track>
      <ModalSlider
        height="75%"
        isVisible={isVisible}
        disableSwipe={!isViewOnly}
        onSwipeComplete={dismiss}
        onBackdropPress={dismiss}
      >
        <SheetBody fills>
          <View padding={12}>
            <Text qaTag="modal-tnc-title" size="display-small" fontWeight="bold">
              Konfirmasi Ketentuan dan Kebijakan Privasi
            </Text>
          </View>
          <TNCApproval config={config} rendererStyle={inset} buttonContainerStyle={inset} />
        </SheetBody>
      </ModalSlider>
    </Track>
  )
}

const inset = { paddingX: 12 }
