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
    // Screens that need a session render the login page instead.
    dispatcher.dispatchSimilar('authWrapperLogin', false)
  }
}
