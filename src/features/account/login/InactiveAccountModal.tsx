import { companyPage } from '@/features/profile/menu/companyPage'
import { useOpenPath } from '@/navigation/useOpenPath'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { Button, fontLineHeight, LabelLink, ModalCard, Text, View } from '@/uikit'

const inline = { lineHeight: fontLineHeight.small }

/** Explains why the account is inactive, with a link to the support. */
export function InactiveAccountModal({ closeModal }: { closeModal: () => void }) {
  const openPath = useOpenPath()
  const openSupport = () => {
    closeModal()
    openPath(companyPage('bantuan'))
  }
  return (
    <ModalCard width="90%" height="auto" onClose={closeModal}>
      <InvariantView
        type="account-not-active"
        title={t('common:inactive-account', 'Akun kamu belum aktif')}
      >
        <View marginTop={10}>
          <Text size="small" colorScheme="secondary" textAlign="center" qaTag="biography">
            {t('common:community-violate', 'Kamu melanggar ketentuan dalam')}{' '}
            <LabelLink
              text
              to={companyPage('panduan-komunitas')}
              style={inline}
              onClick={closeModal}
            >
              <Text size="small" color="cyan" underline>
                {t('common:community-guide', 'Panduan Komunitas Lorvanta')}
              </Text>
            </LabelLink>
          </Text>
        </View>
        <View marginTop={20}>
          <Button variant="primary" onClick={openSupport}>
            {t('common:contact-us', 'Hubungi kami')}
          </Button>
        </View>
      </InvariantView>
    </ModalCard>
  )
}
