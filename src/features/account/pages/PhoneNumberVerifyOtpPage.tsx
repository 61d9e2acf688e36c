import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function PhoneNumberVerifyOtpPage() {
  return <UnbuiltPage title="Kode verifikasi" />
}
