import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ForgotPasswordPage() {
  return <UnbuiltPage title="Lupa kata sandi" />
}
