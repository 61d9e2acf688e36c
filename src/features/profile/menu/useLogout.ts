import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { CurrentUser } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import type { MenuEntry } from './MenuSectionItem'

/** The row that ends the session. */
export function useLogout({ currentUser }: { currentUser?: CurrentUser | null }): MenuEntry {
  const client = useApolloClient()
  const tracker = useTrackerConsumer()
  const dispatcher = useDispatcher()
  const { trackEvent } = useTracking()
  const [isBusy, setIsBusy] = useState(false)

  async function logout() {
    if (!currentUser || isBusy) return
    setIsBusy(true)
    trackEvent({
      name: EventTypes.CLICK_LOGOUT,
      context: { profile_id: currentUser.id, profile_type: 'user' },
    })
    await Promise.allSettled([tracker.logout(), AuthHelper.logout(client)])
    // Screens that need a session put the login in their place.
    dispatcher.dispatchSimilar('authWrapperLogin', false)
    setIsBusy(false)
  }

  return {
    name: 'Keluar',
    icon: { name: 'logout' },
    onClick: () => void logout(),
    showSpinnerIndicator: isBusy,
  }
}
