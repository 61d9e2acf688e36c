import type { ApolloCache, ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { useRef, useState } from 'react'
import { showMutationFailure } from '@/core/data/client/failureDialogLink'
import { isStoredForReplay } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
import type {
  IsUserFollowingObjectIDAndObjectType,
  IsUserFollowingObjectIDAndObjectTypeVariables,
} from '@/core/data/types'
import { t } from '@/shell/texts'
import FollowMutation from './operations/FollowMutation'
import IsUserFollowingObjectIDAndObjectTypeQuery from './operations/IsUserFollowingObjectIDAndObjectTypeQuery'
import UnfollowMutation from './operations/UnfollowMutation'
import { type Followed, writeFollowingFlag } from './updateFollowingStatusCache'

interface Follow extends Followed {
  isFollowing: boolean
  /** Updates the cache after the mutation has succeeded. */
  update: (cache: ApolloCache) => void
}

const failed = {
  message: t('common:error.code-500-v2.content'),
  variant: 'danger',
  position: 'sticky',
} as const

type TriggerAlert = (alert: typeof failed) => void

/**
 * Follows or unfollows an object. If that fails, an error is shown and the promise rejects. The promise also rejects,
 * but no error is shown, if the mutation was stored to be sent later, or if the object already had the new state.
 */
export async function followOrUnfollow(
  client: ApolloClient,
  { isFollowing, update, ...object }: Follow,
  triggerAlert: TriggerAlert,
) {
  const { mutation } = isFollowing ? FollowMutation : UnfollowMutation
  try {
    return await client.mutate({ mutation, variables: { follow: object }, update })
  } catch (failure) {
    const { message } = failure as DataError
    if (isStoredForReplay(failure as DataError)) throw failure
    // The reader already follows the object, or no longer does, for example because of a tap on another phone.
    if (message.includes(isFollowing ? 'duplicate key value' : 'Follow not found')) {
      writeFollowingFlag(client.cache, object, isFollowing)
      throw failure
    }
    // The mutation may have succeeded although its response was lost.
    const outcome = await lookUpOutcome(() => fetchIsFollowing(client, object))
    if (outcome === isFollowing) return update(client.cache)
    if (object.objectType === 'TOPIC') showMutationFailure()
    else triggerAlert(failed)
    throw failure
  }
}

export function useFollowOrUnfollow(triggerAlert: TriggerAlert) {
  const client = useApolloClient()
  const [isSending, setIsSending] = useState(false)
  const pending = useRef<Promise<unknown>>(undefined)
  /** A second tap during the mutation returns the first one's promise, and sends nothing. */
  const send = (follow: Follow) => {
    if (pending.current) return pending.current
    setIsSending(true)
    pending.current = followOrUnfollow(client, follow, triggerAlert).finally(() => {
      pending.current = undefined
      setIsSending(false)
    })
    return pending.current
  }
  return { send, isSending }
}

async function fetchIsFollowing(client: ApolloClient, variables: Followed) {
  const { data } = await client.query<
    IsUserFollowingObjectIDAndObjectType,
    IsUserFollowingObjectIDAndObjectTypeVariables
  >({
    query: IsUserFollowingObjectIDAndObjectTypeQuery.query,
    variables,
    fetchPolicy: 'network-only',
    context: lookUpContext,
  })
  return data?.IsUserFollowingObjectIDAndObjectType
}
