import { outage } from '@/core/data/parkedOperations'
import { setString } from '@/core/data/store'
import { device } from '@/platform/device'
import { settings } from '@/settings'
import { registeredFeatures } from '@/shell/flags'
import { registeredExperiments } from './activeExperiments'

const configuration = settings.PUBLIC_DEVTOOLS_API_CDN
const uncached = {
  'Cache-Control': 'no-cache',
  Pragma: 'no-cache',
  accept: '*/*',
  'content-type': 'application/json',
}

/**
 * Stores every flag with its value for this release stage. The new values are used the next time the flags are read.
 */
export async function getServerFeatureFlagValues(userAliasId?: string) {
  if (!userAliasId || registeredFeatures.length === 0) return
  await fetchAndStore(
    `ff-server:${userAliasId}`,
    `${configuration}/feature-flags`,
    uncached,
    flags =>
      (flags as { name: string; value: Record<string, unknown> }[]).map(({ name, value }) => [
        name,
        value[settings.RELEASE_STAGE],
      ]),
  )
}

/**
 * Stores the sites whose embeds, such as video players, react to taps inside a story. A tap on any other embed opens
 * the page of the embed (see `EmbedClickOverlay`).
 */
export const getWhitelistSiteList = () =>
  fetchAndStore('whitelist-site', `${configuration}/site-whitelist`, uncached, sites =>
    sites
      .map(site => (site as { siteName?: unknown } | null)?.siteName)
      .filter(name => typeof name === 'string'),
  )

/** Stores the redirects from the website's old paths to the new ones, with the old path as the key. */
export const getUrlRedirectConfig = () =>
  fetchAndStore('redirect-configs', `${configuration}/url-redirect`, uncached, entries =>
    (entries as { from: string }[]).map(entry => [entry.from.toLowerCase(), entry]),
  )

export async function getServerActiveExperiments(userAliasId?: string) {
  if (!userAliasId || registeredExperiments.size === 0) return
  const host = settings.PUBLIC_AB_TEST_HOST.replace('http://', 'https://')
  const url = `${host}/ab-test/v1/assign?uid=${userAliasId}`
  await fetchAndStore(
    `abtest-server:${userAliasId}`,
    url,
    {},
    buckets => buckets,
    reply => {
      return (reply as { data?: { buckets?: unknown } }).data?.buckets
    },
  )
}

/**
 * Fetches the app status, and sets `outage.page`. Resolves to true if the server has closed the app. A response with a
 * `deviceId` is meant for that device only.
 */
export async function isClosedByService(): Promise<boolean> {
  try {
    const reply = await fetch(`${settings.PUBLIC_LORVANTA_HOST}/app-status`)
    const status = await reply.json()
    const isForThisDevice = !('deviceId' in status) || status.deviceId === device.uniqueId()
    outage.page = isForThisDevice && status.maintenance ? 'Maintenance' : 'ServerDown'
    return isForThisDevice && Boolean(status.showBlockBanner)
  } catch {
    return false
  }
}

/** Fetches a list and stores it under `key`. If the request fails, the previous list stays stored. */
async function fetchAndStore(
  key: string,
  url: string,
  headers: Record<string, string>,
  toStored: (list: unknown[]) => unknown[],
  getList: (reply: unknown) => unknown = reply => reply,
) {
  try {
    const reply = await fetch(url, { headers })
    if (!reply.ok) return
    const list = getList(await reply.json())
    if (Array.isArray(list)) setString(key, JSON.stringify(toStored(list)))
  } catch {
    // The list is fetched again at the next start at the latest.
  }
}
