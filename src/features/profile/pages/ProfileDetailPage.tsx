import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ProfileDetailPage() {
  return <UnbuiltPage title="Profil" />
}
