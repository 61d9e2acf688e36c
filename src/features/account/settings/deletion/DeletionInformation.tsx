import { companyPage } from '@/features/profile/menu/companyPage'
import { useOpenPath } from '@/navigation/useOpenPath'
import { links } from '@/platform/links'
import { settings } from '@/settings'
import { t } from '@/shell/texts'
import { Text } from '@/uikit'

export function DeletionInformation() {
  const openPath = useOpenPath()
  const address = settings.ACCOUNT_CONTACT_EMAIL_ADDRESS
  return (
    <Text>
      Untuk informasi lebih lengkap, kamu dapat membaca{' '}
      <Text
        color="blue"
        accessibilityRole="link"
        onPress={() => openPath(companyPage('ketentuan-dan-kebijakan-privasi'))}
      >
        {t('common:terms-and-privacy-policy', 'Ketentuan dan Kebijakan Privasi')}
      </Text>{' '}
      atau kamu dapat menghubungi:{' '}
      <Text
        color="blue"
        accessibilityRole="link"
        onPress={() => links.openURL(`mailto:${address}`).catch(() => {})}
      >
        {address}
      </Text>
    </Text>
  )
}
