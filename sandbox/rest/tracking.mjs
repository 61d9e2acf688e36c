import { sendJson } from '../http.mjs'

export const trackingRoutes = [
  [/^\/tracker\/v3\/track$/, keepEvents],
  [/^\/user\/[^/]*\/alias$/, answerAlias],
  [/^\/notification\/onesignal\/map$/, keepLink],
]

function keepEvents({ response, json }, world) {
  const batch = json()
  if (!Array.isArray(batch) || batch.length === 0 || batch.length > 25) {
    return sendJson(response, { message: 'a batch holds 1 to 25 events' }, 400)
  }
  world.events.push(...batch.map(entry => entry?.data ?? entry))
  sendJson(response, { message: 'ok' })
}

/** One reader keeps one alias, whatever the app proposes later. */
function answerAlias({ response, path, query }, world) {
  const user = path.split('/')[2]
  if (!world.aliases.has(user)) world.aliases.set(user, query.alias_id || `alias-${user}`)
  sendJson(response, { data: { user_alias_id: world.aliases.get(user) } })
}

function keepLink({ response, json }, world) {
  world.links.push(json())
  sendJson(response, { message: 'ok' })
}
