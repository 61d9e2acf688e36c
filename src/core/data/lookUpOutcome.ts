import { firstValueFrom, from, timeout } from 'rxjs'
import { ConnectionIndicatorHelper } from './ConnectionIndicatorHelper'

/** In milliseconds. Shorter than `RESPONSE_TIMEOUT`, because the reader is waiting. */
const LOOK_UP_TIMEOUT = 5000

/**
 * The context for the query that is passed to `lookUpOutcome`. In an outage the query then fails at once, and the
 * screen can show that the mutation has failed. Otherwise the server-down page would cover the screen.
 *
 * Without deduplication, because the same query can be in flight already: from before the mutation, or for the previous
 * user.
 */
export const lookUpContext = {
  isPartOfMutation: true,
  singleFetch: true,
  queryDeduplication: false,
}

/**
 * Finds out with a query whether a failed mutation has succeeded nevertheless, because only its response was lost.
 * Resolves to undefined if the phone is offline, or if the query fails or takes too long.
 */
export async function lookUpOutcome<Outcome>(query: () => Promise<Outcome>) {
  if (!ConnectionIndicatorHelper.isConnected) return undefined
  return firstValueFrom(from(query()).pipe(timeout(LOOK_UP_TIMEOUT))).catch(() => undefined)
}
