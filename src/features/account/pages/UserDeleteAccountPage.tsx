import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserDeleteAccountPage() {
  return <UnbuiltPage title="Hapus akun" />
}
