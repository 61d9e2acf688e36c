import { createUser } from '../content/people.mjs'
import { sendJson } from '../http.mjs'
import { openSession, readerOf, readToken } from './sessions.mjs'

/** Links in mails carry a token; one that begins with "basi" has gone stale. */
const isStale = token => !token || String(token).startsWith('basi')

export const accountRoutes = [
  [/^\/auth\/user\/login$/, logIn],
  [/^\/auth\/provider\/(google|apple|facebook)\/authorize$/, logInByProvider],
  [/^\/auth\/refresh_token$/, refresh],
  [/^\/auth\/user\/logout$/, ({ response }) => sendJson(response, { message: 'ok' })],
  [/^\/auth\/user\/registration$/, register],
  [
    /^\/auth\/user\/registration\/(email\/status|resend)$/,
    ({ response }) => sendJson(response, { ttl: 60 }),
  ],
  [
    /^\/auth\/user\/(registration\/token\/status|email\/verify|password\/recovery\/verify_token)$/,
    checkToken,
  ],
  [/^\/auth\/user\/verify_registration$/, finishRegistration],
  [/^\/auth\/user\/verify_registration_by_invitation$/, finishByInvitation],
  [/^\/auth\/user\/password\/recovery$/, recoverPassword],
  [/^\/auth\/user\/password\/recovery\/formsubmit$/, finishRecovery],
  [/^\/auth\/user\/password\/set$/, setPassword],
]

const refuse = (response, message, status = 400) => sendJson(response, { message }, status)
const accountOf = (world, email) =>
  world.accounts.find(account => account.email === String(email).trim().toLowerCase())

function logIn({ response, json }, world) {
  const { email, password } = json() ?? {}
  const account = accountOf(world, email)
  if (!account || account.password !== password)
    return refuse(response, 'Email atau password salah', 401)
  if (account.user.status !== 'ACTIVE')
    return refuse(response, 'user is inactive or being banned', 410)
  sendJson(response, openSession(world, account.user.id))
}

/** The provider's code names the account here: "dibekukan" is refused, anything else is Sari. */
function logInByProvider({ response, json }, world) {
  const isInactive = String(json()?.code).includes('dibekukan')
  if (isInactive) return refuse(response, 'user is inactive or being banned', 410)
  sendJson(response, openSession(world, world.accounts[0].user.id))
}

function refresh({ response, json }, world) {
  const session = readToken(world, json()?.refresh_token, 'refresh')
  if (!session)
    return sendJson(response, { error: { code: 404, message: 'session not found' } }, 404)
  sendJson(response, openSession(world, session.user.id))
}

function register({ response, json }, world) {
  const email = String(json()?.email ?? '')
    .trim()
    .toLowerCase()
  if (!email.includes('@')) return refuse(response, 'Email tidak valid')
  sendJson(response, { is_new_user: !accountOf(world, email) })
}

function checkToken({ response, json }) {
  if (isStale(json()?.token)) return refuse(response, 'token expired', 410)
  sendJson(response, { message: 'ok' })
}

function finishRegistration({ response, json }, world) {
  const { email, token, password } = json() ?? {}
  if (isStale(token)) return refuse(response, 'Link verifikasi sudah tidak berlaku', 410)
  openAccount(world, email, password)
  sendJson(response, { message: 'ok' })
}

function finishByInvitation({ response, json }, world) {
  const { invitation_token: token, password } = json() ?? {}
  if (isStale(token)) {
    return sendJson(response, { error: { message: 'Undangan sudah tidak berlaku' } }, 410)
  }
  const email = `anggota${world.serial++}@lorvanta.example`
  openAccount(world, email, password)
  sendJson(response, { email })
}

function openAccount(world, email, password) {
  const known = accountOf(world, email)
  if (known) {
    known.password = password
    return
  }
  const id = String(9600 + world.serial++)
  const name = String(email).split('@')[0]
  const user = createUser(world.clock, { id, name, username: `${name}${id}`, email })
  world.users.push(user)
  world.accounts.push({ email: String(email).toLowerCase(), phone: user.phone, password, user })
}

function recoverPassword({ response, json }, world) {
  const account = accountOf(world, json()?.email)
  if (!account) return refuse(response, 'Email tidak terdaftar', 404)
  if (account.isRecovering) return refuse(response, 'recovery email already sent', 423)
  account.isRecovering = true
  sendJson(response, { message: 'ok' })
}

function finishRecovery({ response, json }, world) {
  const { email, token, password } = json() ?? {}
  const account = accountOf(world, email)
  if (!account || isStale(token)) return refuse(response, 'Link sudah tidak berlaku', 410)
  account.password = password
  account.isRecovering = false
  sendJson(response, { message: 'ok' })
}

function setPassword({ response, json, headers }, world) {
  const { reader } = readerOf(world, headers.authorization)
  if (!reader) return refuse(response, 'Unauthenticated', 401)
  const { old_password: old, new_password: next } = json() ?? {}
  const account = world.accounts.find(({ user }) => user === reader)
  if (reader.isPasswordSet && account && account.password !== old) {
    return refuse(response, 'Password lama salah')
  }
  if (account) account.password = next
  reader.isPasswordSet = true
  sendJson(response, { message: 'ok' })
}
