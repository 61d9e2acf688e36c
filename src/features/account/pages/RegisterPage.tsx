import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function RegisterPage() {
  return <UnbuiltPage title="Daftar" />
}
