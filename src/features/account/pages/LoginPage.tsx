import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LoginPage() {
  return <UnbuiltPage title="Masuk" />
}
