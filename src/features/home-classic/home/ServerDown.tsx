import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { Button, View } from '@/uikit'

/** Stands in place of a feed that has nothing to show after a failure. */
export const ServerDown = ({ loading, onRetry }: { loading: boolean; onRetry: () => void }) => (
  <InvariantView
    type="server-down"
    title={`${t('common:ooops', 'Ooops')}...`}
    description={t('common:error.common.content', 'Ada kendala di server kami')}
  >
    <View marginTop={16} flexDirection="row" flexJustifyContent="center">
      <Button variant="primary" disabled={loading} onClick={onRetry}>
        {loading
          ? t('common:loading', 'Sedang memuat')
          : t('common:try-reloading', 'Coba muat ulang')}
      </Button>
    </View>
  </InvariantView>
)
