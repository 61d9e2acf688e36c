import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function VerifyEmailPage() {
  return <UnbuiltPage title="Verifikasi email" />
}
