import { getString, setString } from '@/core/data/store'

const STORAGE_KEY = 'summary-notification-seen'
const RETRY_DELAY = 200
const MAX_WAIT = 5000

/** Stores which daily digests the reader has opened, and calls the listeners of their cards. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know this class by its name
export class SummaryIdsNotificationHelper {
  static readonly callbacks = new Map<string, () => void>()

  static onSummaryIdsChanged(id: string, hideBehaviour: string | undefined, callback: () => void) {
    SummaryIdsNotificationHelper.callbacks.set(getCallbackKey(id, hideBehaviour), callback)
  }

  /**
   * Calls the listeners of a digest's card. A push can open the digest before its card has mounted, so this waits for a
   * listener, but only for `MAX_WAIT`, because the card may show another digest.
   */
  static async callSummaryIdCallback(id: string, skipSave = false) {
    if (!skipSave) storeAsSeen(id)
    for (let waited = 0; waited <= MAX_WAIT; waited += RETRY_DELAY) {
      const { callbacks } = SummaryIdsNotificationHelper
      const listeners = [getCallbackKey(id, 'DISSAPEARED'), id].flatMap(
        key => callbacks.get(key) ?? [],
      )
      if (listeners.length > 0) {
        for (const listener of listeners) listener()
        return
      }
      await new Promise(resolve => setTimeout(resolve, RETRY_DELAY))
    }
  }

  static async summaryCardShouldMarkAsSeen(id: string) {
    return readSeen().includes(id)
  }
}

const getCallbackKey = (id: string, hideBehaviour?: string) =>
  hideBehaviour ? `${id}:${hideBehaviour}` : id

const readSeen = () => getString(STORAGE_KEY).split(',').filter(Boolean)

function storeAsSeen(id: string) {
  const seen = readSeen()
  if (!seen.includes(id)) setString(STORAGE_KEY, [...seen, id].join(','))
}
