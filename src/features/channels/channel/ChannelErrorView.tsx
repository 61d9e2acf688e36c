import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { Button, View } from '@/uikit'

export const ChannelErrorView = ({ onRetry }: { onRetry: () => void }) => (
  <InvariantView
    title={t('common:error.code-500.title', '500 - Internal Server Error')}
    description={t(
      'common:error.code-500.desc',
      'Maaf, sedang terjadi kesalahan pada server kami, silahkan coba beberapa saat lagi',
    )}
  >
    <View marginTop={16}>
      <Button variant="primary" onClick={onRetry}>
        {t('common:try-reloading', 'Coba Muat Ulang')}
      </Button>
    </View>
  </InvariantView>
)
