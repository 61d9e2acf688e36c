import { use, useEffect, useEffectEvent, useRef } from 'react'
import { View } from '@/uikit'
import { CoveredContext } from './Coverable'
import { InvariantView } from './InvariantView'
import { RetryButton } from './RetryButton'
import { t } from './texts'

interface Props {
  /** Whether the retry is running. */
  loading?: boolean
  /** May return a promise that rejects, as `refetch` does. The error then stays visible. */
  onRetry: () => unknown
}

/** Rendered in place of a page or a list that has no data because of an error. */
export function ServerDown({ loading, onRetry }: Props) {
  const retry = () => void Promise.resolve(onRetry()).catch(() => {})
  useRetryAfterLogin(retry)
  return (
    // Vertically centred, because the default interface's header covers the top of the page.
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

/**
 * Retries after a login. The order of events: the session ends on the server, a page fails to load because of that, a
 * login covers the page, and after the login the page is visible again, still with the error.
 */
function useRetryAfterLogin(onLogin: () => void) {
  const isCovered = use(CoveredContext)
  const wasCovered = useRef(isCovered)
  const retry = useEffectEvent(onLogin)
  useEffect(() => {
    if (wasCovered.current && !isCovered) retry()
    wasCovered.current = isCovered
  }, [isCovered])
}
