import { useApolloClient } from '@apollo/client/react'
import type { ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { patchCurrentUser } from '@/core/records/patchCurrentUser'
import { succeedIfSaved } from '@/core/records/succeedIfSaved'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { RouteActions, useRouteParams, useStackNavigation } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { CachedImage } from '@/platform/images'
import { Centred } from '@/platform/list/centreEmptyState'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { PageViewTracking } from '@/tracking/PageViewTracking'
import { ArtworkStateView, Button, Text, useUikit, View } from '@/uikit'
import { readLinkQuery } from '../email/linkQuery'
import { isVerified, markVerified, ownsEmail } from '../email/ownEmails'
import { ResendVerificationButton } from '../email/ResendVerificationButton'
import { useLinkCheck } from '../email/useLinkCheck'
import { callAccountService } from '../login/accountService'
import { FormWrapper } from '../login/FormWrapper'
import { useStickyAlert } from '../login/useStickyAlert'

/**
 * Verifies an email address with the token from the link in a mail. Without a token the page asks the reader to open
 * that mail.
 */
export default function VerifyEmailPage() {
  const read = readLinkQuery(useRouteParams<'VerifyEmail'>().query)
  const [email, token] = [read('email'), read('token')]
  const { data, loading, error, refetch } = useFindCurrentUserQuery()
  const user = data?.FindCurrentUser
  const owner = user && ownsEmail(user, email) ? user : undefined

  if (email && loading) return null
  if (email && token)
    return <Verification key={email + token} email={email} token={token} owner={owner} />
  if (email && error && !user) return <ServerDown onRetry={refetch} />
  if (!email || !owner) {
    return (
      <Centred>
        <ArtworkStateView type="not-found-page" />
      </Centred>
    )
  }
  return (
    <Outcome status="pending" action={<ResendVerificationButton user={owner} email={email} />}>
      <ArtworkStateView
        type="email-verification"
        title="Verifikasi email"
        description={`Silakan klik link verifikasi yang telah dikirim ke ${email}`}
      />
    </Outcome>
  )
}

function Verification({
  email,
  token,
  owner,
}: {
  email: string
  token: string
  owner?: CurrentUser
}) {
  const client = useApolloClient()
  const navigateAfterResponse = useNavigateAfterResponse()
  const alert = useStickyAlert()
  const { getUrl } = useUikit()
  const { status, retry } = useLinkCheck(
    () =>
      // The link can be used only once. An earlier attempt may have succeeded, and only its response been lost.
      callAccountService('/user/email/verify', { email, token }).catch(
        succeedIfSaved(client, user => isVerified(user, email)),
      ),
    () => {
      if (!owner) return
      patchCurrentUser(client.cache, user => markVerified(user, email))
      alert.success(t('profile:email-already-verified', 'Email sudah terverifikasi'))
      navigateAfterResponse(RouteActions.popTo('UserProfileSetting'))
    },
  )

  if (status === 'checking') return null
  if (status === 'failed') return <ServerDown onRetry={retry} />
  if (status === 'expired') {
    return (
      <Outcome
        status={status}
        desc={t('login:expired-verify-email-instruction')}
        action={owner ? <ResendVerificationButton user={owner} email={email} /> : <HomeButton />}
      />
    )
  }
  return (
    <Outcome status={status} action={<HomeButton />}>
      <View flexAlignItems="center" marginY={16}>
        <CachedImage
          uri={getUrl('assets/logos/ic_check.png')}
          style={{ width: 100, height: 100 }}
          contentFit="contain"
        />
      </View>
      <Text textAlign="center">{t('login:verify-email-instruction')}</Text>
    </Outcome>
  )
}

function Outcome(props: {
  status: string
  desc?: string
  action: ReactNode
  children?: ReactNode
}) {
  const page = PageTypes.VERIFICATION_EMAIL_PAGE
  return (
    <Track part={{ page, context: { verification_status_type: props.status } }}>
      <PageViewTracking page={page} />
      <FormWrapper desc={props.desc}>
        {props.children}
        <View marginTop={props.children ? 24 : 0} flexDirection="row" flexJustifyContent="center">
          {props.action}
        </View>
      </FormWrapper>
    </Track>
  )
}

function HomeButton() {
  const navigation = useStackNavigation()
  const { trackEvent } = useTracking()
  const leave = () => {
    trackEvent({ name: EventTypes.CLICK_HOME })
    navigation.dispatch(goToHomeAction)
  }
  return (
    <Button variant="primary" onClick={leave}>
      {t('common:back-to-home', 'Kembali ke beranda')}
    </Button>
  )
}
