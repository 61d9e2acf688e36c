const lifetime = 60 * 60_000

/**
 * Tokens say whose they are and when they were made, so that they outlive a restart of the sandbox.
 * The control address can declare all access tokens made so far expired, or all sessions unknown.
 */
export function openSession(world, userID) {
  const now = Math.max(Date.now(), world.expiredUntil + 1, world.forgottenUntil + 1)
  const made = `${userID}.${now.toString(36)}.${(world.serial++).toString(36)}`
  return {
    access_token: `access.${made}`,
    refresh_token: `refresh.${made}`,
    expires_at: new Date(Date.now() + lifetime).toISOString(),
  }
}

/** The reader behind a request; for a token that doesn't count, the reason in `tokenStatus`. */
export function readerOf(world, authorization) {
  const token = authorization?.replace(/^Bearer\s*/i, '')
  if (!token) return {}
  const session = readToken(world, token, 'access')
  if (!session) return { tokenStatus: 'notfound' }
  const isExpired = session.made + lifetime < Date.now() || session.made <= world.expiredUntil
  return isExpired ? { tokenStatus: 'expired' } : { reader: session.user }
}

export function readToken(world, token, kind) {
  const [written, userID, made] = String(token).split('.')
  const user = written === kind && world.users.find(({ id }) => id === userID)
  const time = Number.parseInt(made, 36)
  if (!user || user.deletedAt || !(time > world.forgottenUntil)) return null
  return { user, made: time }
}
