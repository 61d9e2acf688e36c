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
  const confirm = () => {
    trackEvent({ name: EventTypes.CLICK_CHOOSE_ACCOUNT })
    // After a failure, which has been told, the reader can try again.
    doPhoneNumberLogin(account.id).then(onClose, () => {})
  }
  return (
    <ModalCard
      title={t('common:modal.confirmation', 'Konfirmasi')}
      width="90%"
      height="auto"
      onClose={onClose}
      actions={{
        cancel: { text: 'Batal', onClick: onClose },
        proceed: { text: 'Ya', onClick: confirm },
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
