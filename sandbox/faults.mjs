import { setTimeout as wait } from 'node:timers/promises'
import { sendHtml, sendJson } from './http.mjs'

/**
 * Lets requests fail. A fault names an operation of the content API or the beginning of a path, how long the response
 * is delayed (`delay`, in milliseconds, or "heal" for until `control/heal`), what is sent in its place (`with`), and
 * for how many requests (`times`; without it until `control/heal` or `control/reset`).
 */
export function addFault(world, { operation, path, delay, with: reply, times, ...details }) {
  let heal
  world.faults.push({
    operation,
    path,
    delay: delay === 'heal' ? 0 : Number(delay ?? 0),
    healed:
      delay === 'heal' &&
      new Promise(resolve => {
        heal = resolve
      }),
    heal,
    reply,
    left: times === undefined ? Number.POSITIVE_INFINITY : Number(times),
    details,
  })
}

export function endFaults(world) {
  for (const { heal } of world.faults.splice(0)) heal?.()
}

export function takeFault(world, { path, operations, isUnderstood }) {
  const fault = world.faults.find(
    entry =>
      entry.left > 0 &&
      // `lost` and `late` need a request that is carried out, not one that gets `PersistedQueryNotFound`.
      (!['lost', 'late'].includes(entry.reply) || isUnderstood()) &&
      (entry.operation ? operations.includes(entry.operation) : path.startsWith(entry.path)),
  )
  if (fault) fault.left -= 1
  return fault
}

/** Applies the fault. Returns true if the request must not be carried out. */
export async function applyFault(fault, exchange) {
  const { response } = exchange
  // A gateway times out, and the request is carried out only after the delay.
  if (fault.reply === 'late') sendJson(response, { message: 'Endpoint request timed out' }, 504)
  if (fault.delay > 0) await wait(fault.delay)
  await fault.healed
  const status = Number(fault.reply)
  if (status >= 200) {
    sendJson(response, { error: { code: status } }, status)
    return true
  }
  if (fault.reply === 'html') {
    sendHtml(response, '<html><body><h1>Masuk ke Wi-Fi Kafe</h1></body></html>')
    return true
  }
  if (fault.reply === 'drop') {
    response.destroy()
    return true
  }
  // The request is carried out, but the response is a gateway's timeout.
  if (fault.reply === 'lost') response.isLost = true
  if (fault.reply === 'short') exchange.isShort = true
  if (fault.reply === 'error') exchange.errorFault = fault
  return false
}
