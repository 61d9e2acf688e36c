import { t } from '@/shell/texts'
import { Button, ModalCard, Text, View } from '@/uikit'

export const ModalFeatureOnlyOnDesktop = ({ onClose }: { onClose: () => void }) => (
  <ModalCard
    // On a narrow phone the texts take more lines, and would push the button out of sight.
    height="auto"
    width="90%"
    position="center"
    onClose={onClose}
    title={
      <Text size="display-small" fontWeight="medium">
        {t('common:feature-not-available', 'Fitur Belum Tersedia')}
      </Text>
    }
  >
    <Text>
      {t(
        'notification:desktop-usage-suggestion',
        'Untuk mengedit konten silahkan gunakan lorvanta versi dekstop',
      ).trim()}
    </Text>
    <View width="100%" marginTop={8} flexDirection="row" flexJustifyContent="flex-end">
      <Button variant="primary" onClick={onClose}>
        {t('common:closed', 'Tutup')}
      </Button>
    </View>
  </ModalCard>
)
