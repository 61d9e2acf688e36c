import { useFollowHandler } from '@/features/sharing/reimagined/useFollowHandler'
import { EventTypes } from '@/tracking/constants'
import type { Tracking } from '@/tracking/layer'

/** The props of the notifications button in `uikit2`. Notifications are sent to the followers of a thread. */
export function useRunningNewsBell(id: string, trackEvent: Tracking['trackEvent']) {
  const { isFollowed, toogleFollow, loading } = useFollowHandler({
    id,
    type: 'COLLECTION',
    appearance: {
      follow: { message: 'Notifikasi Breaking News ini berhasil diaktifkan' },
      unfollow: { message: 'Notifikasi Breaking News ini dinonaktifkan' },
    },
  })
  return {
    isFollowed,
    disabled: loading,
    isLoading: loading,
    onClick() {
      toogleFollow()
      trackEvent({ name: isFollowed ? EventTypes.CLICK_UNSUBSCRIBE : EventTypes.CLICK_SUBSCRIBE })
    },
  }
}
