import {
  consumeCaptcha,
  normalizePhone,
  openAccount,
  ownerOf,
  usersWithPhone,
} from '../../accountRules.mjs'
import { otp } from '../../content/accounts.mjs'
import { normalizeEmail, readLink, sendCode, sendLink } from '../../mailbox.mjs'
import { openSession } from '../../rest/sessions.mjs'
import { notFound } from '../apiError.mjs'
import { accountError, requireReader } from '../guards.mjs'

const inHours = hours => new Date(Date.now() + hours * 3_600_000).toISOString()

const codesPerNumber = 5
const triesPerSms = 3
const triesPerMail = 5

/** How many codes were sent to a phone number or an email address, and how often the last one was mistyped. */
function codesOf(world, receiver) {
  if (!world.codes.has(receiver)) world.codes.set(receiver, { sent: 0, wrong: 0 })
  return world.codes.get(receiver)
}

function checkCode(codes, typed, tries, exhausted) {
  if (codes.isUsed) throw accountError('otp already verified')
  if (codes.wrong >= tries) throw accountError(exhausted)
  if (typed === otp) return void Object.assign(codes, { sent: 0, wrong: 0, isUsed: true })
  codes.wrong++
  throw accountError(codes.wrong >= tries ? exhausted : 'wrong otp code')
}

function resendVerification(_source, { email }, context) {
  const address = normalizeEmail(email)
  if (requireReader(context) !== ownerOf(context.world, address)) throw notFound('email')
  sendLink(context.world, 'verify-email', address)
  return true
}

const agreementOf = (user, world) => ({
  agreedAt: user.updatedAt,
  ...user.userTermsAndConditionsAgreement,
  termsAndConditions: world.terms,
})

export const Query = {
  FindLatestTermsAndConditions: (_source, _args, { world }) => world.terms,
  FindUserTermsAndConditionsAgreementByID(_source, { id }, context) {
    const agreement = agreementOf(requireReader(context), context.world)
    return agreement.id === id ? agreement : undefined
  },
  FindAllCurrentUserAgreedTermsAndConditions(_source, _args, context) {
    const agreement = agreementOf(requireReader(context), context.world)
    return agreement.status === 'AGREED' ? [agreement] : []
  },
  IsPublisherUserInvitationValidByInvitationToken: (_source, { invitationToken }, { world }) =>
    Boolean(readLink(world, 'invitation', invitationToken)),
  IsPublisherUserInvitationValidByID(_source, { id }, { world }) {
    const invitation = world.invitations.find(entry => entry.id === id)
    if (!invitation) throw notFound('invitation')
    return invitation.statusJoin === 'PENDING'
  },
  IsCurrentUserEligibleToDeleteAccount: (_source, _args, context) =>
    requireReader(context) !== context.world.users[0] && Boolean(context.reader.email),
}

export const Mutation = {
  UpdateCurrentUserTermsAndConditionsStatus(_source, { status }, context) {
    const reader = requireReader(context)
    reader.userTermsAndConditionsAgreement = {
      ...reader.userTermsAndConditionsAgreement,
      status,
      agreedAt: status === 'AGREED' ? inHours(0) : null,
    }
    return reader
  },
  AddNewUserEmail(_source, args, context) {
    const email = normalizeEmail(args.email)
    const reader = requireReader(context)
    consumeCaptcha(context)
    if (ownerOf(context.world, email)) throw accountError('email already exist')
    if (reader.emails.length > 0) throw accountError('user has a backup email')
    const entry = { __typename: 'UserEmail', email, verifiedAt: null, createdAt: inHours(0) }
    reader.emails = [...reader.emails, entry]
    sendLink(context.world, 'verify-email', email)
    return reader
  },
  DeleteUserEmail(_source, { email }, context) {
    const reader = requireReader(context)
    const others = reader.emails.filter(entry => entry.email !== email)
    if (others.length === reader.emails.length) throw notFound('email')
    reader.emails = others
    return reader
  },
  ResendNewUserEmail: resendVerification,
  ResendMainEmailVerification: resendVerification,
  CreateOTPAndSendSMS(_source, { phone }, { world }) {
    const users = usersWithPhone(world, phone)
    if (users.some(({ status }) => status !== 'ACTIVE'))
      throw accountError('user is inactive or being banned')
    const codes = codesOf(world, normalizePhone(phone))
    if (codes.sent >= codesPerNumber) throw accountError('user reached max attempt for send otp')
    Object.assign(codes, { sent: codes.sent + 1, wrong: 0, isUsed: false })
    sendCode(world, phone, 'SMS: kode verifikasi')
    return true
  },
  VerifyOTP(_source, { input }, { world }) {
    const codes = codesOf(world, normalizePhone(input.phoneNumber))
    checkCode(codes, input.otpToken, triesPerSms, 'otp verification exceed the limit')
    const users = usersWithPhone(world, input.phoneNumber)
    return {
      __typename: 'VerifiedOTP',
      users: users.length > 0 ? users : [openAccount(world, { phone: input.phoneNumber })],
      token: `phone.${normalizePhone(input.phoneNumber)}`,
    }
  },
  VerifyUserPhone(_source, _args, context) {
    requireReader(context).phoneVerified = true
    return true
  },
  CreateSessionByPhone(_source, { input }, { world }) {
    const user = world.users.find(({ id }) => id === input.userID)
    if (!user) throw accountError('user not found')
    const session = openSession(world, user.id)
    return {
      __typename: 'Session',
      id: session.access_token,
      appID: input.appID,
      accessToken: session.access_token,
      refreshToken: session.refresh_token,
      accessTokenExpiredAt: session.expires_at,
      refreshTokenExpiredAt: inHours(24 * 30),
    }
  },
  ConfirmPublisherUserByInvitationToken(_source, { invitationToken }, context) {
    const reader = requireReader(context)
    const invitation = readLink(context.world, 'invitation', invitationToken)
    if (!invitation) throw notFound('invitation')
    if (ownerOf(context.world, invitation.email) !== reader)
      throw accountError('user is not allowed')
    return context.world.mailTokens.delete(invitationToken)
  },
  ConfirmPublisherUserByInvitationID(_source, { invitationID }, context) {
    requireReader(context)
    const invitation = context.world.invitations.find(({ id }) => id === invitationID)
    if (invitation?.statusJoin !== 'PENDING') throw notFound('invitation')
    invitation.statusJoin = 'CONFIRMED'
    return true
  },
  SendAccountDeletionVerificationEmail(_source, _args, context) {
    const { email } = requireReader(context)
    Object.assign(codesOf(context.world, email), { wrong: 0, isUsed: false })
    sendCode(context.world, email, 'Kode untuk menghapus akun')
    return true
  },
  VerifyOTPAccountDeletion(_source, { OTP }, context) {
    checkCode(
      codesOf(context.world, requireReader(context).email),
      OTP,
      triesPerMail,
      'otp has expired',
    )
    return 'hapus-akun'
  },
  DeleteMyAccount(_source, { token }, context) {
    const reader = requireReader(context)
    if (token !== 'hapus-akun') return false
    reader.deletedAt = inHours(0)
    return true
  },
}
