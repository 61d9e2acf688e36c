import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { FormWrapper } from '../login/FormWrapper'
import { SubmitButton } from '../login/SubmitButton'
import { useAccountRequest } from '../login/useAccountRequest'

/** Shown for an expired link, with a button that requests a new mail. */
export function ExpiredLink({ desc, resend }: { desc: string; resend: () => Promise<unknown> }) {
  const { trackEvent } = useTracking({ context: { verification_status_type: 'expired' } })
  const { send, isSending } = useAccountRequest()
  const submit = () => {
    trackEvent({ name: EventTypes.CLICK_SEND_VERIFICATION })
    send(resend)
  }
  return (
    <FormWrapper desc={desc}>
      <SubmitButton disabled={isSending} onClick={submit}>
        {t('common:resend', 'Kirim Ulang')}
      </SubmitButton>
    </FormWrapper>
  )
}
