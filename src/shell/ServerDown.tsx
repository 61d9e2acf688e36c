import { View } from '@/uikit'
import { InvariantView } from './InvariantView'
import { RetryButton } from './RetryButton'
import { t } from './texts'

interface Props {
  /** The next try is under way. */
  loading?: boolean
  /** It may reject, as a refetch does: the view then simply stays. */
  onRetry: () => unknown
}

/** Stands in place of a page or a list that has nothing to show after a failure. */
export const ServerDown = ({ loading, onRetry }: Props) => (
  // In the middle, since the default interface's header lies over the top of its pages.
  <View style={{ flexGrow: 1, justifyContent: 'center' }}>
    <InvariantView
      type="server-down"
      title={`${t('common:ooops', 'Ooops')}...`}
      description={t('common:error.common.content', 'Ada kendala di server kami')}
    >
      <View marginTop={16} flexDirection="row" flexJustifyContent="center">
        <RetryButton loading={loading} onRetry={() => Promise.resolve(onRetry()).catch(() => {})} />
      </View>
    </InvariantView>
  </View>
)
