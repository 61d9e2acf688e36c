import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ProfileEditPage() {
  return <UnbuiltPage title="Ubah profil" />
}
