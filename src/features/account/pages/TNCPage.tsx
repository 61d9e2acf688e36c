import { useState } from 'react'
import { TNCConfigType } from '@/core/data/TNCConfigType'
import { useStackNavigation } from '@/navigation/routes'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { TNCApproval } from '../terms/TNCApproval'
import { TNCRejectModal } from '../terms/TNCRejectModal'

const inset = { paddingX: 20 }

export default function TNCPage() {
  const navigation = useStackNavigation()
  const [isRejecting, setIsRejecting] = useState(false)
  return (
    <Track part={{ page: PageTypes.TERMS_CONDITIONS }} dispatchOnMount>
      <TNCApproval
        showButtonSeparator
        rendererStyle={inset}
        buttonContainerStyle={inset}
        config={{ type: TNCConfigType.NEED_APPROVAL, onReject: () => setIsRejecting(true) }}
      />
      <TNCRejectModal
        isVisible={isRejecting}
        onBack={() => setIsRejecting(false)}
        onConfirm={() => {
          setIsRejecting(false)
          navigation.goBack()
        }}
      />
    </Track>
  )
}
