import { TNCConfigType } from '@/core/data/TNCConfigType'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Separator, View, type ViewProps } from '@/uikit'
import { ButtonPair } from '../ButtonPair'
import { hasAgreed } from './hasAgreed'
import { TNCRenderer } from './TNCRenderer'
import { useSaveTermsStatus } from './useSaveTermsStatus'

export interface TNCConfig {
  type: TNCConfigType
  /** Called once the agreement has been saved. */
  onConfirm?: () => void
  onReject: () => void
}

interface Props {
  config: TNCConfig
  rendererStyle?: ViewProps
  buttonContainerStyle?: ViewProps
  showButtonSeparator?: boolean
}

/**
 * The terms. A logged-in reader who hasn't agreed yet gets buttons to agree or to postpone, except with
 * `VIEW_APPROVAL`.
 */
export function TNCApproval({ config, ...layout }: Props) {
  const { trackEvent } = useTracking()
  const { saveStatus, isSaving, banner } = useSaveTermsStatus()
  const user = useFindCurrentUserQuery({ fetchPolicy: 'cache-and-network' }).data?.FindCurrentUser
  const needsAgreement = Boolean(user) && !hasAgreed(user)

  const reject = () => {
    config.onReject()
    trackEvent({ name: EventTypes.CLICK_DISAGREE })
  }
  const agree = async () => {
    if (!(await saveStatus('AGREED'))) return
    config.onConfirm?.()
    trackEvent({ name: EventTypes.CLICK_AGREE })
  }

  return (
    <View flex={1} width="100%">
      <View flex={1} qaTag="modal-tnc-renderer" {...layout.rendererStyle}>
        <TNCRenderer
          withUserDisclaimer={config.type === TNCConfigType.NEED_APPROVAL_WITH_DISCLAIMER}
          withDisclaimer={needsAgreement}
        />
      </View>
      {needsAgreement && config.type !== TNCConfigType.VIEW_APPROVAL && (
        <>
          {layout.showButtonSeparator && <Separator />}
          {banner}
          <View paddingY={16} {...layout.buttonContainerStyle}>
            <ButtonPair
              left={{
                children: 'Nanti Saja',
                qaTag: 'button-tnc-later',
                disabled: isSaving,
                onClick: reject,
              }}
              right={{
                children: 'Setujui Semua',
                qaTag: 'button-tnc-agree',
                disabled: isSaving,
                onClick: agree,
              }}
            />
          </View>
        </>
      )}
    </View>
  )
}
