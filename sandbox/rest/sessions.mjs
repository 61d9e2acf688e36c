const lifetime = 60 * 60_000

/**
 * A token contains its user's id and the time when it was created, so that it is still valid after a restart of the
 * sandbox. `control/expire` makes all existing access tokens expire, `control/forget` ends all existing sessions.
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

/** The reader who sent the request. If the token isn't valid, `tokenStatus` has the reason. */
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
