import type { ApolloCache } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { QUIET_FOLLOWS } from '@/core/data/client/failureDialogLink'
import { isHeldForReplay } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import type { Alert } from '@/shell/alerts/useBanner'
import { t } from '@/shell/texts'
import { type Followed, writeFollowingFlag } from './updateFollowingStatusCache'

/** Answers a follow or unfollow that failed, where the request layer leaves that to the screen. */
export function useFollowFailure(object: Followed, triggerAlert: Alert['triggerAlert']) {
  const { cache } = useApolloClient()
  return (error: DataError) => answerFollowFailure(error, object, cache, triggerAlert)
}

export function answerFollowFailure(
  error: DataError,
  object: Followed,
  cache: ApolloCache,
  triggerAlert: (alert: { message: string; variant: 'danger'; position: 'sticky' }) => void,
) {
  if (isHeldForReplay(error) || !QUIET_FOLLOWS.includes(object.objectType)) return
  // The server's words for what was done before, maybe on another phone.
  if (error.message.includes('duplicate key value')) writeFollowingFlag(cache, object, true)
  else if (error.message.includes('Follow not found')) writeFollowingFlag(cache, object, false)
  else {
    const message = t('common:error.code-500-v2.content')
    triggerAlert({ message, variant: 'danger', position: 'sticky' })
  }
}
