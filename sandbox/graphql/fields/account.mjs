import { otp } from '../../content/accounts.mjs'
import { createUser } from '../../content/people.mjs'
import { openSession } from '../../rest/sessions.mjs'
import { problem, readerIn } from '../guards.mjs'
import { notFound } from '../refusal.mjs'

const inHours = hours => new Date(Date.now() + hours * 3_600_000).toISOString()

/** Phone numbers arrive with or without the country's prefix. */
const plainPhone = phone => phone.replace(/\D/g, '').replace(/^(62|0)/, '')
const usersWithPhone = (world, phone) =>
  world.users.filter(user => !user.deletedAt && plainPhone(user.phone) === plainPhone(phone))

/** A number that nobody has opens an account of its own. */
function openAccount(world, phone) {
  const id = String(9500 + world.serial++)
  const now = new Date().toISOString()
  const user = createUser(world.clock, {
    ...{ id, name: '', username: `pembaca${id}`, email: '', phone },
    ...{ createdAt: now, updatedAt: now },
  })
  world.users.push(user)
  return user
}

const agreementOf = (user, world) => ({
  ...user.userTermsAndConditionsAgreement,
  termsAndConditions: world.terms,
  agreedAt: user.updatedAt,
})

export const Query = {
  FindLatestTermsAndConditions: (_source, _args, { world }) => world.terms,
  FindUserTermsAndConditionsAgreementByID(_source, { id }, context) {
    const agreement = agreementOf(readerIn(context), context.world)
    if (agreement.id !== id) throw notFound('agreement')
    return agreement
  },
  FindAllCurrentUserAgreedTermsAndConditions(_source, _args, context) {
    const agreement = agreementOf(readerIn(context), context.world)
    return agreement.status === 'AGREED' ? [agreement] : []
  },
  IsPublisherUserInvitationValidByInvitationToken: (_source, { invitationToken }) =>
    invitationToken.startsWith('undangan'),
  IsPublisherUserInvitationValidByID: (_source, { id }, { world }) =>
    world.invitations.some(
      invitation => invitation.id === id && invitation.statusJoin === 'PENDING',
    ),
  IsCurrentUserEligibleToDeleteAccount: (_source, _args, context) =>
    readerIn(context) !== context.world.users[0],
}

export const Mutation = {
  UpdateCurrentUserTermsAndConditionsStatus(_source, { status }, context) {
    const reader = readerIn(context)
    reader.userTermsAndConditionsAgreement = { ...reader.userTermsAndConditionsAgreement, status }
    return reader
  },
  AddNewUserEmail(_source, { email }, context) {
    const reader = readerIn(context)
    if (context.world.users.some(user => user.email === email)) throw problem('email already exist')
    const entry = { __typename: 'UserEmail', email, verifiedAt: null, createdAt: inHours(0) }
    reader.emails = [...reader.emails, entry]
    return reader
  },
  DeleteUserEmail(_source, { email }, context) {
    const reader = readerIn(context)
    reader.emails = reader.emails.filter(entry => entry.email !== email)
    return reader
  },
  ResendNewUserEmail: () => true,
  ResendMainEmailVerification: () => true,
  CreateOTPAndSendSMS(_source, { phone }, { world }) {
    const users = usersWithPhone(world, phone)
    if (users.some(({ status }) => status !== 'ACTIVE'))
      throw problem('user is inactive or being banned')
    return true
  },
  VerifyOTP(_source, { input }, { world }) {
    if (input.otpToken !== otp) throw problem('wrong otp code')
    const users = usersWithPhone(world, input.phoneNumber)
    return {
      __typename: 'VerifiedOTP',
      users: users.length > 0 ? users : [openAccount(world, input.phoneNumber)],
      token: `phone.${plainPhone(input.phoneNumber)}`,
    }
  },
  VerifyUserPhone(_source, _args, context) {
    readerIn(context).phoneVerified = true
    return true
  },
  CreateSessionByPhone(_source, { input }, { world }) {
    const user = world.users.find(({ id }) => id === input.userID)
    if (!user) throw problem('user not found')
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
  ConfirmPublisherUserByInvitationToken: (_source, { invitationToken }) => {
    if (!invitationToken.startsWith('undangan')) throw notFound('invitation')
    return true
  },
  ConfirmPublisherUserByInvitationID(_source, { invitationID }, context) {
    readerIn(context)
    const invitation = context.world.invitations.find(({ id }) => id === invitationID)
    if (!invitation) throw notFound('invitation')
    invitation.statusJoin = 'CONFIRMED'
    return true
  },
  SendAccountDeletionVerificationEmail: (_source, _args, context) => Boolean(readerIn(context)),
  VerifyOTPAccountDeletion(_source, { OTP }, context) {
    readerIn(context)
    if (OTP !== otp) throw problem('wrong otp code')
    return 'hapus-akun'
  },
  DeleteMyAccount(_source, { token }, context) {
    const reader = readerIn(context)
    if (token !== 'hapus-akun') return false
    reader.deletedAt = inHours(0)
    return true
  },
}
