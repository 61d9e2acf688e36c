import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { Button, View } from '@/uikit'

interface Props {
  loading: boolean
  handleRetry: () => void
}

export const DigestErrorView = ({ loading, handleRetry }: Props) => (
  <InvariantView
    type="not-found-page"
    title={t('common:error.code-404.title', 'Maaf, halaman tidak ditemukan')}
    description={t(
      'common:error.code-404.desc',
      'Tapi tenang, masih banyak konten menarik lainnya',
    )}
  >
    <View marginTop={16}>
      <Button round variant="primary" disabled={loading} onClick={handleRetry}>
        {loading
          ? t('common:loading', 'Sedang memuat')
          : t('common:try-reloading', 'Coba muat ulang')}
      </Button>
    </View>
  </InvariantView>
)
