import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function PhoneNumberRegisterProfilePage() {
  return <UnbuiltPage title="Isi data diri" />
}
