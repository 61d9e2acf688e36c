import { firstValueFrom, from, timeout } from 'rxjs'
import { ConnectionIndicatorHelper } from './ConnectionIndicatorHelper'

/** A query may be held until a login, and the reader waits for the answer. */
const PATIENCE = 5000

/** For the question's query: in an outage the write is told as failed, and no page covers its screen. */
export const lookUpContext = { isPartOfWrite: true, singleFetch: true }

/**
 * Asks the server what became of a write that seems to have failed: perhaps only its answer was lost,
 * now or at an earlier try. Gives nothing when that can't be told now.
 */
export async function lookUpOutcome<Outcome>(ask: () => Promise<Outcome>) {
  if (!ConnectionIndicatorHelper.isConnected) return undefined
  return firstValueFrom(from(ask()).pipe(timeout(PATIENCE))).catch(() => undefined)
}
