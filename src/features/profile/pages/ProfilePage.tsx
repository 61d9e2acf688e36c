import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ProfilePage() {
  return <UnbuiltPage title="Profil" />
}
