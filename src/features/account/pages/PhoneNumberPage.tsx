import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function PhoneNumberPage() {
  return <UnbuiltPage title="Nomor handphone" />
}
