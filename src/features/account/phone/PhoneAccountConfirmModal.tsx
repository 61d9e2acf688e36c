import { useState } from 'react'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { ModalCard, Text, View } from '@/uikit'
import type { PhoneAccount } from './phoneAccounts'

interface Props {
  account: PhoneAccount
  doPhoneNumberLogin: (userID: string) => Promise<void>
  onClose: () => void
}

export function PhoneAccountConfirmModal({ account, doPhoneNumberLogin, onClose }: Props) {
  const { trackEvent } = useTracking()
  const [isBusy, setIsBusy] = useState(false)
  const confirm = () => {
    trackEvent({ name: EventTypes.CLICK_CHOOSE_ACCOUNT })
    setIsBusy(true)
    // After a failure, which `usePhoneLogin` has shown, the reader can try again.
    doPhoneNumberLogin(account.id).then(onClose, () => setIsBusy(false))
  }
  return (
    <ModalCard
      title={t('common:modal.confirmation', 'Konfirmasi')}
      width="90%"
      height="auto"
      onClose={onClose}
      actions={{
        cancel: { text: 'Batal', onClick: onClose, disabled: isBusy },
        proceed: { text: 'Ya', onClick: confirm, disabled: isBusy },
      }}
    >
      <Text>
        {t(
          'login:phone-number.modal.email-verification',
          'Apakah kamu yakin untuk memverifikasi nomor handphone tersebut pada akun di bawah?',
        )}
      </Text>
      <View marginY={24} flexAlignItems="center">
        <Text color="red">{account.name}</Text>
        <Text color="red">{account.email}</Text>
      </View>
    </ModalCard>
  )
}
