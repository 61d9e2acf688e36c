import { firstValueFrom, from, timeout } from 'rxjs'
import { ConnectionIndicatorHelper } from './ConnectionIndicatorHelper'

/** Shorter than a request's own timeout, and than a slow refresh of the session, because the reader is waiting. */
const LOOK_UP_TIMEOUT = 5000

/**
 * The context for `query`. In an outage that query then fails at once, and the screen shows that the mutation has
 * failed, rather than be covered by the server-down page.
 */
export const lookUpContext = { isPartOfMutation: true, singleFetch: true }

/**
 * Queries whether a mutation that seems to have failed did succeed: perhaps only its response was lost, now or at an
 * earlier attempt. Resolves to undefined if the query fails, too.
 */
export async function lookUpOutcome<Outcome>(query: () => Promise<Outcome>) {
  if (!ConnectionIndicatorHelper.isConnected) return undefined
  return firstValueFrom(from(query()).pipe(timeout(LOOK_UP_TIMEOUT))).catch(() => undefined)
}
