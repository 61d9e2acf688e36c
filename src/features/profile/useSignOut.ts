import { useApolloClient } from '@apollo/client/react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'

/** Logs the reader out, also in the analytics. It never rejects. */
export function useSignOut() {
  const client = useApolloClient()
  const tracker = useTrackerConsumer()
  const dispatcher = useDispatcher()
  return async () => {
    await Promise.allSettled([tracker.logout(), AuthHelper.logout(client)])
    // On this event `AuthorizedViewWrapper` replaces the screens that need a session with the login page.
    dispatcher.dispatchSimilar('authWrapperLogin', false)
  }
}
