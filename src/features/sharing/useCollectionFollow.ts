import { useApolloClient } from '@apollo/client/react'
import { EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'
import { updateFollowingStatusCache } from './updateFollowingStatusCache'

interface Options {
  onFollowed: () => void
  onAlreadyFollowed: () => void
  /** Added to the events for following and unfollowing. */
  trackingData?: TrackingPart
}

type Toggle = () => Promise<unknown>

/**
 * Follows and unfollows a collection with the `toggleFollow` of a `FollowHandler`. If the server rejects the change
 * because it already has the new state, the cache is corrected.
 */
export function useCollectionFollow(objectID: string, options: Options) {
  const { cache } = useApolloClient()
  const { trackEvent } = useTracking(options.trackingData)
  const correct = (isFollowing: boolean) =>
    updateFollowingStatusCache({ objectID, objectType: 'COLLECTION', isFollowing })(cache)

  return {
    follow(toggle: Toggle) {
      trackEvent({ name: EventTypes.CLICK_SUBSCRIBE })
      toggle().then(options.onFollowed, error => {
        if (!isAbout(error, 'duplicate key value')) return
        options.onAlreadyFollowed()
        correct(true)
      })
    },
    unfollow(toggle: Toggle) {
      trackEvent({ name: EventTypes.CLICK_UNSUBSCRIBE })
      toggle().catch(error => {
        if (isAbout(error, 'Follow not found')) correct(false)
      })
    },
  }
}

const isAbout = (error: unknown, what: string) =>
  error instanceof Error && error.message.includes(what)
