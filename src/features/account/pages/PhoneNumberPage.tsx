import { useRoute } from '@react-navigation/native'
import { t } from '@/shell/texts'
import { FormWrapper } from '../login/FormWrapper'
import { PhoneNumberForm } from '../phone/PhoneNumberForm'
import { usePhoneNumberTypeDetector } from '../phone/usePhoneNumberTypeDetector'

export default function PhoneNumberPage() {
  const { type, user, loading } = usePhoneNumberTypeDetector({ route: useRoute() })
  const desc =
    type === 'SETTING'
      ? t(
          'login:phone-number.page.desc',
          'Tambahkan dan verifikasi nomor handphone untuk dapat login dengan nomor handphone',
        )
      : t(
          'login:phone-number.main.desc',
          'Untuk saat ini, nomor handphone yang dapat digunakan adalah operator seluler Indonesia.',
        )
  return (
    <FormWrapper desc={desc}>
      <PhoneNumberForm type={type} user={user} userLoading={loading} />
    </FormWrapper>
  )
}
