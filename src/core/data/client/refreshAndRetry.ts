import type { ApolloLink } from '@apollo/client'
import { concat, concatAll, defer, from, mergeMap } from 'rxjs'
import { AuthHelper, isRefreshRejected, type SessionTracker } from '../AuthHelper'
import { getString } from '../store'
import { isMutation } from './mayRepeat'
import { isCurrentUserQuery } from './readerLink'
import { getSentToken, type Results } from './retryOperation'

/**
 * Refreshes the session whose token was rejected, and retries the request with the new token. If the server rejects the
 * refresh, too (`isRefreshRejected`), the request is retried without a token.
 *
 * If the refresh is slow or fails in another way, the session may still be valid. A query is then retried without a
 * token. A mutation without a token would be rejected, and `handleRejection` would end the session. So a mutation waits
 * for the slow refresh, and fails if the token is still the rejected one after it.
 */
export function refreshAndRetry(
  operation: ApolloLink.Operation,
  tracker: SessionTracker,
  retry: (accessToken?: string) => Results,
): Results {
  const rejected = getSentToken(operation)
  const retryAfterRefresh = () =>
    defer(() => waitForRefresh(rejected)).pipe(mergeMap(token => retry(token)))
  const onFailure = (failure: unknown) => {
    if (isRefreshRejected(failure)) return retry()
    if (isMutation(operation)) return retryAfterRefresh()
    if (!isCurrentUserQuery(operation)) return retry()
    // Screens need the current user at once. So during a slow refresh they first get null, and the user after it.
    return AuthHelper.refreshInFlight ? concat(retry(), retryAfterRefresh()) : retryAfterRefresh()
  }
  return from(getNewToken(rejected, tracker).then(retry, onFailure)).pipe(concatAll())
}

async function getNewToken(rejected: string | undefined, tracker: SessionTracker) {
  const stored = getString('access_token')
  // Another request has refreshed the session already.
  if (stored && stored !== rejected) return stored
  // Forced, because the stored expiry says nothing about a token that was rejected.
  return (await AuthHelper.refreshingAccessToken(tracker, true))?.access_token
}

/**
 * Waits for a refresh that takes longer than the timeout of `refreshingAccessToken`. Throws if the stored token is
 * still the rejected one. Returns an empty string if the session has ended.
 */
async function waitForRefresh(rejected: string | undefined) {
  await AuthHelper.refreshInFlight
  const stored = getString('access_token')
  if (stored === rejected) throw new Error('The session can’t be renewed now')
  return stored
}
