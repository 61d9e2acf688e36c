import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ResetPasswordPage() {
  return <UnbuiltPage title="Atur ulang kata sandi" />
}
