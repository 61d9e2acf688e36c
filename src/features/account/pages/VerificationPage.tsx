import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function VerificationPage() {
  return <UnbuiltPage title="Verifikasi" />
}
