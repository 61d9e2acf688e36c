/*
 * Keeps what the app reports in the world of the request, so that other code can read it there.
 * Events and push links are appended to lists, and aliases are kept in a map by user.
 */
import { sendJson } from '../http.mjs'

export const trackingRoutes = [
  [/^\/tracker\/v3\/track$/, storeEvents],
  [/^\/user\/[^/]*\/alias$/, serveAlias],
  [/^\/notification\/onesignal\/map$/, storePushLink],
]

function storeEvents({ response, json }, world) {
  const batch = json()
  if (!Array.isArray(batch) || batch.length === 0 || batch.length > 25) {
    return sendJson(response, { message: 'a batch holds 1 to 25 events' }, 400)
  }
  // `{ data: x }` is stored as `x`, an entry without `data` as a whole.
  world.events.push(...batch.map(entry => entry?.data ?? entry))
  sendJson(response, { message: 'ok' })
}

/** A user keeps the first alias, whatever the app sends later. */
function serveAlias({ response, path, query }, world) {
  const user = path.split('/')[2]
  if (!world.aliases.has(user)) world.aliases.set(user, query.alias_id || `alias-${user}`)
  sendJson(response, { data: { user_alias_id: world.aliases.get(user) } })
}

function storePushLink({ response, json }, world) {
  world.links.push(json())
  sendJson(response, { message: 'ok' })
}
