import { createUser } from './content/people.mjs'
import { accountError } from './graphql/guards.mjs'
import { normalizeEmail, sendLink } from './mailbox.mjs'

/** Removes the country code or the leading 0, because phone numbers are sent with either. */
export const normalizePhone = phone => phone.replace(/\D/g, '').replace(/^(62|0)/, '')

const existingUsers = world => world.users.filter(user => !user.deletedAt)

export const usersWithPhone = (world, phone) =>
  existingUsers(world).filter(
    user => user.phone && normalizePhone(user.phone) === normalizePhone(phone),
  )

/** The user who has this email address, as the main one or as a backup. */
export const ownerOf = (world, email) =>
  existingUsers(world).find(user => [user, ...user.emails].some(entry => entry.email === email))

/** The account that logs in with this email address. Backup addresses can't log in. */
export const accountOf = (world, email) =>
  world.accounts.find(
    ({ user }) => user.email && user.email === normalizeEmail(email) && !user.deletedAt,
  )

/** Creates an account with an email address or a phone number. Its user hasn't seen the terms yet. */
export function openAccount(world, { email = '', phone = '', password }) {
  const id = String(9500 + world.serial++)
  const name = email.split('@')[0].replace(/[^a-z0-9]+/g, ' ')
  const now = new Date().toISOString()
  const user = createUser(world.clock, {
    ...{ id, name, username: `pembaca${id}`, email, phone, createdAt: now, updatedAt: now },
    ...{ emailVerified: Boolean(email), phoneVerified: Boolean(phone) },
    ...{ isPasswordSet: Boolean(password), profileMeter: 20, websiteURL: '' },
  })
  user.userTermsAndConditionsAgreement.status = 'NOT_VIEWED'
  world.users.push(user)
  world.accounts.push({ email, phone, password, user })
  return user
}

/**
 * Throws if the captcha's token is missing or was used before. As with the real captcha, a token is valid for one
 * request only.
 */
export function consumeCaptcha({ world, exchange }) {
  const token = exchange.headers['captcha-token-key']
  if (!token || world.usedCaptchas.has(token)) throw accountError('invalid captcha token')
  world.usedCaptchas.add(token)
}

/** Saves a changed phone number or email address, which then has to be verified again. */
export function changeContacts(world, reader, { phone, email }) {
  const address = normalizeEmail(email)
  const isNewPhone = typeof phone === 'string' && phone !== reader.phone
  const isNewEmail = address && address !== reader.email
  if (isNewPhone && usersWithPhone(world, phone).some(user => user !== reader)) {
    throw accountError('phone already exists')
  }
  if (isNewEmail && ownerOf(world, address)) throw accountError('email already exists in users')
  if (isNewPhone) Object.assign(reader, { phone, phoneVerified: false })
  if (!isNewEmail) return
  Object.assign(reader, { email: address, emailVerified: false })
  sendLink(world, 'verify-email', address)
}
