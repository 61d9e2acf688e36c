import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserDeleteAccountVerificationPage() {
  return <UnbuiltPage title="Verifikasi hapus akun" />
}
