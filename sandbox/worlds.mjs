import { createFlags } from './rest/configuration.mjs'

const worlds = new Map()

/**
 * One world holds everything that a reader can change. A request that carries the header
 * "x-sandbox" has its own, so that tests can run side by side; all others share one.
 */
export function worldOf(exchange) {
  const name = exchange.headers['x-sandbox'] ?? exchange.query['x-sandbox'] ?? ''
  if (!worlds.has(name)) worlds.set(name, createWorld(name))
  return worlds.get(name)
}

export const forgetWorld = world => worlds.delete(world.name)

function createWorld(name) {
  return {
    name,
    digests: new Map(),
    flags: createFlags(),
    appStatus: { showBlockBanner: false, maintenance: false },
    events: [],
    links: [],
    aliases: new Map(),
  }
}
