import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { useCreateOTPAndSendSMSMutation } from '../operations/CreateOTPAndSendSMSMutation'

/** Has a code sent to a number. */
export function useSendCode() {
  const tracker = useTrackerConsumer()
  const [createCode, { loading }] = useCreateOTPAndSendSMSMutation()
  const sendCode = async (phone: string) => {
    const { data } = await createCode({ variables: { phone, aliasID: tracker.alias() } })
    return data?.CreateOTPAndSendSMS === true
  }
  return { sendCode, isSending: loading }
}
