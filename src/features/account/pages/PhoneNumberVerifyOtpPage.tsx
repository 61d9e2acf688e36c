import { useRouteParams } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { FormWrapper } from '../login/FormWrapper'
import { VerifyOtpForm } from '../phone/VerifyOtpForm'

export default function PhoneNumberVerifyOtpPage() {
  const { phoneNumber } = useRouteParams<'PhoneNumberVerifyOtp'>()
  if (!phoneNumber) return null
  return (
    <Track
      part={{ page: PageTypes.OTP_VERIFICATION, context: { no_hp: phoneNumber } }}
      dispatchOnMount
    >
      <FormWrapper
        desc={t('login:phone-number.otp.title', {
          phoneNumber,
          defaultValue:
            'Masukkan kode verifikasi yang telah dikirim melalui sms ke {{phoneNumber}}',
        })}
      >
        <VerifyOtpForm phoneNumber={phoneNumber} />
      </FormWrapper>
    </Track>
  )
}
