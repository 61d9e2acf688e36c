/*
 * Creates the app's one `Tracker`, together with the cache that other modules read the session
 * from, and gives it the two requests it depends on. Events leave through `track` of
 * `BatchTracker`, aliases come from `fetchUserAliasID`, and `fetchLinker` reports identities that
 * have a push subscription.
 */
import { Header } from '@/core/data/store'
import { device } from '@/platform/device'
import { settings } from '@/settings'
import { AppTrackerCache } from './AppTrackerCache'
import { AppTrackerDevice } from './AppTrackerDevice'
import { track } from './BatchTracker'
import { Tracker } from './Tracker'
import { type LinkerRecord, NO_SUBSCRIPTION } from './trackerRecords'

export const trackerCache = new AppTrackerCache()

export const trackerInstance = new Tracker(
  trackerCache,
  track,
  fetchUserAliasID,
  fetchLinker,
  new AppTrackerDevice(),
  'app',
  device.appVersion,
  1000,
  1800,
)

async function fetchUserAliasID(request: { user_id: string; user_alias_id: string }) {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the setting contains this placeholder
  const address = settings.PUBLIC_LORVANTA_ALIAS_HOST.replace('${userID}', request.user_id)
  const response = await fetch(`${address}?alias_id=${request.user_alias_id}`)
  // `data` may be missing, in which case the caller gets undefined. A failed request or invalid
  // JSON rejects.
  const { data } = (await response.json()) as { data?: { user_alias_id?: string } }
  return data
}

async function fetchLinker(record: LinkerRecord): Promise<unknown> {
  // Resolves without a request, so for the caller this looks like a success.
  if (record.onesignal_id === NO_SUBSCRIPTION) return record
  const response = await fetch(settings.PUBLIC_NOTIFICATION_LINKER_SERVICE, {
    method: 'POST',
    headers: { 'Content-Type': Header.ContentType.JSON },
    body: JSON.stringify(record),
  })
  return response.json()
}
