import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserManagePasswordPage() {
  return <UnbuiltPage title="Kata sandi" />
}
