import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { useCreateOTPAndSendSMSMutation } from '../operations/CreateOTPAndSendSMSMutation'

/** Sends a code to a phone number. Rejects on failure. */
export function useSendCode() {
  const tracker = useTrackerConsumer()
  const [createCode, { loading }] = useCreateOTPAndSendSMSMutation()
  const sendCode = async (phone: string) => {
    const { data } = await createCode({ variables: { phone, aliasID: tracker.alias() } })
    if (!data?.CreateOTPAndSendSMS) throw new Error('No code was sent')
  }
  return { sendCode, isSending: loading }
}
