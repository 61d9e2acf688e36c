import { type ReactNode, useEffect } from 'react'
import type { PublisherUserLevel } from '@/core/data/schemaTypes'
import { LoadingView } from '@/features/feed/LoadingView'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { RouteActions, useRouteParams, useStackNavigation } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { NotFoundState } from '@/shell/InvariantView'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { PageViewTracking } from '@/tracking/PageViewTracking'
import { CreatePasswordForm } from '../email/CreatePasswordForm'
import { ExpiredLink } from '../email/ExpiredLink'
import { emailQuery } from '../email/linkQuery'
import { readPasswordLink } from '../email/readPasswordLink'
import { useLinkCheck } from '../email/useLinkCheck'
import { callAccountService } from '../login/accountService'
import { requestSessionByEmail } from '../login/requestSession'
import { useSendOnce } from '../login/useSendOnce'
import { useStickyAlert } from '../login/useStickyAlert'
import { useIsPublisherUserInvitationValidByInvitationTokenQuery } from '../operations/IsPublisherUserInvitationValidByInvitationTokenQuery'
import { getJoinedMessage, invitationFailure } from '../terms/invitationTexts'
import { isInvitationUsed } from '../terms/isInvitationUsed'

export default function CreatePasswordPage() {
  const { query } = useRouteParams<'CreatePassword'>()
  const link = readPasswordLink(query)
  if (!link) return <NotFoundState />
  return link.flow === 'REGULAR_FLOW' ? (
    <AfterRegistration key={query} {...link} />
  ) : (
    <AfterInvitation key={query} {...link} />
  )
}

function AfterRegistration({ email, token }: { email: string; token: string }) {
  const navigateAfterResponse = useNavigateAfterResponse()
  const alert = useStickyAlert()
  const { sendOnce } = useSendOnce()
  const { status, retry } = useLinkCheck(
    () => callAccountService('/user/registration/token/status', { token }),
    () => alert.success(t('login:verify-email-instruction')),
  )
  if (status === 'checking') return <LoadingView />
  if (status === 'failed') return <ServerDown onRetry={retry} />

  const createAccount = async (password: string) => {
    await sendOnce(
      () => callAccountService('/user/verify_registration', { email, token, password }),
      () => requestSessionByEmail(email, password),
    )
    return { email, password, options: { isAfterRegister: true } }
  }
  const resend = async () => {
    await callAccountService('/user/registration/resend', { email })
    navigateAfterResponse(
      RouteActions.push('Verification', { type: 'register', query: emailQuery(email) }),
    )
  }
  return (
    <CheckedPage status={status}>
      {status === 'expired' ? (
        <ExpiredLink
          desc={t(
            'login:expired-create-password-instruction',
            'Masa aktif link verifikasi sudah habis',
          )}
          resend={resend}
        />
      ) : (
        <CreatePasswordForm email={email} createAccount={createAccount} />
      )}
    </CheckedPage>
  )
}

function AfterInvitation({ token, type }: { token: string; type: PublisherUserLevel }) {
  const navigateAfterResponse = useNavigateAfterResponse()
  const alert = useStickyAlert()
  const { sendOnce } = useSendOnce()
  const { loading, error, client } = useIsPublisherUserInvitationValidByInvitationTokenQuery({
    variables: { invitationToken: token },
    fetchPolicy: 'network-only',
    onError() {
      navigateAfterResponse(goToHomeAction)
      alert.failure(invitationFailure)
    },
  })
  if (loading || error) return <LoadingView />

  const createAccount = async (password: string) => {
    let email: string | undefined
    const send = async () => {
      const reply = await callAccountService<{ email: string }>(
        '/user/verify_registration_by_invitation',
        { invitation_token: token, password },
      )
      email = reply.email
    }
    await sendOnce(send, () => isInvitationUsed(client, token))
    alert.success(getJoinedMessage(type))
    if (email) return { email, password }
    // Only the response contains the account's email. If the response was lost, the reader has to log in.
    navigateAfterResponse(RouteActions.popTo('Login'))
  }
  return (
    <CheckedPage status="success">
      <CreatePasswordForm createAccount={createAccount} />
    </CheckedPage>
  )
}

/** Sets the page's title and sends its page view. Both depend on the status of the link. */
function CheckedPage({ status, children }: { status: 'success' | 'expired'; children: ReactNode }) {
  const navigation = useStackNavigation()
  useEffect(() => {
    const title =
      status === 'expired'
        ? t('common:verification', 'Verifikasi')
        : t('common:create-password', 'Buat Password')
    navigation.setParams({ title })
  }, [navigation, status])
  return (
    <Track
      part={{ page: PageTypes.CREATE_PASSWORD, context: { verification_status_type: status } }}
    >
      <PageViewTracking page={PageTypes.CREATE_PASSWORD} />
      {children}
    </Track>
  )
}
