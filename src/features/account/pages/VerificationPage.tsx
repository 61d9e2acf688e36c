import { useIsFocused, useTheme } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useRouteParams } from '@/navigation/routes'
import { links } from '@/platform/links'
import { settings } from '@/settings'
import { NotFoundState } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { formatDate, LabelLink, Text, Thumbnail, TouchMargin, useUikit, View } from '@/uikit'
import { readLinkQuery } from '../email/linkQuery'
import { callAccountService } from '../login/accountService'
import { FormWrapper } from '../login/FormWrapper'
import { SubmitButton } from '../login/SubmitButton'
import { useAccountRequest } from '../login/useAccountRequest'
import { useStickyAlert } from '../login/useStickyAlert'
import { formatCountdown, useCountdown } from '../useCountdown'

interface Registration {
  email: string
  /** The address had been registered before. */
  isRegistered: boolean
}

/** `ttl` is the number of seconds until another mail can be requested. */
type Lock = { ttl: number }

const LINK_LIFETIME = 30 * 24 * 60 * 60 * 1000

export default function VerificationPage() {
  const { type, query } = useRouteParams<'Verification'>()
  const read = readLinkQuery(query)
  const email = read('email')
  return (
    <Track part={{ page: PageTypes.VERIFICATION_PAGE }} dispatchOnMount>
      {email && type === 'register' ? (
        <WaitingForMail key={email} email={email} isRegistered={Boolean(read('isRegistered'))} />
      ) : (
        <NotFoundState />
      )}
    </Track>
  )
}

function WaitingForMail({ email, isRegistered }: Registration) {
  const isFocused = useIsFocused()
  const alert = useStickyAlert()
  const { trackEvent } = useTracking()
  const { send, isSending } = useAccountRequest()
  const { seconds, started, startCountdown } = useCountdown()
  const [hasStatus, setHasStatus] = useState(false)

  const lockFor = (ttl?: number) => startCountdown(Math.max(Math.ceil(Number(ttl)) || 0, 0))
  const announce = () => alert.success('Link verifikasi akan dikirim ke email kamu')

  const announceOnMount = useEffectEvent(announce)
  useEffect(() => announceOnMount(), [])

  // If this request fails, the button to resend the mail is enabled: the server itself rejects a request that comes too
  // early.
  const fetchStatus = useEffectEvent(() =>
    callAccountService<Lock>('/user/registration/email/status', { email })
      .then(
        ({ ttl }) => lockFor(ttl),
        () => {},
      )
      .then(() => setHasStatus(true)),
  )
  useEffect(() => {
    if (isFocused) fetchStatus()
  }, [isFocused])

  const resend = () => {
    trackEvent({ name: EventTypes.CLICK_SEND_VERIFICATION })
    send(async () => {
      const { ttl } = await callAccountService<Lock>('/user/registration/resend', { email })
      lockFor(isRegistered ? 60 : ttl)
      announce()
    })
  }

  return (
    <FormWrapper
      desc={<Instruction email={email} isRegistered={isRegistered} />}
      footer={<Support />}
    >
      <SubmitButton disabled={isSending || !hasStatus || started} onClick={resend}>
        {started
          ? t('login:resend-verification-in-countdown', { countdown: formatCountdown(seconds) })
          : t('common:resend', 'Kirim ulang link verifikasi')}
      </SubmitButton>
    </FormWrapper>
  )
}

function Instruction({ email, isRegistered }: Registration) {
  const { getUrl } = useUikit()
  const [expireDate] = useState(() => formatDate(Date.now() + LINK_LIFETIME))
  return (
    <View>
      <View width="50%" marginBottom={16} flexAlignSelf="center">
        <Thumbnail
          src={getUrl('assets/logos/ic_envelope.png')}
          variant="square"
          backgroundColor="transparent"
        />
      </View>
      <Text size="small" colorScheme="secondary" textAlign="center">
        {isRegistered
          ? t(
              'login:verification-instruction:is-registered',
              'Email sudah terdaftar, harap segera melakukan verifikasi melalui link yang sudah dikirimkan ke email anda.',
            )
          : t('login:verification-instruction', { email, expireDate })}
      </Text>
    </View>
  )
}

function Support() {
  // The background colour of the page, which differs between the two interfaces.
  const { background } = useTheme().colors
  return (
    <View padding={20} flexAlignItems="center" style={{ backgroundColor: background }}>
      <Text size="small" colorScheme="secondary">
        {t('login:didnt-get-verification-email')}
      </Text>
      <LabelLink onClick={() => writeToSupport().catch(() => {})}>
        <Text size="small" fontWeight="bold">
          {t('common:contact-us', 'Hubungi kami')}
        </Text>
        <TouchMargin x={20} y={12} />
      </LabelLink>
    </View>
  )
}

async function writeToSupport() {
  const address = `mailto:${settings.SUPPORT_EMAIL_ADDRESS}`
  if (await links.canOpenURL(address)) await links.openURL(address)
}
