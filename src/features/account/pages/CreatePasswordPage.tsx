import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function CreatePasswordPage() {
  return <UnbuiltPage title="Buat kata sandi" />
}
