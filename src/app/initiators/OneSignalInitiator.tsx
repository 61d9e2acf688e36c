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

/** Ties the push service to the signed-in reader, and the tracker to the phone's subscription. */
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

/** Drawn afresh after every load of the reader's record. */
function PushUser({
  tracker,
  user,
}: {
  tracker: Tracker
  user?: FindCurrentUser['FindCurrentUser']
}) {
  useEffect(() => {
    const keep = ({ id, token }: PushSubscription) => {
      if (!id || !token) return
      // The vendor learns from the token when the app is removed.
      if (device.systemName === 'android') attribution.updateUninstallToken(token)
      tracker.cache.setItem('web_tracker_oneSignalPlayerID', id)
    }
    // On the first start the phone may have subscribed before anybody listened.
    push.subscription().then(keep, () => {})
    return push.onSubscriptionChange(keep)
  }, [tracker])
  useEffect(() => {
    if (!user) logOutGuest()
    else if (user.id) push.login(user.id)
  }, [user])
  return null
}

/** A member whose session can't be renewed at the moment is no guest, and keeps their notifications. */
async function logOutGuest() {
  await AuthHelper.refreshInFlight
  if (!getString('refresh_token')) push.logout()
}
