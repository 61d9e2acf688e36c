import { useState } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useSignOut } from '../useSignOut'
import type { MenuRow } from './MenuSectionItem'

/** The menu row that logs the reader out. */
export function useLogout({ currentUser }: { currentUser?: CurrentUser | null }): MenuRow {
  const signOut = useSignOut()
  const { trackEvent } = useTracking()
  const [isBusy, setIsBusy] = useState(false)

  async function logout() {
    if (!currentUser || isBusy) return
    setIsBusy(true)
    trackEvent({
      name: EventTypes.CLICK_LOGOUT,
      context: { profile_id: currentUser.id, profile_type: 'user' },
    })
    await signOut()
    setIsBusy(false)
  }

  return {
    name: 'Keluar',
    icon: { name: 'logout' },
    onClick: () => void logout(),
    showSpinnerIndicator: isBusy,
  }
}
