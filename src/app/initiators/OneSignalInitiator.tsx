import { type ReactNode, useEffect } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { getString } from '@/core/data/store'
import type { FindCurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { attribution } from '@/platform/attribution'
import { device } from '@/platform/device'
import { type PushSubscription, push } from '@/platform/push'
import { useOnAppOrConnectionReturn } from '@/shell/useOnAppOrConnectionReturn'
import type { Tracker } from '@/tracking/Tracker'

/** Logs the reader in to the push service, and stores the phone's push id for the tracker. */
export function OneSignalInitiator({
  tracker,
  children,
}: {
  tracker: Tracker
  children?: ReactNode
}) {
  const { data, loading, error, refetch } = useFindCurrentUserQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  useOnAppOrConnectionReturn(() => {
    const isMemberUnknown = !data?.FindCurrentUser && Boolean(getString('refresh_token'))
    if (error || isMemberUnknown) refetch().catch(() => {})
  })
  return (
    <>
      {!loading && <PushUser tracker={tracker} user={data?.FindCurrentUser} />}
      {children}
    </>
  )
}

/**
 * Isn't rendered while the current user is loading. So it remounts after every fetch, and its effects run again even if
 * the user is unchanged.
 */
function PushUser({
  tracker,
  user,
}: {
  tracker: Tracker
  user?: FindCurrentUser['FindCurrentUser']
}) {
  useEffect(() => {
    const storePushId = ({ id, token }: PushSubscription) => {
      if (!id || !token) return
      // With this token the vendor detects when the app is uninstalled.
      if (device.systemName === 'android') attribution.updateUninstallToken(token)
      tracker.cache.setItem('web_tracker_oneSignalPlayerID', id)
    }
    // On the first start the phone may have subscribed before this listener was added.
    push.subscription().then(storePushId, () => {})
    return push.onSubscriptionChange(storePushId)
  }, [tracker])
  useEffect(() => {
    if (!user) logOutGuest()
    else if (user.id) push.login(user.id)
  }, [user])
  return null
}

/**
 * Logs guests out of the push service. A reader whose session can't be refreshed at the moment still has a
 * `refresh_token`. So they stay logged in there, and still get their notifications.
 */
async function logOutGuest() {
  await AuthHelper.refreshInFlight
  if (!getString('refresh_token')) push.logout()
}
