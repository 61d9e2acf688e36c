import { useApolloClient } from '@apollo/client/react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'

/** Ends the session, also for the analytics. It never fails. */
export function useSignOut() {
  const client = useApolloClient()
  const tracker = useTrackerConsumer()
  const dispatcher = useDispatcher()
  return async () => {
    await Promise.allSettled([tracker.logout(), AuthHelper.logout(client)])
    // Screens that need a session put the login in their place.
    dispatcher.dispatchSimilar('authWrapperLogin', false)
  }
}
