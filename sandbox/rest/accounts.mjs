import { accountOf, openAccount, ownerOf } from '../accountRules.mjs'
import { sendJson } from '../http.mjs'
import { consumeLinks, linksTo, normalizeEmail, readLink, sendLink } from '../mailbox.mjs'
import { openSession, readerOf, readToken } from './sessions.mjs'

const resendSeconds = 60

export const accountRoutes = [
  [/^\/auth\/user\/login$/, logIn],
  [/^\/auth\/provider\/(google|apple|facebook)\/authorize$/, logInByProvider],
  [/^\/auth\/refresh_token$/, refresh],
  [/^\/auth\/user\/logout$/, ({ response }) => sendJson(response, { message: 'ok' })],
  [/^\/auth\/user\/registration$/, register],
  [/^\/auth\/user\/registration\/email\/status$/, sendResendLock],
  [/^\/auth\/user\/registration\/resend$/, resendRegistration],
  [/^\/auth\/user\/registration\/token\/status$/, checkToken('create-password')],
  [/^\/auth\/user\/password\/recovery\/verify_token$/, checkToken('reset-password')],
  [/^\/auth\/user\/email\/verify$/, verifyEmail],
  [/^\/auth\/user\/verify_registration$/, finishRegistration],
  [/^\/auth\/user\/verify_registration_by_invitation$/, finishByInvitation],
  [/^\/auth\/user\/password\/recovery$/, recoverPassword],
  [/^\/auth\/user\/password\/recovery\/formsubmit$/, finishRecovery],
  [/^\/auth\/user\/password\/set$/, setPassword],
]

/**
 * Only a few errors have a status of their own. All others are sent with 500, as if the server were down. The real
 * server does the same.
 */
const sendError = (response, message, status = 500) => sendJson(response, { message }, status)
const sendOk = response => sendJson(response, { message: 'ok' })

const weakPassword = 'Password harus kombinasi huruf besar dan angka'
const isWeak = password => !/^(?=.*[A-Z])(?=.*\d).{8,}$/.test(password ?? '')

function logIn({ response, json }, world) {
  const { email, password } = json() ?? {}
  const account = accountOf(world, email)
  if (!account || account.password !== password)
    return sendError(response, 'Email atau password salah', 200)
  if (account.user.status !== 'ACTIVE')
    return sendError(response, 'user is inactive or being banned', 410)
  sendJson(response, openSession(world, account.user.id))
}

/** A login with the code "dibekukan" is rejected because the account is inactive. Any other code logs in as Sari. */
function logInByProvider({ response, json }, world) {
  const isInactive = String(json()?.code).includes('dibekukan')
  if (isInactive) return sendError(response, 'user is inactive or being banned', 410)
  sendJson(response, openSession(world, world.accounts[0].user.id))
}

function refresh({ response, json }, world) {
  const session = readToken(world, json()?.refresh_token, 'refresh')
  if (!session)
    return sendJson(response, { error: { code: 404, message: 'session not found' } }, 404)
  sendJson(response, openSession(world, session.user.id))
}

function register({ response, json }, world) {
  const email = normalizeEmail(json()?.email)
  if (!email.includes('@')) return sendError(response, 'Email tidak valid')
  if (ownerOf(world, email)) return sendError(response, 'Email sudah digunakan, silakan masuk')
  const isNew = linksTo(world, 'create-password', email).length === 0
  sendLink(world, 'create-password', email)
  sendJson(response, { is_new_user: isNew })
}

function sendResendLock({ response, json }, world) {
  const [, last] = linksTo(world, 'create-password', normalizeEmail(json()?.email)).at(-1) ?? []
  const ttl = last ? resendSeconds - Math.floor((Date.now() - last.sentAt) / 1000) : 0
  sendJson(response, { ttl })
}

function resendRegistration({ response, json }, world) {
  const email = normalizeEmail(json()?.email)
  if (ownerOf(world, email)) return sendError(response, 'Email sudah digunakan, silakan masuk')
  sendLink(world, 'create-password', email)
  sendJson(response, { ttl: resendSeconds })
}

function checkToken(page) {
  return ({ response, json }, world) =>
    readLink(world, page, json()?.token) ? sendOk(response) : sendError(response, 'token expired')
}

function verifyEmail({ response, json }, world) {
  const link = readLink(world, 'verify-email', json()?.token, json()?.email)
  const user = link && ownerOf(world, link.email)
  if (!user) return sendError(response, 'token expired')
  const backup = user.emails.find(({ email }) => email === link.email)
  if (backup) backup.verifiedAt = new Date().toISOString()
  else user.emailVerified = true
  consumeLinks(world, 'verify-email', link.email)
  sendOk(response)
}

function finishRegistration({ response, json }, world) {
  const { email = '', token, password } = json() ?? {}
  const link = readLink(world, 'create-password', token, email)
  if (!link) return sendError(response, 'Link verifikasi sudah tidak berlaku')
  if (isWeak(password)) return sendError(response, weakPassword)
  consumeLinks(world, 'create-password', link.email)
  openAccount(world, { email: link.email, password })
  sendOk(response)
}

/** Unlike the others, this endpoint nests its error message in `error`. */
function finishByInvitation({ response, json }, world) {
  const { invitation_token: token, password } = json() ?? {}
  const link = readLink(world, 'invitation', token)
  const sendNestedError = message => sendJson(response, { error: { message } }, 500)
  if (!link || ownerOf(world, link.email)) return sendNestedError('Undangan sudah tidak berlaku')
  if (isWeak(password)) return sendNestedError(weakPassword)
  world.mailTokens.delete(token)
  openAccount(world, { email: link.email, password })
  sendJson(response, { email: link.email })
}

function recoverPassword({ response, json }, world) {
  const email = accountOf(world, json()?.email)?.user.email
  if (!email) return sendError(response, 'Email tidak terdaftar')
  if (linksTo(world, 'reset-password', email).length > 0) {
    return sendError(response, 'recovery email already sent', 423)
  }
  sendLink(world, 'reset-password', email)
  sendOk(response)
}

function finishRecovery({ response, json }, world) {
  const { email, token, password } = json() ?? {}
  const account = accountOf(world, email)
  if (!account || !readLink(world, 'reset-password', token, email)) {
    return sendError(response, 'Link sudah tidak berlaku')
  }
  if (isWeak(password)) return sendError(response, weakPassword)
  consumeLinks(world, 'reset-password', account.user.email)
  account.password = password
  account.user.isPasswordSet = true
  sendOk(response)
}

function setPassword({ response, json, headers }, world) {
  const { reader } = readerOf(world, headers.authorization)
  if (!reader) return sendError(response, 'Unauthenticated', 401)
  const { old_password: old, new_password: next } = json() ?? {}
  const account = world.accounts.find(({ user }) => user === reader)
  if (reader.isPasswordSet && account && account.password !== old) {
    return sendError(response, 'Password lama salah')
  }
  if (isWeak(next)) return sendError(response, weakPassword)
  if (account) account.password = next
  reader.isPasswordSet = true
  sendOk(response)
}
