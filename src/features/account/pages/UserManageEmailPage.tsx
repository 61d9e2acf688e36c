import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserManageEmailPage() {
  return <UnbuiltPage title="Email" />
}
