import { use, useEffect, useEffectEvent, useRef } from 'react'
import { View } from '@/uikit'
import { CoveredContext } from './Coverable'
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
export function ServerDown({ loading, onRetry }: Props) {
  const retry = () => void Promise.resolve(onRetry()).catch(() => {})
  useRetryAfterLogin(retry)
  return (
    // In the middle, since the default interface's header lies over the top of its pages.
    <View style={{ flexGrow: 1, justifyContent: 'center' }}>
      <InvariantView
        type="server-down"
        title={`${t('common:ooops', 'Ooops')}...`}
        description={t('common:error.common.content', 'Ada kendala di server kami')}
      >
        <View marginTop={16} flexDirection="row" flexJustifyContent="center">
          <RetryButton loading={loading} onRetry={retry} />
        </View>
      </InvariantView>
    </View>
  )
}

/** A page also fails if the session has ended on the server. Then a login covers it, and comes back to the error. */
function useRetryAfterLogin(onLogin: () => void) {
  const isCovered = use(CoveredContext)
  const wasCovered = useRef(isCovered)
  const retry = useEffectEvent(onLogin)
  useEffect(() => {
    if (wasCovered.current && !isCovered) retry()
    wasCovered.current = isCovered
  }, [isCovered])
}
