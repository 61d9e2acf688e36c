import { useState } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button } from '@/uikit'
import { CountdownTimerText } from '../CountdownTimerText'
import { describeMutationError } from '../describeMutationError'
import { useStickyAlert } from '../login/useStickyAlert'
import { useResendVerification } from './useResendVerification'

export function ResendVerificationButton({ user, email }: { user: CurrentUser; email: string }) {
  const alert = useStickyAlert()
  const { trackEvent } = useTracking()
  const { resend, isResending } = useResendVerification(user)
  const [isLocked, setIsLocked] = useState(false)

  const submit = () => {
    trackEvent({ name: EventTypes.CLICK_RESEND_VERIFICATION })
    resend(email).then(
      () => setIsLocked(true),
      failure => alert.failure(describeMutationError(failure)),
    )
  }

  return (
    <CountdownTimerText
      key={String(isLocked)}
      second={60}
      autoRun={isLocked}
      onTimerFinished={() => setIsLocked(false)}
    >
      {time => (
        <Button
          variant="primary"
          qaTag="btn-save"
          disabled={isResending || isLocked}
          onClick={submit}
        >
          {isLocked ? `Kirim ulang dalam ${time}` : t('common:resend', 'Kirim Ulang')}
        </Button>
      )}
    </CountdownTimerText>
  )
}
