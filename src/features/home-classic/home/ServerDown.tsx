import { InvariantView } from '@/shell/InvariantView'
import { RetryButton } from '@/shell/RetryButton'
import { t } from '@/shell/texts'
import { View } from '@/uikit'

/** Stands in place of a feed that has nothing to show after a failure. */
export const ServerDown = ({ loading, onRetry }: { loading: boolean; onRetry: () => void }) => (
  <InvariantView
    type="server-down"
    title={`${t('common:ooops', 'Ooops')}...`}
    description={t('common:error.common.content', 'Ada kendala di server kami')}
  >
    <View marginTop={16} flexDirection="row" flexJustifyContent="center">
      <RetryButton loading={loading} onRetry={onRetry} />
    </View>
  </InvariantView>
)
